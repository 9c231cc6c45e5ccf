/**
 * Supplies the activity cards of the kit with small icons, most of them teal at 24 points. The
 * oxygen sign and the heart with a clock are composed in `symbols`, as no single icon name is
 * passed for them.
 */
const { colors, drawing, icon } = require('../../style');
const { symbols, withSign } = require('../../symbols');

module.exports = {
  ArrowVector: drawing('mdi:menu-down', 10, 10),
  aerobic: icon('mdi:run', colors.teal, 24),
  dailyActivities: icon('mdi:chart-donut-variant', colors.teal, 24),
  effortGreen: icon('mdi:arm-flex', colors.teal, 24),
  o2Icon: icon(symbols.oxygen, colors.teal, 24),
  phoneGrey: icon('mdi:cellphone', colors.grey, 16),
  quickActivityRun: icon('mdi:run', colors.white, 32),
  recoveryTime: icon(withSign('mdi:heart', 'mdi:clock'), colors.teal, 25),
  watchGrey: icon('mdi:watch', colors.grey, 16),
};
