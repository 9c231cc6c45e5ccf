/** A browser has no photo library: the picture is downloaded. */
export async function savePicture(address: string) {
  const link = document.createElement('a');
  link.href = address;
  link.download = `orvalen-${Date.now()}.jpg`;
  link.click();
}
