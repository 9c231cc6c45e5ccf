/*
 * Checks which watches a build offers, with `ENV` replaced for each row; that works because the
 * setting is read at each call.
 */
import { buildSettings } from './buildSettings';
import { checkCurrentEnvSupportsDevice } from './environment';

// `Orvalen selaGPS` is a name that a watch reports, while the model is `selaGPS`, hence false.
it.each([
  ['release', 'Vesk', true],
  ['release', 'Orvalen selaGPS', false],
  ['release', null, false],
  [undefined, 'Vesk', false],
])('a build for %p offers the watch %p: %p', (env, model, expected) => {
  jest.replaceProperty(buildSettings, 'ENV', env);
  expect(checkCurrentEnvSupportsDevice(model)).toBe(expected);
});
