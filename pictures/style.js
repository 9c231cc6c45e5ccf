// The one style of all pictures. Lengths are points of the app's design, as large as the picture is shown.
const { glyph, shapesOf } = require('./glyph');

/** Clear on a white card and on a nearly black one, and under a white pictogram. */
const colors = {
  teal: '#00938F',
  blue: '#1E86CF',
  green: '#1F9D6F',
  yellow: '#CC8E14',
  orange: '#E2661C',
  red: '#DD4038',
  purple: '#8265D2',
  grey: '#7E878B',
  sand: '#BF964B',
  white: '#FFFFFF',
};

/** What an illustration that has a variant for each theme is drawn with. */
const themes = {
  Light: {
    ground: '#F6F6F6',
    card: '#FFFFFF',
    shade: '#DDE5E5',
    line: '#AEBBBC',
    ink: '#37474A',
    tint: '#D3EEEC',
  },
  Dark: {
    ground: '#060606',
    card: '#1F2526',
    shade: '#2B3334',
    line: '#566264',
    ink: '#E6EBEB',
    tint: '#12403E',
  },
};

/** The two keys of a picture that differs by theme. */
const inBothThemes = (key, draw) =>
  Object.fromEntries(Object.entries(themes).map(([theme, look]) => [`${key}${theme}`, draw(look)]));

/** A vector drawing of one colour, which its reader chooses. With a size, its ink fills that. */
const drawing = (name, width, height) =>
  width
    ? { width, height, body: glyph(name, { x: width / 2, y: height / 2, size: width, height }) }
    : { width: 24, height: 24, body: shapesOf(name) };

/** A pictogram alone. */
const icon = (name, color = colors.teal, width = 40, height = width) => ({
  width,
  height,
  body: glyph(name, { x: width / 2, y: height / 2, size: width * 0.86, height: height * 0.86, color }),
  // White ones stand on the app's colour.
  on: color === colors.white ? colors.teal : undefined,
});

/** The wide arrow at the edge of what can be folded out. */
const handle = (tip) => ({
  width: 48,
  height: 12,
  body: `<path d="M10 ${tip === 'up' ? '8.5l14-5l14 5' : '3.5l14 5l14-5'}" fill="none" stroke="${colors.grey}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>`,
});

/** A white pictogram on a coloured disc. */
const disc = (name, color = colors.teal, size = 56) => ({
  width: size,
  height: size,
  body: [
    `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${color}"/>`,
    glyph(name, { x: size / 2, y: size / 2, size: size * 0.66, color: colors.white }),
  ].join(''),
});

/** A pictogram, or the initials of a name, on the tile of a phone's app. */
const tile = (nameOrInitials, color, size = 40) => ({
  width: size,
  height: size,
  body: [
    `<rect width="${size}" height="${size}" rx="${size * 0.24}" fill="${color}"/>`,
    /[:<]/.test(nameOrInitials)
      ? glyph(nameOrInitials, { x: size / 2, y: size / 2, size: size * 0.66, color: colors.white })
      : `<text x="${size / 2}" y="${size * 0.68}" font-size="${size * 0.5}" font-weight="700" text-anchor="middle" fill="${colors.white}">${nameOrInitials}</text>`,
  ].join(''),
});

module.exports = { colors, themes, inBothThemes, drawing, icon, disc, handle, tile };
