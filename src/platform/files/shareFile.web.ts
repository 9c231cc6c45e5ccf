import { download } from './download.web';
import type { SharedFile } from './shareFile';

/** The browser's own sheet where it takes files, otherwise a download. */
export async function shareFile({ address, name, type }: SharedFile) {
  const content = await (await fetch(address)).blob();
  const file = new File([content], name, { type });
  if (navigator.canShare?.({ files: [file] }))
    return navigator.share({ files: [file] }).catch((failure) => {
      // Who turns back has nothing to be told.
      if (failure.name !== 'AbortError') throw failure;
    });
  const fileAddress = URL.createObjectURL(file);
  download(fileAddress, name);
  URL.revokeObjectURL(fileAddress);
}
