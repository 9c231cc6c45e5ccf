// The house has floors: a room may import those below it and none above. Fails on every import that climbs, and on one
// that goes past the door where a thing is handed out.
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { join, posix, sep } = require('node:path');

const ROOT = join(__dirname, '..');

const ROOMS = [
  'test',
  'src/app',
  'src/navigation',
  'src/screens',
  'src/components',
  'src/container',
  'src/sync',
  'src/exercise',
  'src/stores',
  'src/watch',
  'src/core',
  'src/bridge',
  'src/platform',
  'src/assetsV2',
  'src/assets',
  'ui-kit',
];

/** Reached through the doors where the watch module is looked up and where the HTTP client is made. */
const SIMULATOR = 'simulator';
const SIMULATOR_DOORS = ['src/bridge', 'src/core'];
const SIMULATOR_KNOWS = ['src/bridge/codes', 'src/core/constants/', 'ui-kit/base'];

const KIT_ENTRIES = ['ui-kit', 'ui-kit/base', 'ui-kit/health', 'ui-kit/gallery'];

/** Where the stores lie that the rooms above the container take from it. */
const STORE_ROOMS = ['src/sync', 'src/exercise', 'src/stores', 'src/watch'];
const STORE = /\buse\w+Context\b/;
const SHORT_NAMES = 'src/components/index.ts';

const IMPORT =
  /\b(?:import|export)\s+(type\s)?([^'";]*?)\bfrom\s+'([^']+)'|\bimport\s+'([^']+)'|\b(?:require|import)\(\s*'([^']+)'/g;

const within = (path, folder) => path === folder || path.startsWith(`${folder}/`);
const roomOf = (path) => [...ROOMS, SIMULATOR].find((room) => within(path, room));

/** What an import names, as a path from the root; nothing for a package. */
function targetOf(file, name) {
  if (name.startsWith('.')) return posix.join(posix.dirname(file), name);
  if (name.startsWith('@/')) return `src/${name.slice(2)}`;
  return within(name, 'ui-kit') || within(name, SIMULATOR) ? name : undefined;
}

/** Why a file may not import the target, if so. */
function objection(file, target, typeOnly) {
  const [from, to] = [roomOf(file), roomOf(target)];
  if (!from || !to || from === to) return;
  if (to === 'ui-kit' && !KIT_ENTRIES.includes(target))
    return `the kit's entries are ${KIT_ENTRIES.join(', ')}`;
  if (from === SIMULATOR) {
    const known = typeOnly || SIMULATOR_KNOWS.some((path) => target.startsWith(path));
    return known ? undefined : 'the simulator knows only types and code tables';
  }
  if (to === SIMULATOR)
    return SIMULATOR_DOORS.includes(from) ? undefined : 'this is no door to the simulator';
  // Whoever names a route may know the type of its parameters.
  if (typeOnly && to === 'src/navigation') return;
  if (ROOMS.indexOf(to) < ROOMS.indexOf(from)) return `${to} lies above ${from}`;
}

/** The kit's pieces that screens know by a shorter name. */
const shortNames = new Map(
  [...readFileSync(join(ROOT, SHORT_NAMES), 'utf8').matchAll(/\b(Brevano\w+) as (\w+)/g)].map(
    ([, name, short]) => [name, short],
  ),
);

const isAbove = (path, room) => ROOMS.indexOf(roomOf(path)) < ROOMS.indexOf(room);

/** Why a file may not take these names from there, if so: each thing is handed out at one door, by one name. */
function detour(file, target, names) {
  if (isAbove(file, 'src/container') && STORE_ROOMS.includes(roomOf(target)) && STORE.test(names))
    return 'stores come from @/container';
  if (target !== 'ui-kit' || file === SHORT_NAMES) return;
  const short = names.match(/\bBrevano\w+/g)?.find((name) => shortNames.has(name));
  if (short && isAbove(file, 'src/components'))
    return `screens take ${shortNames.get(short)} from @/components`;
  if (/\sas\s/.test(names))
    return "a piece of the kit keeps its name; the screens' short ones stand in @/components";
}

const files = ['src', 'ui-kit', SIMULATOR]
  .filter((folder) => existsSync(join(ROOT, folder)))
  .flatMap((folder) => readdirSync(join(ROOT, folder), { recursive: true }).map((file) => join(folder, file)))
  .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
  .map((file) => file.split(sep).join('/'));

const faults = files.flatMap((file) =>
  [...readFileSync(join(ROOT, file), 'utf8').matchAll(IMPORT)].flatMap(([, type, names = '', ...places]) => {
    const name = places.find(Boolean);
    const target = targetOf(file, name);
    const reason = target && (objection(file, target, Boolean(type)) ?? detour(file, target, names));
    return reason ? [`${file} imports ${name}: ${reason}`] : [];
  }),
);

if (faults.length > 0) {
  console.error(faults.join('\n'));
  process.exit(1);
}
console.log(`Floors: ${files.length} files, no import climbs.`);
