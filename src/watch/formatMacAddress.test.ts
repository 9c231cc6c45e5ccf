import { formatMacAddress } from './formatMacAddress';

it.each([
  ['D4:3B:0A:51:10:01', 'D4:3B:0A:51:10:01'],
  ['d43b0a511001', 'D4:3B:0A:51:10:01'],
  ['d4-3b 0a.51_10/01', 'D4:3B:0A:51:10:01'],
  ['D43B0A511001FFEE', 'D4:3B:0A:51:10:01'],
  ['a1f', '00:00:00:00:0A:1F'],
  ['', '00:00:00:00:00:00'],
])('writes "%s" as %s', (deviceId, address) => {
  expect(formatMacAddress(deviceId)).toBe(address);
});
