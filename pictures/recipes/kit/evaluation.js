/**
 * Exports one star as a drawing, with no colour set here.
 */
const { drawing } = require('../../style');

module.exports = { StarVector: drawing('mdi:star') };
