export interface FilePart {
  uri: string;
  name: string;
  type: string;
}

/** Puts a file of the phone into a form that is to be sent. */
export async function appendFile(form: FormData, field: string, file: FilePart) {
  // A phone's form takes the file's address and reads it while sending; the types know only the browser's form.
  form.append(field, file as unknown as Blob);
}
