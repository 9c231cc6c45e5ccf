import { setStringAsync } from 'expo-clipboard';

/** Puts a text on the clipboard; fails when the phone doesn't let it. */
export async function copyText(text: string) {
  if (!(await setStringAsync(text))) throw new Error('The text was not copied.');
}
