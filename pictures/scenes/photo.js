/** Illustrations have two pixels a point: photographs look sharp with that, and stay small. */
const DENSITY = 2;

/** A photograph (see studio.js) among SVG shapes. */
const photo = (png, { x = 0, y = 0, width, height }) =>
  `<image x="${x}" y="${y}" width="${width}" height="${height}" href="data:image/png;base64,${png.toString('base64')}"/>`;

/** Pixels of a GIF are there or not: soft edges are painted onto the colour that the picture will lie on. */
const onGround = (body, color) =>
  `<filter id="ground" x="0" y="0" width="1" height="1">
    <feFlood flood-color="${color}" result="color"/>
    <feComponentTransfer in="SourceAlpha" result="there"><feFuncA type="discrete" tableValues="0 1 1 1 1 1 1 1"/></feComponentTransfer>
    <feComposite in="color" in2="there" operator="in"/><feComposite in="SourceGraphic" operator="over"/>
  </filter><g filter="url(#ground)">${body}</g>`;

module.exports = { DENSITY, onGround, photo };
