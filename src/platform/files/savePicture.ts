/** Puts the picture into the phone's photo library. It fails without the permission for that. */
export async function savePicture(address: string) {
  const { saveToLibraryAsync } = await import('expo-media-library/legacy');
  await saveToLibraryAsync(address);
}
