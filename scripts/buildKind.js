/**
 * The builds for trying the app out, by their `EXPO_PUBLIC_ENV`. They alone hold the simulators and what stands in for
 * the sign-ins of others.
 */
const TRIALS = ['debug', 'qa'];
const KINDS = [...TRIALS, 'qa-release', 'release'];

const isTrial = () => TRIALS.includes(process.env.EXPO_PUBLIC_ENV);

/** A plugin of app.json: that is read before anything is built. Gradle and Xcode also read it without the settings. */
function refuseUselessBuild(config) {
  const { EXPO_PUBLIC_ENV: name, EXPO_PUBLIC_BASE_URL: address } = process.env;
  if (name === undefined) return config;
  if (!KINDS.includes(name))
    throw new Error(
      `A "${name}" build would offer no watch: set EXPO_PUBLIC_ENV to one of ${KINDS.join(', ')}.`,
    );
  if (!isTrial() && !address)
    throw new Error(
      `Nobody could sign in to a "${name}" build without a backend: set EXPO_PUBLIC_BASE_URL to its address. Only a build whose EXPO_PUBLIC_ENV is ${TRIALS.join(' or ')} brings one in software.`,
    );
  return config;
}

module.exports = Object.assign(refuseUselessBuild, { isTrial });
