import { useEffect, useEffectEvent, useState } from 'react';
import { BrevanoFirmwareUpgradeStatus } from '@/bridge/codes';
import type { FirmwareUpdateStatus } from '@/bridge/records';
import { useWatchInfoContext } from '@/container';
import { actionsOf } from '@/core/store';
import { useTimers } from '@/core/timers';
import { ErrorType } from './ErrorModal';
import { FETCHING, progressAfter } from './progressAfter';

const {
  DOWNLOAD_FIRMWARE_STARTED,
  DOWNLOAD_FIRMWARE_ERROR,
  FIRMWARE_UPDATE_ERROR,
  FIRMWARE_UPDATE_SUCCESSFULLY,
} = BrevanoFirmwareUpgradeStatus;

const ENDS = [DOWNLOAD_FIRMWARE_ERROR, FIRMWARE_UPDATE_ERROR, FIRMWARE_UPDATE_SUCCESSFULLY];

/** A transfer of which nothing is heard for so many milliseconds has failed. */
const LONGEST_SILENCE = 5 * 60 * 1000;

type Course = { onStart: () => void; onFailure: (type: ErrorType) => void; onSuccess: () => void };

/** Follows what the watch module tells of a transfer, and answers how far it is. */
export function useTransferReports(isAwaited: boolean, { onStart, onFailure, onSuccess }: Course) {
  const report = useWatchInfoContext(({ data }) => data.updateStatus);
  const { endUpdate } = useWatchInfoContext(actionsOf);
  const [progress, setProgress] = useState(FETCHING);
  const silence = useTimers();

  const follow = useEffectEvent((next: FirmwareUpdateStatus) => {
    setProgress((last) => progressAfter(last, next));
    if (next.status === DOWNLOAD_FIRMWARE_STARTED) onStart();
    if (!ENDS.includes(next.status)) return;
    // Or whoever goes on with an update that was cut off would be told of this end again.
    endUpdate();
    if (next.status === FIRMWARE_UPDATE_SUCCESSFULLY) onSuccess();
    else
      onFailure(next.status === FIRMWARE_UPDATE_ERROR ? ErrorType.BluetoothInProgress : ErrorType.Download);
  });

  useEffect(() => {
    if (report) follow(report);
  }, [report]);

  const giveUp = useEffectEvent(() => {
    const isFetching = report && report.status < FIRMWARE_UPDATE_ERROR;
    endUpdate();
    onFailure(isFetching ? ErrorType.Download : ErrorType.BluetoothInProgress);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: every report begins the wait anew
  useEffect(() => {
    if (!isAwaited) return;
    silence.afterAwake(LONGEST_SILENCE, () => giveUp());
    return silence.cancel;
  }, [isAwaited, report]);

  return progress;
}
