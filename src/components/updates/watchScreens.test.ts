/*
 * Holds the table of screens against the capability checks, so that a model changed on one side
 * only fails here.
 */
import { checkFeatureByDevice, DEVICE } from '@/core/capabilities';
import { DEVICE_MODELS } from '@/core/constants/deviceModels';
import { WATCH_SCREENS } from './watchScreens';

it.each(DEVICE_MODELS)('knows how a %s shows the faces and photos that it takes, and no others', (model) => {
  // Read from the table itself, as `screenOf` would replace null with a Kova GPS.
  const screen = WATCH_SCREENS[model];
  expect(screen !== null).toBe(checkFeatureByDevice(model, DEVICE.DISPLAY_GALERY.LABEL));
  expect(Boolean(screen?.photo)).toBe(checkFeatureByDevice(model, DEVICE.CUSTOM_DISPLAY_GALLERY.LABEL));
});
