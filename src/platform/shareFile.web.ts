import { download } from './download.web';
import type { SharedFile } from './shareFile';

/** The browser's own sheet where it takes files, otherwise a download. */
export async function shareFile({ address, name, type }: SharedFile) {
  const content = await (await fetch(address)).blob();
  const file = new File([content], name, { type });
  if (navigator.canShare?.({ files: [file] })) return navigator.share({ files: [file] });
  const fileAddress = URL.createObjectURL(file);
  download(fileAddress, name);
  URL.revokeObjectURL(fileAddress);
}
