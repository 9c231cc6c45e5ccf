const { default: withMaps } = require('react-native-maps/app.plugin');

/** Builds Google's maps into the app when the build has a key for them. */
module.exports = (config) => {
  const key = process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY;
  return withMaps(config, { androidGoogleMapsApiKey: key, iosGoogleMapsApiKey: key });
};
