import { useWatchInfoContext } from '@/container';
import type { FirmwareInfo } from '@/core/backend/Firmware';
import { actionsOf } from '@/core/store';
import { useTrait } from '@/watch/useTrait';

/** The firmware that the store knows; the one that the screen was opened with, where that lacks the files. */
export function useOfferedFirmware(given: Partial<FirmwareInfo> = {}) {
  const known = useWatchInfoContext(({ data }) => data.firmware);
  const { checkForNewFirmware, startFirmwareUpdate, updateFirmwareSequential } =
    useWatchInfoContext(actionsOf);
  const comesInFiles = useTrait('takesFirmwareFiles');

  const hasFiles = ({ file_items, zipfile }: Partial<FirmwareInfo>) =>
    Boolean(comesInFiles ? file_items?.length : zipfile);
  const firmware = hasFiles(known) ? known : given;

  return {
    firmware,
    /** After a restart nobody may have told yet where the files are. */
    async findFiles() {
      if (hasFiles(firmware)) return true;
      const found = await checkForNewFirmware().catch(() => null);
      return found !== null && hasFiles(found);
    },
    send() {
      const { file_items = [], zipfile = '', md5 = '' } = firmware;
      if (comesInFiles) updateFirmwareSequential(file_items);
      else startFirmwareUpdate(zipfile, md5);
    },
  };
}
