/** The stores take each number once, and only a higher one than the last: here 1.2.3 becomes 1002003. */
module.exports = (config) => {
  const [major, minor = 0, patch = 0] = config.version.split('.').map(Number);
  const code = (major * 1000 + minor) * 1000 + patch;
  return {
    ...config,
    android: { ...config.android, versionCode: code },
    ios: { ...config.ios, buildNumber: String(code) },
  };
};
