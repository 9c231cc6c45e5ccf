import AsyncStorage from '@react-native-async-storage/async-storage';

type Picked = { uri: string; width: number; height: number };

/** What the user is asked for, as long as he hasn't answered. */
const ASKED = '@askedPicture';
/** After so many milliseconds he has other things in mind. */
const FORGOTTEN_AFTER = 10 * 60 * 1000;

/** A file with the picture's middle in exactly this size. */
async function cutOut(picture: Picked, width: number, height: number) {
  const { ImageManipulator, SaveFormat } = await import('expo-image-manipulator');
  // An iPhone lets him cut out a square whatever is asked for, a browser nothing at all.
  const scale = Math.min(picture.width / width, picture.height / height);
  const part = { width: width * scale, height: height * scale };
  const image = await ImageManipulator.manipulate(picture.uri)
    .crop({
      originX: (picture.width - part.width) / 2,
      originY: (picture.height - part.height) / 2,
      ...part,
    })
    .resize({ width, height })
    .renderAsync();
  return (await image.saveAsync({ format: SaveFormat.JPEG })).uri;
}

/**
 * Lets the user choose one of the phone's pictures, or take one. Answers a file with its middle in exactly this size,
 * or nothing when he turns back.
 */
export async function pickPicture(width: number, height: number, from: 'library' | 'camera' = 'library') {
  const { launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync } = await import(
    'expo-image-picker'
  );
  if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted) return undefined;
  const pick = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const asked = { width, height, at: Date.now() };
  await AsyncStorage.setItem(ASKED, JSON.stringify(asked)).catch(() => {});
  const { assets } = await pick({ allowsEditing: true, aspect: [width, height] });
  await AsyncStorage.removeItem(ASKED).catch(() => {});
  return assets?.[0] && cutOut(assets[0], width, height);
}

/**
 * Android may end the app while its user takes or chooses a picture, and hands it over after the next start. It is for
 * whoever asked for one of this size.
 */
export async function returnedPicture(width: number, height: number) {
  const asked = JSON.parse((await AsyncStorage.getItem(ASKED)) ?? '{}');
  if (asked.width !== width || asked.height !== height) return undefined;
  await AsyncStorage.removeItem(ASKED);
  const { getPendingResultAsync } = await import('expo-image-picker');
  const result = await getPendingResultAsync();
  const picture = result && 'assets' in result && result.assets?.[0];
  if (!picture || Date.now() - asked.at > FORGOTTEN_AFTER) return undefined;
  return cutOut(picture, width, height);
}
