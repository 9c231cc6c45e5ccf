/*
 * Has Expo work out the native settings once, as the module loads, and checks the Info.plist,
 * entitlements, manifest, Gradle properties and colours that it reports, so no native project has
 * to exist. The tests share that parsed result and only read it, so their order doesn't matter.
 * Two of them go further: one calls the version plugin directly, the other renders the splash and
 * compares its background with the native colours.
 */
import { execFileSync } from 'node:child_process';
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { ANDROID_NAMES } from '@/platform/permissions/phonePermissions';
import { Splash } from '@/screens/account/Splash/Splash';
import withVersionCode from './withVersionCode';

type Node = { $: Record<string, string> };

/** What `prebuild` writes into the native projects, worked out without writing it. */
const { ios, android } = JSON.parse(
  execFileSync(process.execPath, ['scripts/expo.js', 'config', '--type', 'introspect', '--json'], {
    encoding: 'utf8',
  }),
)._internal.modResults;
/**
 * The first `manifest` is the file, the second its root element. Elements come as arrays with
 * their XML attributes under `$`, hence `application[0].$` below.
 */
const { 'uses-permission': permissions, application } = android.manifest.manifest;

it('tells the iPhone why it asks: without a text or an entitlement the question ends the app', () => {
  const questions = [
    'NSBluetoothAlwaysUsageDescription',
    'NSCameraUsageDescription',
    'NSContactsUsageDescription',
    'NSHealthShareUsageDescription',
    'NSHealthUpdateUsageDescription',
    'NSLocationAlwaysAndWhenInUseUsageDescription',
    'NSLocationWhenInUseUsageDescription',
    'NSMotionUsageDescription',
    'NSPhotoLibraryAddUsageDescription',
    'NSPhotoLibraryUsageDescription',
  ];
  // Keeps the keys whose text is missing or empty, so a failure names them.
  expect(questions.filter((question) => !ios.infoPlist[question])).toEqual([]);
  expect(ios.entitlements).toMatchObject({ 'com.apple.developer.healthkit': true });
});

it("lets the iPhone go on with the screen off, and show its own menus in the app's language", () => {
  expect(ios.infoPlist).toMatchObject({
    UIBackgroundModes: expect.arrayContaining(['audio', 'bluetooth-central', 'location']),
    CFBundleDevelopmentRegion: 'pt-BR',
    CFBundleLocalizations: ['pt-BR'],
  });
});

it('names whatever the app asks an Android for: that refuses the rest without asking its user', () => {
  const names = permissions.map(({ $ }: Node) => $['android:name']);
  // Further permissions may stand in the manifest: only a name of ours that it lacks fails.
  expect(names).toEqual(expect.arrayContaining(Object.values(ANDROID_NAMES)));
});

it('lets every Android look for watches', () => {
  // A permission without a limit becomes 'none', which sets it apart from one that isn't asked for
  // at all.
  const lastLevel = Object.fromEntries(
    permissions.map(({ $ }: Node) => [$['android:name'], $['android:maxSdkVersion'] ?? 'none']),
  );
  expect(lastLevel).toMatchObject({
    'android.permission.BLUETOOTH': '30',
    'android.permission.BLUETOOTH_ADMIN': '30',
    'android.permission.BLUETOOTH_CONNECT': 'none',
    'android.permission.BLUETOOTH_SCAN': 'none',
    'android.permission.ACCESS_FINE_LOCATION': 'none',
  });
});

it("names no work in the background that the app doesn't do: Android's store wants each kind shown in a film", () => {
  const names = permissions.map(({ $ }: Node) => $['android:name']);
  // Looks for a part of the name, since each kind of service has a permission of its own, such as
  // FOREGROUND_SERVICE_LOCATION.
  expect(names.filter((name: string) => name.includes('FOREGROUND_SERVICE'))).toEqual([]);
});

it("takes nobody's tokens and health records to another Android", () => {
  expect(application[0].$).toMatchObject({
    'android:allowBackup': 'false',
    'android:dataExtractionRules': '@xml/data_extraction_rules',
  });
});

it('leaves room for long routes in the storage of Android, which takes 6 MB by itself', () => {
  expect(android.gradleProperties).toContainEqual(
    expect.objectContaining({ key: 'AsyncStorage_db_size_in_MB', value: '50' }),
  );
});

it('gives each version a higher number than the last: the stores take no other', () => {
  const versions = ['1.0', '1.0.1', '1.0.10', '1.2.0', '1.10.0', '2.0.0'];
  const codes = versions.map((version) => withVersionCode({ version }).android.versionCode);
  // The set drops repeated codes and the sort puts them in order, so both a duplicate and a step
  // back fail. 1.0.10 gives 1000010, 1.2.0 gives 1002000 and 1.10.0 gives 1010000.
  expect(codes).toEqual([...new Set(codes)].sort((one, other) => one - other));
});

it("opens in the splash's colour, whatever the theme", () => {
  const colorsOf = ({ resources }: { resources: { color?: (Node & { _: string })[] } }) =>
    Object.fromEntries((resources.color ?? []).map(({ $, _ }) => [$.name, _]));
  const day = colorsOf(android.colors);
  // Android falls back to the day's colour where the night names none, which the spread imitates.
  const colors = [day, { ...day, ...colorsOf(android.colorsNight) }].flatMap((theme) => [
    theme.splashscreen_background,
    theme.activityBackground,
  ]);
  render(<Splash />);
  const { backgroundColor } = StyleSheet.flatten(screen.getByRole('img').props.style);
  // The four native colours must shrink to the one of the splash. A missing colour would stay in
  // the set as undefined and fail.
  expect(new Set(colors)).toEqual(new Set([backgroundColor]));
});
