// Puts the pictures of a group on cards of both themes, to be looked at: `node pictures/sheet.js exercise kit/general`
// writes shots/pictures/exercise.png and shots/pictures/kit-general.png.
const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { entriesOf, groups } = require('./catalogue');
const { render } = require('./render');

const SHOTS = join(__dirname, '..', 'shots', 'pictures');
const THEMES = [
  { card: '#EBEBEB', text: '#393939' },
  { card: '#151515', text: '#F6F6F6' },
];
/**
 * The width of one theme's half; the sheet is twice as wide.
 */
const WIDTH = 640;
const LARGEST = 200;
const LABEL = 12;

/** A picture, or a drawing in the colour of the text around it. */
function shapesOf({ kind, recipe }, text) {
  const { width, height, body, frames, ink = text, on } = recipe;
  const size = `width="${width}" height="${height}"`;
  const ground = on ? `<rect ${size} rx="4" fill="${on}"/>` : '';
  if (kind === 'drawing') return `${ground}<g color="${ink}">${body}</g>`;
  // A recipe without a `body` is shown by its first frame. It is rendered to a PNG of its own and
  // embedded, whereas a drawing goes in as it is and takes its colour from the group around it.
  const picture = render(recipe, body ?? frames[0]).toString('base64');
  return `${ground}<image ${size} href="data:image/png;base64,${picture}"/>`;
}

function sheetOf(group) {
  const sides = THEMES.map(({ card }, side) => ({ x: side * WIDTH, card, shapes: [] }));
  let [x, y, rowHeight] = [0, 0, 0];
  for (const entry of entriesOf(group)) {
    const { width, height } = entry.recipe;
    // Shrinks large pictures and leaves small ones as they are: 400 by 100 gets 0.5, 40 by 40
    // stays at 1.
    const scale = Math.min(1, LARGEST / Math.max(width, height));
    // At least 48 wide, so that the label has room under a narrow picture.
    const cell = Math.max(width * scale, 48) + 12;
    // The right side is worked out before anything is assigned, so `y` still grows by the height
    // of the row just ended.
    if (x + cell > WIDTH) [x, y, rowHeight] = [0, y + rowHeight, 0];
    rowHeight = Math.max(rowHeight, height * scale + LABEL + 10);
    for (const [side, { text }] of THEMES.entries())
      sides[side].shapes.push(
        `<g transform="translate(${x + 6} ${y + 6})">`,
        `<g transform="scale(${scale})">${shapesOf(entry, text)}</g>`,
        `<text y="${height * scale + 8}" font-size="6" fill="${text}">${entry.key.slice(0, 17)}</text></g>`,
      );
    x += cell;
  }
  // The last row was never added to `y`, as only a line break does that.
  const height = Math.ceil(y + rowHeight);
  const body = sides
    .map(({ x: left, card, shapes }) => {
      const ground = `<rect width="${WIDTH}" height="${height}" fill="${card}"/>`;
      return `<g transform="translate(${left} 0)">${ground}${shapes.join('')}</g>`;
    })
    .join('');
  return render({ width: 2 * WIDTH, height, density: 1.5 }, body);
}

const wanted = process.argv.slice(2);
mkdirSync(SHOTS, { recursive: true });
// Groups are picked by the names given, so a name that matches none writes nothing.
for (const group of groups.filter(({ recipes }) => wanted.includes(recipes)))
  writeFileSync(join(SHOTS, `${group.recipes.replace('/', '-')}.png`), sheetOf(group));
