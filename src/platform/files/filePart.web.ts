/*
 * Fetches the file's content into memory and appends it to the form as a named file.
 */
import type { FilePart } from './filePart';

export async function appendFile(form: FormData, field: string, { uri, name, type }: FilePart) {
  const content = await (await fetch(uri)).arrayBuffer();
  form.append(field, new File([content], name, { type }));
}
