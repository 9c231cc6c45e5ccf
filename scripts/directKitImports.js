// Leads each import from `ui-kit` straight to the file that the name comes from. Whoever shows one component then
// loads that one, not the whole kit with its animations and charts.
const { readFileSync } = require('node:fs');
const { dirname, join, relative, sep } = require('node:path');

const KIT = join(__dirname, '..', 'ui-kit', 'src');
const EXPORT = /^export (?:\{([^}]*)\}|\*) from '\.\/([^']+)'/gm;

/** The file, without its ending, that each name of an index comes from. */
function filesOf(index) {
  const text = readFileSync(join(KIT, `${index}.ts`), 'utf8');
  return [...text.matchAll(EXPORT)].flatMap(([, names, file]) =>
    names ? names.split(',').map((name) => [name.trim(), file]) : filesOf(file),
  );
}

const files = Object.fromEntries(filesOf('index'));

/** Where each kind of specifier has the name that the kit gives. */
const KIT_NAME = { ImportSpecifier: 'imported', ExportSpecifier: 'local' };

module.exports = ({ types: t }) => ({
  name: 'direct-kit-imports',
  visitor: {
    'ImportDeclaration|ExportNamedDeclaration'(path, { filename }) {
      const { source, specifiers, importKind, exportKind } = path.node;
      if (source?.value !== 'ui-kit' || importKind === 'type' || exportKind === 'type') return;
      const kitNames = specifiers.map((specifier) => specifier[KIT_NAME[specifier.type]]?.name);
      // A name that the index got while this runs still comes through it.
      if (!kitNames.every((name) => name in files)) return;
      path.replaceWithMultiple(
        specifiers.map((specifier, index) => {
          const file = relative(dirname(filename), join(KIT, files[kitNames[index]]));
          const name = file.split(sep).join('/');
          const from = t.stringLiteral(name.startsWith('.') ? name : `./${name}`);
          return path.isImportDeclaration()
            ? t.importDeclaration([specifier], from)
            : t.exportNamedDeclaration(null, [specifier], from);
        }),
      );
    },
  },
});

module.exports.files = files;
