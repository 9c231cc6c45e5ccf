const { glyph } = require('../glyph');
const { photo } = require('../scenes/photo');
const { frontOf } = require('../scenes/watches');
const { colors, disc, icon } = require('../style');

/** A pin whose tip stands on a place of the map. */
const pin = (name, color) => ({
  width: 30,
  height: 43,
  body: [
    `<path d="M15 1a14 14 0 0 1 14 14c0 9-9 16-14 27C10 31 1 24 1 15A14 14 0 0 1 15 1z" fill="${color}" stroke="${colors.white}" stroke-width="2"/>`,
    glyph(name, { x: 15, y: 15, size: 15, color: colors.white }),
  ].join(''),
});

/** A button over the picture of the camera. */
const cameraButton = (name) => ({ ...icon(name, colors.white, 32), on: '#393939' });

/** A watch whose screen is empty, for a face to be laid over it. */
const emptyWatch = (model) => {
  const size = { width: 176, height: 260 };
  return { ...size, body: photo(frontOf(model, 780, null), size) };
};

module.exports = {
  kovaGPSEmpty: emptyWatch('kovaGps'),
  tarnEmpty: emptyWatch('tarn'),
  arrowBack: icon('mdi:arrow-left', colors.teal, 15),
  initMapMarker: pin('mdi:play', colors.teal),
  endMapMarker: pin('mdi:flag-checkered', colors.orange),
  okModal: disc('mdi:check-bold', colors.teal, 32),
  errorModal: disc('mdi:close-thick', colors.red, 32),
  iconCheck: disc('mdi:check-bold', colors.teal, 24),
  grupo4421: cameraButton('mdi:flash'),
  grupo4421off: cameraButton('mdi:flash-off'),
  flip: cameraButton('mdi:camera-flip'),
  grupo4420: {
    width: 64,
    height: 64,
    on: '#393939',
    body: `<circle cx="32" cy="32" r="29" fill="none" stroke="${colors.white}" stroke-width="4"/><circle cx="32" cy="32" r="23" fill="${colors.white}"/>`,
  },
};
