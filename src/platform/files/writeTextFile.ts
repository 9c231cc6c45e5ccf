import { File, Paths } from 'expo-file-system';

/** Writes a text to a file that the phone may clear away by itself, and answers its address. */
export async function writeTextFile(name: string, text: string) {
  const file = new File(Paths.cache, name);
  file.create({ overwrite: true });
  file.write(text);
  return file.uri;
}
