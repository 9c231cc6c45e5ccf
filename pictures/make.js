// Makes the pictures of the app and of its kit from their recipes: `npm run pictures`, or `… -- general kit/toast` for
// some groups. A recipe holds the `width` and `height` at which the picture is shown, in points of the design, and as
// its `body` SVG shapes in those points. Further members, where they are needed:
//   density  pixels a point, if not three
//   jpeg     true for a JPEG in place of a PNG
//   frames   of an animation, in place of `body`, with a `delay` in milliseconds
//   ink      the colour of a vector drawing whose reader names none
//   on       the colour that the picture is shown on, for the contact sheet
const { execFileSync } = require('node:child_process');
const { mkdirSync, readdirSync, rmSync, statSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const sharp = require('sharp');
const { writeBackendPictures } = require('./backend');
const { entriesOf, groups } = require('./catalogue');
const { writeAppIcon } = require('./appIcon');
const { PNG, render } = require('./render');
const { writeSplash } = require('./splash');

const ROOT = join(__dirname, '..');
const LIMIT = 6_000_000;

const JPEG = { quality: 82, mozjpeg: true };
const GIF = { dither: 0, effort: 10 };

const NOTE = '// Made by `npm run pictures`.';

async function fileOf({ kind, recipe }) {
  if (kind === 'animation') {
    const frames = recipe.frames.map((body) => render(recipe, body));
    const animation = sharp(frames, { join: { animated: true } });
    return { type: 'gif', bytes: await animation.gif({ ...GIF, delay: recipe.delay }).toBuffer() };
  }
  const picture = sharp(render(recipe, recipe.body));
  if (recipe.jpeg) return { type: 'jpg', bytes: await picture.jpeg(JPEG).toBuffer() };
  return { type: 'png', bytes: await picture.png(PNG).toBuffer() };
}

/** Writes the pictures and answers the file of each key. Keys that show the same picture share one. */
async function writePictures(folder, entries) {
  const contents = await Promise.all(entries.map(fileOf));
  const fileOfContent = new Map();
  return new Map(
    entries.map(({ key }, index) => {
      const { type, bytes } = contents[index];
      const content = bytes.toString('base64');
      if (!fileOfContent.has(content)) {
        fileOfContent.set(content, `${key}.${type}`);
        writeFileSync(join(folder, `${key}.${type}`), bytes);
      }
      return [key, fileOfContent.get(content)];
    }),
  );
}

/** SVG shapes as the elements of react-native-svg. */
const elementsOf = (body) =>
  body
    .replace(/<(\/?)([a-z])/g, (_, slash, letter) => `<${slash}${letter.toUpperCase()}`)
    .replace(/-([a-z])(?=[a-z]*=")/g, (_, letter) => letter.toUpperCase());

function drawingsModule(group, entries) {
  const drawings = entries.map(
    ({ key, recipe: { width, height, ink, body } }) => `
export const ${key}: VectorDrawing = (props) => (
  <Drawing field={[${width}, ${height}]} ${ink ? `ink="${ink}"` : ''} {...props}>${elementsOf(body)}</Drawing>
);`,
  );
  const elements = new Set(drawings.join('').match(/(?<=<)(?!Drawing)[A-Z]\w*/g));
  const base = group.folder.startsWith('ui-kit') ? '../../base/Drawing' : 'ui-kit/base';
  return `${NOTE}
import { ${[...elements].join(', ')} } from 'react-native-svg';
import { Drawing, type VectorDrawing } from '${base}';
${drawings.join('\n')}
`;
}

/** The module that names a group's pictures. Each is loaded when it is first read: the start needs few of them. */
function indexModule(group, entries, files) {
  const drawings = entries.filter(({ kind }) => kind === 'drawing').map(({ key }) => key);
  const members = entries.map(({ key }) =>
    files.has(key) ? `get ${key}(): ImageSourcePropType { return require('./${files.get(key)}'); }` : key,
  );
  const imports = [
    files.size > 0 && "import type { ImageSourcePropType } from 'react-native';",
    drawings.length > 0 && `import { ${drawings.join(', ')} } from './drawings';`,
  ];
  return `${[NOTE, ...imports].filter(Boolean).join('\n')}

${files.size > 0 ? '// biome-ignore format: one picture a line\n' : ''}export const ${group.name} = {
  ${members.join(',\n  ')},
};
`;
}

const filesIn = (folder) =>
  readdirSync(folder, { withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map(({ name }) => name);

/** Makes the files of a group, takes away those that nothing makes any more, and answers the modules it wrote. */
async function makeGroup(group) {
  const entries = entriesOf(group);
  const folder = join(ROOT, group.folder);
  mkdirSync(folder, { recursive: true });
  const drawings = entries.filter(({ kind }) => kind === 'drawing');
  const files = await writePictures(
    folder,
    entries.filter(({ kind }) => kind !== 'drawing'),
  );

  const modules = new Map();
  if (group.name) modules.set('index.ts', indexModule(group, entries, files));
  if (drawings.length > 0) modules.set('drawings.tsx', drawingsModule(group, drawings));
  for (const [file, text] of modules) writeFileSync(join(folder, file), text);

  const made = new Set(['index.ts', ...files.values(), ...modules.keys()]);
  for (const file of filesIn(folder)) if (!made.has(file)) rmSync(join(folder, file));
  return [...modules.keys()].map((file) => join(folder, file));
}

const sizeOf = ({ folder }) =>
  filesIn(join(ROOT, folder))
    .filter((file) => !/\.tsx?$/.test(file))
    .reduce((sum, file) => sum + statSync(join(ROOT, folder, file)).size, 0);

const tell = (size, name) => console.log(`${String(Math.ceil(size / 1000)).padStart(6)} kB  ${name}`);

async function main(wanted) {
  const written = [];
  for (const group of groups.filter(({ recipes }) => wanted.length === 0 || wanted.includes(recipes))) {
    written.push(...(await makeGroup(group)));
    tell(sizeOf(group), group.recipes);
  }
  if (wanted.length === 0) {
    written.push(writeSplash(), await writeBackendPictures());
    writeAppIcon();
  }
  const biome = require.resolve('@biomejs/biome/bin/biome');
  execFileSync(process.execPath, [biome, 'check', '--write', ...written], { cwd: ROOT, stdio: 'pipe' });

  const total = groups.reduce((sum, group) => sum + sizeOf(group), 0);
  tell(total, 'in all');
  if (total > LIMIT) throw new Error(`The pictures may take ${LIMIT / 1000} kB at most.`);
}

main(process.argv.slice(2)).catch((error) => {
  console.error(error.message);
  process.exit(1);
});
