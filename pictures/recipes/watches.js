/**
 * Makes the pictures of the watches themselves: still fronts, blank fronts, side views, turning
 * animations and the highlights. The stills ask for a photograph in pixels and wrap it with
 * `photo` at its size in points, so each helper multiplies the size by a density first. The
 * turning ones pass a row of such photographs through `animation`, which reduces their colours.
 */
const { animation } = require('../scenes/animation');
const { highlights } = require('../scenes/highlights');
const { faces } = require('../scenes/faces');
const { photo } = require('../scenes/photo');
const { frontOf, sideOf, turnsOf } = require('../scenes/watches');

/** Shown in lists, 70 points high at most. */
const front = (model) => {
  // The factor 3 is the density that `render` falls back to, as this recipe names none: 70 points
  // are photographed 210 pixels high.
  const size = { width: 48, height: 70 };
  return { ...size, body: photo(frontOf(model, size.height * 3), size) };
};

/** Faces are laid over it. */
const blank = (model) => {
  const size = { width: 176, height: 260 };
  return { ...size, body: photo(frontOf(model, size.height * 3, null), size) };
};

const sideways = (model, face) => {
  const size = { width: 280, height: 320 };
  // Must be in the recipe too, so that photograph and picture agree: 280 by 320 points become 700
  // by 800 pixels.
  const density = 2.5;
  return {
    ...size,
    density,
    body: photo(sideOf(model, size.width * density, size.height * density, face), size),
  };
};

const turning = (model) => {
  const size = { width: 280, height: 280 };
  const density = 1.4;
  const frames = turnsOf(model, size.width * density, 16).map((png) => photo(png, size));
  // `density` can't be left out here, because `pixelsOf` multiplies by it and has no default.
  return animation({ ...size, density, delay: 100, frames });
};

module.exports = {
  selaGpsFront: front('selaGps'),
  selaSportFront: front('selaSport'),
  kovaFront: front('kova'),
  kovaGpsFront: front('kovaGps'),
  kovaVeskFront: front('kovaVesk'),
  kovaVeskGpsFront: front('kovaVeskGps'),
  kovaVeskPiroFront: front('kovaVeskPiro'),
  tarnfront: front('tarn'),

  tarnFrontBlank: blank('tarn'),
  kovaVeskFrontBlank: blank('kovaVesk'),
  kovaVeskGpsFrontBlank: blank('kovaVeskGps'),
  kovaVeskPiroFrontBlank: blank('kovaVeskPiro'),

  selaGpsSideways: sideways('selaGps'),
  selaGpsSidewaysConfirm: sideways('selaGps', faces.selaGpsConfirm),
  selaSportSideways: sideways('selaSport'),
  kovaSideways: sideways('kova'),
  kovaGpsSideways: sideways('kovaGps'),
  kovaVeskSideways: sideways('kovaVesk'),
  kovaVeskGpsSideways: sideways('kovaVeskGps'),
  kovaVeskPiroSideways: sideways('kovaVeskPiro'),
  tarnSideways: sideways('tarn'),

  selaSport3dRotation: turning('selaSport'),
  kova3dRotation: turning('kova'),
  kovaGps3dRotation: turning('kovaGps'),
  kovaVesk3dRotation: turning('kovaVesk'),
  tarn3dRotation: turning('tarn'),

  kovaVeskHighlights: highlights('#151515'),
  kovaVeskHighlightsClear: highlights('#EBEBEB'),
};
