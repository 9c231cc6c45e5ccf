import { download } from './download.web';

/** A browser has no photo library: the picture is downloaded. */
export async function savePicture(address: string) {
  download(address, `orvalen-${Date.now()}.jpg`);
}
