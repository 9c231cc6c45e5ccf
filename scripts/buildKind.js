/**
 * The builds for trying the app out, by their `EXPO_PUBLIC_ENV`. They alone hold the simulators and what stands in for
 * the sign-ins of others: a build of any other name is for users.
 */
const TRIALS = ['debug', 'qa'];

const isTrial = () => TRIALS.includes(process.env.EXPO_PUBLIC_ENV);

/** A plugin of app.json: that is read before anything is built. Gradle and Xcode also read it without the settings. */
function refuseWithoutBackend(config) {
  const { EXPO_PUBLIC_ENV: name, EXPO_PUBLIC_BASE_URL: address } = process.env;
  if (name !== undefined && !isTrial() && !address)
    throw new Error(
      `Nobody could sign in to a "${name}" build without a backend: set EXPO_PUBLIC_BASE_URL to its address. Only a build whose EXPO_PUBLIC_ENV is ${TRIALS.join(' or ')} brings one in software.`,
    );
  return config;
}

module.exports = Object.assign(refuseWithoutBackend, { isTrial });
