/**
 * Draws imitations of the system's permission dialogs, so that the help can show which answer to
 * tap. `request` lays out a panel from the given size and texts, and `paragraph` sets its lines
 * one by one, as SVG text does not wrap.
 */
const { text } = require('../scenes/faces');
const { box } = require('../scenes/stage');

const INK = '#1D2426';

/**
 * Lines follow at 1.35 times the type size, about 16.9 points for 12.5. `options` is spread last,
 * so the title can turn `bold` back on.
 */
const paragraph = (x, y, size, lines, options) =>
  lines
    .map((line, row) => text(x, y + row * size * 1.35, size, line, { color: INK, bold: false, ...options }))
    .join('');

/** What the phone asks, with the right answer marked. */
const request = ({ width, height, title, lines, no, yes }) => {
  // For 270 by 148 this gives 16, 135 and 134. The panel ends two points below `bottom`.
  const [left, middle, bottom] = [16, width / 2, height - 14];
  // The height isn't derived from the text: the body starts 17 points lower for each title line,
  // while the buttons hang from the bottom. The tint is painted before the dividers so that it
  // doesn't cover them.
  return {
    width,
    height,
    body: [
      box(0, 0, width, height, '#8FA3A6', 12),
      box(left, 12, width - 2 * left, height - 24, '#F7F8F8', 14),
      paragraph(middle, 35, 12.5, title, { bold: true }),
      paragraph(middle, 35 + title.length * 17, 10.5, lines),
      `<path d="M${middle} ${bottom - 32} H${width - left} V${bottom - 12} a14 14 0 0 1 -14 14 H${middle} Z" fill="#BFE6E3"/>`,
      `<path d="M${left} ${bottom - 32} H${width - left} M${middle} ${bottom - 32} V${bottom + 2}" stroke="#CBD2D3"/>`,
      text((left + middle) / 2, bottom - 11, 12.5, no, { color: '#2273C9', bold: false }),
      text(middle + (middle - left) / 2, bottom - 11, 12.5, yes, { color: '#2273C9' }),
    ].join(''),
  };
};

module.exports = {
  android1: request({
    width: 227,
    height: 128,
    title: ['Acesso às notificações'],
    lines: ['Permitir que o Orvalen Smartwatches', 'leia as notificações do celular?'],
    no: 'Não',
    yes: 'Sim',
  }),
  ios1: request({
    width: 270,
    height: 148,
    title: ['Solicitação de emparelhamento', 'via Bluetooth'],
    lines: ['O relógio deseja emparelhar', 'com o seu celular.'],
    no: 'Cancelar',
    yes: 'Emparelhar',
  }),
  ios2: request({
    width: 270,
    height: 169,
    title: ['Permitir que o relógio receba', 'as suas notificações?'],
    lines: ['As notificações que aparecem no celular', 'serão mostradas também no relógio.'],
    no: 'Não permitir',
    yes: 'Permitir',
  }),
};
