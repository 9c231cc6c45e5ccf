const { withAndroidManifest } = require('expo/config-plugins');

const NAMES = ['android.permission.BLUETOOTH', 'android.permission.BLUETOOTH_ADMIN'];

/** Up to Android 11 these let an app look for watches, in place of BLUETOOTH_SCAN and BLUETOOTH_CONNECT. */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    const others = (manifest['uses-permission'] ?? []).filter(({ $ }) => !NAMES.includes($['android:name']));
    const old = NAMES.map((name) => ({ $: { 'android:name': name, 'android:maxSdkVersion': '30' } }));
    manifest['uses-permission'] = [...others, ...old];
    return android;
  });
