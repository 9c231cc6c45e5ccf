const { Resvg } = require('@resvg/resvg-js');

const sets = {};

/** The shapes of a pictogram of an icon package, painted with `currentColor`, by `package:name`. */
function shapesOf(name) {
  const [set, key] = name.split(':');
  sets[set] ??= require(`@iconify-json/${set}/icons.json`);
  const { icons, aliases } = sets[set];
  const icon = icons[key] ?? icons[aliases[key]?.parent];
  if (!icon) throw new Error(`There is no pictogram ${name}.`);
  return icon.body;
}

const boxes = new Map();

/** Where the ink of some shapes lies: pictograms leave more or less room around it. */
function inkOf(body) {
  if (!boxes.has(body)) {
    const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 512 512">${body}</svg>`;
    const { x, y, width, height } = new Resvg(drawing).getBBox();
    boxes.set(body, { x, y, width, height });
  }
  return boxes.get(body);
}

const round = (length) => Number(length.toFixed(3));

/**
 * A pictogram, by `package:name` or as shapes of our own, moved and scaled so that its ink fills a field around `x`,
 * `y`, as wide as `size`. A square one is drawn a little smaller than a long one, or it would look larger.
 */
function glyph(nameOrShapes, { x, y, size, height = size, color, turn = 0 }) {
  const body = nameOrShapes.startsWith('<') ? nameOrShapes : shapesOf(nameOrShapes);
  const ink = inkOf(body);
  const [across, down] = [ink.width / size, ink.height / height];
  const scale = 1 / Math.max(across, down, 0.8 * Math.hypot(across, down));
  const middle = [ink.x + ink.width / 2, ink.y + ink.height / 2].map((length) => -length * scale);
  const place = [
    `translate(${x} ${y})`,
    turn && `rotate(${turn})`,
    `translate(${middle.map(round).join(' ')})`,
  ];
  const transform = `${place.filter(Boolean).join(' ')} scale(${round(scale)})`;
  return `<g${color ? ` color="${color}"` : ''} transform="${transform}">${body}</g>`;
}

module.exports = { glyph, shapesOf };
