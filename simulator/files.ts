import { File, Paths } from 'expo-file-system';

/** Without what follows a "?", by which the app tells one version of a picture from the next. */
const fileAt = (address: string) => new File(address.replace(/\?.*$/, ''));

/** The content of a file that the app names by its address. */
export const bytesAt = (address: string) => fileAt(address).bytes();

/** Keeps a picture, and answers an address at which an image can show it. */
export async function pictureAddress(name: string, bytes: Uint8Array, _type: string) {
  const file = new File(Paths.document, `simulator-${name}`);
  if (!file.exists) file.create();
  file.write(bytes);
  return file.uri;
}

/** Writes a file for the app to send and delete, and answers its path as a native module does: without "file://". */
export function pathOfWritten(name: string, bytes: Uint8Array) {
  const file = new File(Paths.cache, name);
  if (!file.exists) file.create();
  file.write(bytes);
  return file.uri.replace('file://', '');
}

/** Offers it to the phone's other apps. */
export async function offerWritten(path: string, _name: string) {
  const { shareAsync } = await import('expo-sharing');
  await shareAsync(`file://${path}`);
}
