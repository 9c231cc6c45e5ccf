/**
 * Makes the pairing states as white drawings. `ink` goes into the generated component ahead of its
 * props, so a caller can still override it.
 */
const { colors, drawing } = require('../../style');
const { onWatch } = require('../../symbols');

// These icons stand on the app's colour.
const onColor = (name) => ({ ...drawing(name, 24, 24), ink: colors.white, on: colors.teal });

module.exports = {
  pairingBluetoothOff: onColor('mdi:bluetooth-off'),
  pairingConnected: onColor(onWatch('mdi:check-bold')),
  pairingConnecting: onColor(onWatch('mdi:dots-horizontal')),
  pairingDisconnected: onColor(onWatch('mdi:close-thick')),
};
