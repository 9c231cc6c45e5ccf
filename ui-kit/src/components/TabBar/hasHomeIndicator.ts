import { system } from '../../base';

/** Whether the phone has a bar at the screen's bottom in place of a home button: iPhones do since the X. */
export function hasHomeIndicator(deviceInfoModel: string) {
  if (!system.isIos || deviceInfoModel === 'iPhone SE') return false;
  const generation = deviceInfoModel.replace(/\D/g, '');
  return generation === '' || Number(generation) > 9;
}
