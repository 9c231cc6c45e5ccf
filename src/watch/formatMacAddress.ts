/** Writes what identifies a watch as a Bluetooth address, "0A:1B:2C:3D:4E:5F", whichever way the phone reports it. */
export const formatMacAddress = (deviceId: string) =>
  deviceId
    .replace(/[^0-9a-f]/gi, '')
    .toUpperCase()
    .padStart(12, '0')
    .slice(0, 12)
    .replace(/(..)(?=.)/g, '$1:');
