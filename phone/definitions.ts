import { execFile } from 'node:child_process';
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { promisify } from 'node:util';

export type Platform = 'android' | 'ios';

/** A type as the packages' specs write it. */
export interface Type {
  type: string;
  name?: string;
  elementType?: Type;
  properties?: { name: string; optional: boolean; typeAnnotation: Type }[];
}

interface Spec {
  type: string;
  excludedPlatforms?: string[];
  components?: Record<string, { excludedPlatforms?: string[] }>;
  moduleName: string;
  aliasMap: Record<string, Type>;
  spec: { methods: { name: string; typeAnnotation: { returnTypeAnnotation: Type } }[] };
}

/** What the linker tells of a package for Expo's modules: Android's first, then iOS's. */
interface ExpoPackage {
  packageName: string;
  projects?: { modules: { classifier: string }[] }[];
  modules?: { class: string }[];
}

const folderOf = (name: string) => dirname(require.resolve(`${name}/package.json`));
const REACT_NATIVE = folderOf('react-native');

/** What a script prints as JSON. */
async function printed(script: string, ...given: string[]) {
  const { stdout } = await promisify(execFile)(process.execPath, [script, ...given, '--json'], {
    maxBuffer: 2 ** 24,
  });
  return JSON.parse(stdout);
}

/** What the native projects would be linked with. */
const linked = (command: string, platform: Platform) =>
  printed(
    join(folderOf('expo-modules-autolinking'), 'bin', 'expo-modules-autolinking.js'),
    command,
    '--platform',
    platform,
  );

/** The texts of a folder's files of one kind. */
const textsIn = (folder: string, kind: RegExp) =>
  existsSync(folder)
    ? readdirSync(folder, { recursive: true, encoding: 'utf8' })
        .filter((file) => kind.test(file))
        .map((file) => readFileSync(join(folder, file), 'utf8'))
    : [];

const namesIn = (text: string, pattern: RegExp) =>
  Array.from(text.matchAll(pattern), (match) => match[1] ?? '');

/** The text between the brace that opens after a place and the one that closes it. */
function blockAfter(text: string, place: number) {
  const start = text.indexOf('{', place);
  let depth = 0;
  for (let end = start; end < text.length; end++) {
    if (text[end] === '{') depth += 1;
    if (text[end] === '}') depth -= 1;
    if (depth === 0) return text.slice(start, end + 1);
  }
  return text.slice(start);
}

/** The modules and views that have a spec: React Native's own, and those of most packages. */
function readSpecs(folders: string[], platform: Platform) {
  const { combineSchemasInFileList } = require('@react-native/codegen/lib/cli/combine/combine-js-to-schema');
  const specs: Spec[] = Object.values(combineSchemasInFileList(folders, platform, null, '').modules);
  // What excludes both phones is written in C++, for both.
  const isOnPhone = ({ excludedPlatforms = [] }: { excludedPlatforms?: string[] }) =>
    excludedPlatforms.length !== 1 || excludedPlatforms[0]?.toLowerCase() !== platform;
  return {
    modules: specs.filter((spec) => spec.type === 'NativeModule' && isOnPhone(spec)),
    views: specs.flatMap(({ components = {} }) =>
      Object.entries(components).flatMap(([name, view]) => (isOnPhone(view) ? [name] : [])),
    ),
  };
}

/** React Native's views without a spec, and the older names by which its JavaScript asks for some. */
const readCoreViews = () =>
  textsIn(join(REACT_NATIVE, 'ReactCommon', 'react', 'renderer'), /omponent.*\.(cpp|h)$/).flatMap((text) =>
    namesIn(text, /(?:ComponentName\[\] |viewName =)= *"(\w+)"/g),
  );

/** The modules of packages from before there were specs. */
function readOlderModules(roots: string[], platform: Platform) {
  const [folder, kind, name, method] =
    platform === 'android'
      ? ([
          'android',
          /\.(java|kt)$/,
          /(?:String NAME|val TAG) = "(\w+)"/,
          /@ReactMethod[^(]*?\b(\w+)\(/g,
        ] as const)
      : (['ios', /\.mm?$/, /RCT_\w+_MODULE\((\w+)/, /RCT_\w+_METHOD\((\w+)/g] as const);
  return roots.flatMap((root) =>
    textsIn(join(root, folder), kind).flatMap((text) => {
      const methods = namesIn(text, method);
      const module = text.match(name)?.[1];
      return module && methods.length > 0 ? [{ name: module, methods }] : [];
    }),
  );
}

/** The members that a Kotlin or Swift definition names; with "Static", those of a class itself. */
function membersIn(text: string, prefix = '') {
  const named = (word: string) =>
    namesIn(text, new RegExp(`\\b${prefix}${word}(?:<[^>]*>)?\\(\\s*"(\\w+)"`, 'g'));
  return {
    promised: named('AsyncFunction'),
    methods: named('Function'),
    values: named('(?:Property|Constant)'),
  };
}
export type Members = ReturnType<typeof membersIn>;

/** What a Kotlin or Swift file defines, if it holds one of the module classes. */
function readExpoModule(text: string, classes: string[]) {
  const owner = classes.find((name) => new RegExp(`class ${name}\\b`).test(text));
  const place = text.search(/\bdefinition\(\)/);
  if (!owner || place < 0) return [];
  const definition = blockAfter(text, place);
  const blocks = (pattern: RegExp) =>
    Array.from(definition.matchAll(pattern), (match) => ({
      name: match[1] ?? '',
      block: blockAfter(definition, match.index),
    }));
  const inner = blocks(/\bClass(?:<\w+>)?\(\s*"?(\w+)/g);
  const views = blocks(/\bView\(\s*(\w+)/g);
  const own = [...inner, ...views].reduce((rest, { block }) => rest.replace(block, ''), definition);
  const name = own.match(/\bName\(\s*"?(\w+)/)?.[1] ?? owner;
  return [
    {
      // The module's name may be written as a constant.
      name: text.match(new RegExp(`\\b${name}\\b[^=\\n]*= *"(\\w+)"`))?.[1] ?? name,
      ...membersIn(own),
      classes: inner.map(({ name, block }) => ({
        name,
        own: membersIn(block),
        statics: membersIn(block, 'Static'),
      })),
      views: views.map(({ name, block }) => ({
        name,
        props: namesIn(block, /\bProp(?:<[^>]*>)?\(\s*"(\w+)"/g),
        events: namesIn(block, /\bEvents\(([^)]*)\)/g).flatMap((names) => namesIn(names, /"(\w+)"/g)),
      })),
    },
  ];
}

function readExpoModules(packages: ExpoPackage[], platform: Platform) {
  return packages.flatMap(({ packageName, projects = [], modules = [] }) => {
    const classes = [
      ...projects.flatMap((project) =>
        project.modules.map(({ classifier }) => classifier.replace(/.*\./, '')),
      ),
      ...modules.map((module) => module.class),
    ];
    const sources = textsIn(join(folderOf(packageName), platform), /\.(kt|swift)$/);
    return sources.flatMap((text) => readExpoModule(text, classes));
  });
}

/** What the app's manifest names for Android to ask the user, each with the last API level that it is named for. */
async function readPermissions() {
  const config = await printed(join(__dirname, '..', 'scripts', 'expo.js'), 'config', '--type', 'introspect');
  const { manifest } = config._internal.modResults.android.manifest;
  const entries: { $: Record<string, string> }[] = manifest['uses-permission'];
  return new Map(
    entries
      .filter(({ $ }) => $['tools:node'] !== 'remove')
      .map(({ $ }) => [$['android:name'], Number($['android:maxSdkVersion'] ?? Infinity)]),
  );
}

/** What a phone offers to the app's JavaScript, as the linked packages define it in their specs and sources. */
export async function readDefinitions(platform: Platform) {
  const [config, expo, permissions] = await Promise.all([
    linked('react-native-config', platform),
    linked('resolve', platform),
    readPermissions(),
  ]);
  const packages = Object.values<{ root: string }>(config.dependencies).map(({ root }) => ({
    root,
    specs: JSON.parse(readFileSync(join(root, 'package.json'), 'utf8')).codegenConfig?.jsSrcsDir,
  }));
  const withSpecs = packages.filter(({ specs }) => specs);
  const withoutSpecs = packages.filter(({ specs }) => !specs);
  const folders = [join(REACT_NATIVE, 'src'), ...withSpecs.map(({ root, specs }) => join(root, specs))];
  const { modules, views } = readSpecs(folders, platform);
  return {
    permissions,
    modules,
    views: [...views, ...readCoreViews()],
    olderModules: readOlderModules(
      withoutSpecs.map(({ root }) => root),
      platform,
    ),
    expoModules: readExpoModules(expo.modules, platform),
  };
}

export type Definitions = Awaited<ReturnType<typeof readDefinitions>>;
