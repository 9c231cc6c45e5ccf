/**
 * Provides the arrows and the closing cross as drawings without a colour, and one bold forward
 * arrow as a white icon.
 */
const { colors, drawing, icon } = require('../../style');

module.exports = {
  BackArrowLargeVector: drawing('mdi:arrow-left-thick'),
  BackArrowVector: drawing('mdi:arrow-left'),
  CloseVector: drawing('mdi:close'),
  LeftArrowVector: drawing('mdi:chevron-left'),
  RightArrowVector: drawing('mdi:chevron-right'),
  forwardArrowBold: icon('mdi:arrow-right-thick', colors.white, 24),
};
