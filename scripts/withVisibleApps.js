const { withAndroidManifest } = require('expo/config-plugins');

const named = (name) => [{ $: { 'android:name': name } }];

/** Since Android 11 an app sees only the apps that its manifest asks for: here, those that a user can open. */
module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    const opened = {
      action: named('android.intent.action.MAIN'),
      category: named('android.intent.category.LAUNCHER'),
    };
    const query = { intent: [opened] };
    const others = (manifest.queries ?? []).filter(
      (other) => JSON.stringify(other) !== JSON.stringify(query),
    );
    manifest.queries = [...others, query];
    return android;
  });
