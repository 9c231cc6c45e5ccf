import { system } from 'ui-kit/base';
import { figure, optional, readAs, required, type Shaped, text, whole } from '@/bridge/shape';
import { appVersion } from '@/platform/appVersion';
import { modelsWith } from '../capabilities';
import { RESPONSE_STATUS } from '../constants/api';
import { SMART_WATCH_SLUG } from '../constants/deviceModels';
import { address } from './address';
import { apiV4 } from './client';

const firmwareAnswer = {
  version: required(text),
  size_bytes: figure,
  description: text,
  /** Of an update that comes as one file. */
  zipfile: optional(text),
  md5: optional(text),
  /** Of an update that comes as several, in their order. */
  file_items: optional(whole({ file_url: required(text), md5: required(text), size: figure })),
} as const;

/** `size` is `size_bytes` as a text for the user. */
export type FirmwareInfo = Shaped<typeof firmwareAnswer> & { size: string };

export type FirmwareFile = NonNullable<FirmwareInfo['file_items']>[number];

function sizeText(bytes: number) {
  const kilobytes = bytes / 1024;
  const megabytes = kilobytes / 1024;
  return megabytes > 1 ? `${megabytes.toFixed(2)} MB` : `${kilobytes.toFixed(2)} KB`;
}

const comesInFiles = (slug: string) =>
  modelsWith('takesFirmwareFiles').some((model) => SMART_WATCH_SLUG[model] === slug);

const checkAddress = (firmwareVersion: string, smartWatchSlug: string) =>
  comesInFiles(smartWatchSlug)
    ? address('/firmware_sequential/check_update_firmware', {
        firmwareVersion,
        smartWatchSlug,
        [system.isIos ? 'iosVersion' : 'androidVersion']: appVersion,
      })
    : address('/firmwares/check_update_firmware', { firmwareVersion, smartWatchSlug });

/** What the check fails with when the watch has the newest one. */
export const NO_NEW_FIRMWARE = 'Não possui um novo firmware';

export const Firmware = {
  async getLatestFirmwareInfoFromService(firmwareVersion: string, slug: string): Promise<FirmwareInfo> {
    try {
      const { status, data } = await apiV4.get(checkAddress(firmwareVersion, slug), { timeout: 4000 });
      if (status === RESPONSE_STATUS.UPDATED) throw NO_NEW_FIRMWARE;
      const offered = readAs(firmwareAnswer, data);
      if (offered.zipfile && !offered.md5) throw new TypeError('a file without its checksum');
      return { ...offered, size: sizeText(offered.size_bytes) };
    } catch (reason) {
      throw reason === NO_NEW_FIRMWARE ? reason : 'Não foi possível verificar a versão do firmware';
    }
  },
};
