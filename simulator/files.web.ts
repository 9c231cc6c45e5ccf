/** The content of a file that the app names by its address. */
export const bytesAt = async (address: string) => new Uint8Array(await (await fetch(address)).arrayBuffer());

/** Answers an address at which an image can show the picture: in a browser it holds the picture itself. */
export function pictureAddress(_name: string, bytes: Uint8Array, type: string) {
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    // The app tells one version of a picture from the next by a text after the address: there it does no harm.
    reader.onload = () => resolve(`${reader.result}#`);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(new Blob([new Uint8Array(bytes)], { type }));
  });
}

/** A browser has no paths: in their place stands an address from which the content can be fetched. */
export const pathOfWritten = (_name: string, bytes: Uint8Array) =>
  URL.createObjectURL(new Blob([new Uint8Array(bytes)]));

/** A browser downloads it. */
export async function offerWritten(address: string, name: string) {
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
}
