import { system } from 'ui-kit/base';
import { appVersion } from '@/platform/appVersion';
import { RESPONSE_STATUS } from '../constants/api';
import { address } from './address';
import { apiV4 } from './client';

export interface FirmwareFile {
  file_url: string;
  md5: string;
  size: number;
}

export interface FirmwareInfo {
  version: string;
  size_bytes: number;
  /** `size_bytes` as a text for the user. */
  size: string;
  description: string;
  /** Of an update that comes as one file. */
  zipfile?: string;
  md5?: string;
  /** Of an update that comes as several, in their order. */
  file_items?: FirmwareFile[];
}

/** The one watch whose update comes as several files. */
const SEQUENTIAL_SLUG = 'kovavesk';

function sizeText(bytes: number) {
  const kilobytes = bytes / 1024;
  const megabytes = kilobytes / 1024;
  return megabytes > 1 ? `${megabytes.toFixed(2)} MB` : `${kilobytes.toFixed(2)} KB`;
}

const checkAddress = (firmwareVersion: string, smartWatchSlug: string) =>
  smartWatchSlug === SEQUENTIAL_SLUG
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
    const answer = await apiV4
      .get<Omit<FirmwareInfo, 'size'>>(checkAddress(firmwareVersion, slug), { timeout: 4000 })
      .catch(() => undefined);
    if (answer?.status === RESPONSE_STATUS.SUCCESS)
      return { ...answer.data, size: sizeText(answer.data.size_bytes) };
    throw answer?.status === RESPONSE_STATUS.UPDATED
      ? NO_NEW_FIRMWARE
      : 'Não foi possível verificar a versão do firmware';
  },
};
