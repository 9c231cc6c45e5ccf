import refuseWithoutBackend from './buildKind';

it.each([
  ['release', '', 'refused'],
  ['beta', '', 'refused'],
  // As where a machine that builds has no value for it.
  ['', '', 'refused'],
  ['release', 'https://backend.example', 'built'],
  ['qa', '', 'built'],
  ['debug', '', 'built'],
])('A build called "%s" with the backend "%s" is %s', (name, address, outcome) => {
  Object.assign(process.env, { EXPO_PUBLIC_ENV: name, EXPO_PUBLIC_BASE_URL: address });
  const build = () => refuseWithoutBackend({});
  if (outcome === 'built') expect(build).not.toThrow();
  else expect(build).toThrow('EXPO_PUBLIC_BASE_URL');
});
