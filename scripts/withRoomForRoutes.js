const { withGradleProperties } = require('expo/config-plugins');

const KEY = 'AsyncStorage_db_size_in_MB';

/**
 * Android's storage takes 6 MB by itself: some three long rides that wait for their watch would fill it, and nothing
 * else could be stored.
 */
module.exports = (config) =>
  withGradleProperties(config, (android) => {
    const others = android.modResults.filter((property) => property.key !== KEY);
    android.modResults = [...others, { type: 'property', key: KEY, value: '50' }];
    return android;
  });
