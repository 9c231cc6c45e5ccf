import { bytesAt } from '../files';
import type { UploadedFile } from './http';

/** A file in a form: in a browser its content, on a phone the address where it lies. */
type FormFile = File | { uri: string; name: string; type: string };

async function uploaded(file: FormFile): Promise<UploadedFile> {
  const bytes = 'uri' in file ? await bytesAt(file.uri) : new Uint8Array(await file.arrayBuffer());
  return { name: file.name, type: file.type, bytes };
}

export async function formFields(form: FormData) {
  const fields: Promise<[string, string | UploadedFile]>[] = [];
  form.forEach((value: string | FormFile, name) => {
    fields.push(
      Promise.resolve(typeof value === 'string' ? value : uploaded(value)).then((read) => [name, read]),
    );
  });
  return Object.fromEntries(await Promise.all(fields));
}
