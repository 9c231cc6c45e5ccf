import { File, Paths } from 'expo-file-system';

const fileOf = (name: string) => new File(Paths.document, `simulator-${name}.json`);

/** What was last kept under the name, if anything. */
export async function readKept<Value>(name: string): Promise<Value | undefined> {
  const file = fileOf(name);
  return file.exists ? JSON.parse(await file.text()) : undefined;
}

/** Keeps plain data outside the app's own storage: neither a restart nor a sign-out loses it. */
export async function keep(name: string, value: unknown): Promise<void> {
  const file = fileOf(name);
  if (!file.exists) file.create();
  file.write(JSON.stringify(value));
}
