// Runs Expo's command line with telemetry and version look-ups off, on every platform.
process.env.EXPO_NO_TELEMETRY ??= '1';
process.env.EXPO_OFFLINE ??= '1';
process.env.BROWSER ??= 'none';
require('expo/bin/cli');
