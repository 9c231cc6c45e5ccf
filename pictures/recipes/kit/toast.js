/**
 * Gives two check marks as drawings and the alert as a white icon.
 */
const { colors, drawing, icon } = require('../../style');

module.exports = {
  SuccessCheckBrevanoSvg: drawing('mdi:check-circle-outline'),
  SuccessCheckSvg: drawing('mdi:check-circle'),
  alert: icon('mdi:alert', colors.white, 20),
};
