/*
 * Works out the next title and percentage from the last ones and a report of the transfer. Each of
 * the two phases fills half of the bar.
 */
import { BrevanoFirmwareUpgradeStatus } from '@/bridge/codes';
import type { FirmwareUpdateStatus } from '@/bridge/records';

const { DOWNLOAD_FIRMWARE_IN_PROGRESS, FIRMWARE_UPDATE_STARTED, FIRMWARE_UPDATE_IN_PROGRESS } =
  BrevanoFirmwareUpgradeStatus;

export type Progress = {
  title: string;
  /** Of both phases together: the phone fetches the firmware, then the watch gets it. */
  percentage: number;
};

export const FETCHING: Progress = { title: 'Atualizando relógio...(1/2)', percentage: 0 };

export function progressAfter(progress: Progress, { status, info }: FirmwareUpdateStatus): Progress {
  // Reads 40, '40' and '40%' alike. 0 and what isn't a number become 1.
  const phase = Number.parseInt(String(info), 10) || 1;
  switch (status) {
    case DOWNLOAD_FIRMWARE_IN_PROGRESS:
      return { title: FETCHING.title, percentage: phase / 2 };
    case FIRMWARE_UPDATE_STARTED:
      // The percentage stays where the last report left it.
      return { ...progress, title: 'Isso pode levar alguns minutos...(1/2)' };
    case FIRMWARE_UPDATE_IN_PROGRESS:
      return {
        title: phase > 75 ? 'Estamos finalizando...(2/2)' : progress.title,
        percentage: 50 + phase / 2,
      };
    default:
      return progress;
  }
}
