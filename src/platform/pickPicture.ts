/**
 * Lets the user choose one of the phone's pictures, or take one. Answers a file with its middle in exactly this size,
 * or nothing when he turns back.
 */
export async function pickPicture(width: number, height: number, from: 'library' | 'camera' = 'library') {
  const [{ launchCameraAsync, launchImageLibraryAsync, requestCameraPermissionsAsync }, manipulator] =
    await Promise.all([import('expo-image-picker'), import('expo-image-manipulator')]);
  const { ImageManipulator, SaveFormat } = manipulator;
  if (from === 'camera' && !(await requestCameraPermissionsAsync()).granted) return undefined;
  const pick = from === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await pick({ allowsEditing: true, aspect: [width, height] });
  const picture = assets?.[0];
  if (!picture) return undefined;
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
