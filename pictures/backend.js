// What the backend in software shows: watch faces, lessons, backgrounds and icons. Its answers hold them as addresses.
const { writeFileSync } = require('node:fs');
const { join } = require('node:path');
const sharp = require('sharp');
const { glyph } = require('./glyph');
const { PNG, render } = require('./render');
const { colors } = require('./style');

/**
 * The gradient runs from top to bottom over the path, so `height` must match the field: with the
 * default of 500, a face 284 high would stop about 57% of the way to its lower colour. The width
 * of 500 covers the widest field used here. The id `ground` is fixed, so a picture can take one
 * slope.
 */
const slope = (from, to, height = 500) =>
  `<linearGradient id="ground" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><path fill="url(#ground)" d="M0 0h500v${height}H0z"/>`;

/**
 * Centred on x 120, the middle of a face 240 wide, with `y` as the baseline. `content` goes into
 * the markup unescaped, so an `&` or `<` in it would break the drawing.
 */
const text = (y, size, color, content, weight = 400) =>
  `<text x="120" y="${y}" fill="${color}" font-family="Roboto" font-size="${size}" font-weight="${weight}" text-anchor="middle">${content}</text>`;

/**
 * Drawn upright from the centre of the dial at 120, 142 and then turned by 30 degrees an hour.
 * Minutes have to be given in hours too: nine minutes are 9 / 5 = 1.8, which turns the hand by 54
 * degrees.
 */
const hand = (hours, length, width, color) =>
  `<path d="M120 142v-${length}" stroke="${color}" stroke-width="${width}" stroke-linecap="round" transform="rotate(${hours * 30} 120 142)"/>`;

const hourMarks = (color) =>
  Array.from({ length: 12 }, (_, hour) => {
    // Hours 0, 3, 6 and 9 get the long, thick marks.
    const [length, width] = hour % 3 === 0 ? [18, 5] : [10, 2.5];
    return `<path d="M120 38v${length}" stroke="${color}" stroke-width="${width}" transform="rotate(${hour * 30} 120 142)"/>`;
  }).join('');

const arc = (radius, share, color) => {
  // The dash is `share` of the circumference and the gap a whole one, so the dash can't start
  // again on the same circle. With radius 96 and share 0.72 that is about 434 of ink out of 603.
  const length = 2 * Math.PI * radius;
  const circle = `<circle cx="120" cy="142" r="${radius}" fill="none" stroke="${color}" stroke-width="12"`;
  // The unfinished `circle` is closed twice, first as a faint full track, then as the arc on top.
  // A circle's stroke starts at three o'clock, so it is turned back by 90 degrees to start at the
  // top.
  return `${circle} stroke-opacity=".2"/>${circle} stroke-linecap="round" stroke-dasharray="${length * share} ${length}" transform="rotate(-90 120 142)"/>`;
};

/**
 * Three half waves of 80 span the 240 of a face, and 84 downwards from y 200 reaches its foot at
 * 284. It sets no fill, so the group around it must give the colour.
 */
const sea = (y, opacity) => `<path d="M0 ${y}q40-22 80 0t80 0t80 0v84H0z" fill-opacity="${opacity}"/>`;

/** Each looks at ten past ten, as watches in shop windows do. */
const LOOKS = {
  digital: (ink, accent) =>
    `${text(150, 76, ink, '10:09', 700)}${text(82, 20, accent, 'SÁB, 26 DEZ')}<path d="M50 186h140" stroke="${ink}" stroke-opacity=".25" stroke-width="8" stroke-linecap="round"/><path d="M50 186h92" stroke="${accent}" stroke-width="8" stroke-linecap="round"/>${text(222, 20, ink, '6.482 passos')}`,
  // 10.15 is nine minutes past ten in hours, and 1.8 the same nine minutes for the long hand. The
  // hub comes last to cover where the hands meet.
  analog: (ink, accent) =>
    `${hourMarks(ink)}${hand(10.15, 52, 9, ink)}${hand(1.8, 78, 6, ink)}${hand(7, 84, 2.5, accent)}<circle cx="120" cy="142" r="7" fill="${accent}"/>`,
  // Radii 17 apart with strokes of 12 leave 5 between the rings.
  rings: (ink, accent) =>
    `${arc(96, 0.72, accent)}${arc(79, 0.55, ink)}${arc(62, 0.86, accent)}${text(154, 36, ink, '10:09', 700)}`,
  tower: (ink, accent) => `${text(138, 118, ink, '10', 700)}${text(242, 118, accent, '09', 700)}`,
  shore: (ink, accent) =>
    `<circle cx="176" cy="66" r="26" fill="${accent}"/><g fill="${ink}">${sea(200, 0.35)}${sea(228, 0.55)}</g>${text(160, 58, '#fff', '10:09')}`,
};

/** Ground at the top and at the bottom, writing, and what stands out. */
const NIGHT = ['#0B0F14', '#0B0F14', '#F8FAFC', '#22D3EE'];
const LIME = ['#0B0F14', '#18212B', '#E2E8F0', '#A3E635'];
const CORAL = ['#1F1147', '#0B0F14', '#FDE68A', '#FB7185'];
const SAND = ['#FEF3C7', '#FCD9A0', '#3F2A14', '#C2410C'];
const PORCELAIN = ['#FFFFFF', '#E2E8F0', '#0F172A', '#00908C'];
const SEA = ['#38BDF8', '#0F766E', '#053B50', '#FDE047'];
const DUSK = ['#F97316', '#7C3AED', '#3B0764', '#FEF08A'];
const FOREST = ['#14532D', '#052E16', '#DCFCE7', '#FACC15'];

/** By the number of the face's file. */
const FACES = {
  1: ['digital', NIGHT],
  2: ['analog', PORCELAIN],
  3: ['rings', LIME],
  4: ['tower', CORAL],
  101: ['shore', SEA],
  102: ['shore', DUSK],
  103: ['shore', FOREST],
  104: ['digital', SEA],
  105: ['tower', SAND],
  201: ['rings', CORAL],
  202: ['digital', LIME],
  203: ['rings', NIGHT],
  204: ['tower', LIME],
  301: ['analog', SAND],
  302: ['analog', NIGHT],
  303: ['analog', FOREST],
  304: ['analog', CORAL],
  401: ['tower', PORCELAIN],
  402: ['digital', PORCELAIN],
  403: ['tower', DUSK],
};

const BACKGROUNDS = {
  beach: `${slope('#FDBA74', '#0EA5E9')}<circle cx="360" cy="150" r="52" fill="#FEF3C7"/><path fill="#0369A1" d="M0 300q62-34 125 0t125 0t125 0t125 0v200H0z"/><path fill="#FDE68A" d="M0 410q125-48 250 0t250-6v96H0z"/>`,
  mountain: `${slope('#C7D2FE', '#FBCFE8')}<path fill="#6366F1" d="M0 360l130-170l90 110l110-160l170 220v140H0z"/><path fill="#312E81" d="M0 420l170-120l120 90l100-70l110 80v100H0z"/>`,
  city: `${slope('#0F172A', '#7C3AED')}<path fill="#020617" d="M0 330h60v-90h70v60h50V170h80v130h40v-80h90v110h40v-60h70v230H0z"/><path stroke="#FDE047" stroke-width="6" stroke-dasharray="6 20" d="M80 270h40M200 210h50M200 240h50M320 260h60M320 290h60"/>`,
  carnival: slope('#DB2777', '#FACC15'),
};

/**
 * The icons' loop below tells lessons by this very object, so a lesson's poster must refer to it
 * and not to an equal copy.
 */
const LESSON = { width: 390, height: 346 };
const NEWS = { width: 160, height: 160 };

const POSTERS = {
  yoga: [LESSON, 'yoga', '#0F766E', '#5EEAD4'],
  gym: [LESSON, 'dumbbell', '#1E3A8A', '#60A5FA'],
  bike: [LESSON, 'bike', '#7C2D12', '#FB923C'],
  dance: [LESSON, 'human-handsup', '#86198F', '#F472B6'],
  functional: [LESSON, 'kettlebell', '#365314', '#A3E635'],
  newFaces: [NEWS, 'watch', '#0F766E', '#38BDF8'],
  running: [NEWS, 'run-fast', '#EA580C', '#FACC15'],
  welcome: [NEWS, 'heart-pulse', '#00908C', '#0E7490'],
};

/** Of the help's themes. */
const THEMES = {
  bluetooth: 'bluetooth',
  battery: 'battery-charging',
  health: 'heart-pulse',
  exercises: 'run-fast',
  place: 'map-marker',
  bell: 'bell',
};

/**
 * Picture name to its field and SVG body, filled by the loops below as the module loads. A name
 * set twice would silently keep the later recipe, so lessons and themes, which both end in `Icon`,
 * must not share a name.
 */
const recipes = {};

for (const [id, [look, [top, bottom, ink, accent]]] of Object.entries(FACES))
  recipes[`face${id}`] = [
    { width: 240, height: 284, density: 1 },
    slope(top, bottom, 284) + LOOKS[look](ink, accent),
  ];

for (const [name, body] of Object.entries(BACKGROUNDS))
  recipes[`${name}Background`] = [{ width: 500, height: 500, density: 1 }, body];

for (const [name, [field, pictogram, from, to]] of Object.entries(POSTERS)) {
  // Centred, and at most half as high as the field: a lesson gives 195, 173 and size 173.
  const place = { x: field.width / 2, y: field.height / 2, size: field.height / 2, color: colors.white };
  const body = `${slope(from, to, field.height)}<g opacity="0.85">${glyph(`mdi:${pictogram}`, place)}</g>`;
  recipes[`${name}Poster`] = [{ ...field, density: 2 }, body];
}

const icon = (pictogram, color) => [
  { width: 24, height: 24 },
  glyph(`mdi:${pictogram}`, { x: 12, y: 12, size: 22, color }),
];

for (const [name, [field, pictogram]] of Object.entries(POSTERS)) {
  // Compared by identity, so news posters get no icons.
  if (field !== LESSON) continue;
  recipes[`${name}Icon`] = icon(pictogram, '#7A8794');
  recipes[`${name}IconSelected`] = icon(pictogram, colors.white);
}

for (const [name, pictogram] of Object.entries(THEMES)) recipes[`${name}Icon`] = icon(pictogram, '#00908C');

/** Writes them by name and answers their file. */
async function writeBackendPictures() {
  const pictures = {};
  for (const [name, [field, body]] of Object.entries(recipes)) {
    // Pictures are rendered one after another, and a failure rejects before the file is touched.
    const bytes = await sharp(render(field, body)).png(PNG).toBuffer();
    pictures[name] = `data:image/png;base64,${bytes.toString('base64')}`;
  }
  const file = join(__dirname, '..', 'simulator', 'backend', 'content', 'pictures.json');
  // Replaces the whole file. The folder has to exist already, since writing doesn't create it.
  writeFileSync(file, JSON.stringify(pictures));
  return file;
}

module.exports = { writeBackendPictures };
