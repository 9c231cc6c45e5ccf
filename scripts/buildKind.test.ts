/*
 * Runs the build check once per row, with both settings put into the environment first, and
 * expects either no error or one naming the setting to change. The rows from `ENV_TYPE` fail if
 * the app gains a kind that the check doesn't know.
 */
import { ENV_TYPE } from '@/core/environment';
import refuseUselessBuild from './buildKind';

const ADDRESS = 'https://backend.example';

it.each([
  ['release', '', 'EXPO_PUBLIC_BASE_URL'],
  ['qa', '', 'nothing'],
  ['debug', '', 'nothing'],
  ['relase', ADDRESS, 'EXPO_PUBLIC_ENV'],
  // As where a machine that builds has no value for it.
  ['', ADDRESS, 'EXPO_PUBLIC_ENV'],
  ...Object.values(ENV_TYPE).map((name) => [name, ADDRESS, 'nothing']),
])('A build called "%s" with the backend "%s" lacks %s', (name, address, lacking) => {
  Object.assign(process.env, { EXPO_PUBLIC_ENV: name, EXPO_PUBLIC_BASE_URL: address });
  const build = () => refuseUselessBuild({});
  if (lacking === 'nothing') expect(build).not.toThrow();
  else expect(build).toThrow(`set ${lacking}`);
});
