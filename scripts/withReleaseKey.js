const { withAppBuildGradle } = require('expo/config-plugins');

const SIGNING = `
if (System.getenv('ANDROID_KEYSTORE')) {
    android {
        signingConfigs {
            release {
                storeFile file(System.getenv('ANDROID_KEYSTORE'))
                storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('ANDROID_KEY_ALIAS')
                keyPassword System.getenv('ANDROID_KEY_PASSWORD')
            }
        }
        buildTypes {
            release {
                signingConfig signingConfigs.release
            }
        }
    }
}
`;

/**
 * Signs releases with the key that the environment names while Gradle runs: no password is written anywhere. Without
 * one they keep the debug key, which phones take and the store doesn't.
 */
module.exports = (config) =>
  withAppBuildGradle(config, (android) => {
    const { modResults } = android;
    if (!modResults.contents.includes(SIGNING)) modResults.contents += SIGNING;
    return android;
  });
