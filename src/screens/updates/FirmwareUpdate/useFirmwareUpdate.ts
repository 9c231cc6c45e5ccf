import { useEffect, useEffectEvent, useState } from 'react';
import { toastCustomSuccess } from 'ui-kit';
import { useRequest } from '@/components';
import { GENERAL_MESSAGES } from '@/components/messages';
import { useHoldSyncs } from '@/components/updates/useHoldSyncs';
import {
  useDisplayGalleryContext,
  useGpsUpdateContext,
  usePairingContext,
  useWatchInfoContext,
} from '@/container';
import { sleep } from '@/core/async';
import { PAIRSTATE } from '@/core/constants/watchState';
import { actionsOf } from '@/core/store';
import { useTimers } from '@/core/timers';
import type { DeviceStackParams } from '@/navigation/params';
import { ErrorType, type Failure } from './ErrorModal';
import { useObstacle } from './useObstacle';
import { useOfferedFirmware } from './useOfferedFirmware';
import { useTransferReports } from './useTransferReports';

/** Until a dialog has slid away and the next one may come, in milliseconds. */
const HANDOVER = 500;

type Dialog = 'precautions' | 'progress' | Failure;

/** An update from the first check to its end. One dialog is open at a time. */
export function useFirmwareUpdate(params: DeviceStackParams['FirmwareUpdate']) {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const [openedFor] = useState(model);
  const { hasFirmwareUpdate = false, updateStarted = false, firmware: given } = params;
  // What the screen was opened with says nothing about a watch that has taken the other's place.
  const isForModel = model === openedFor;
  const isUnderWay = useWatchInfoContext(({ data }) => updateStarted && data.updateStatus !== null);
  const isOffered = useWatchInfoContext(({ data }) => data.hasNewFirmwareVersion);
  const { endUpdate } = useWatchInfoContext(actionsOf);
  const { untilGpsIsSent } = useGpsUpdateContext(actionsOf);
  const { untilFaceIsSent } = useDisplayGalleryContext(actionsOf);
  const waitsForFirmware = usePairingContext(({ data }) => data.pairState === PAIRSTATE.DFU);
  const { firmware, findFiles, send } = useOfferedFirmware(isForModel ? given : undefined);
  const findObstacle = useObstacle();
  const timers = useTimers();

  const [isDone, setIsDone] = useState(false);
  const [dialog, setDialog] = useState<Dialog | undefined>(isUnderWay ? 'progress' : undefined);
  const [isStarted, setIsStarted] = useState(false);
  const isRunning = isStarted || dialog === 'progress';
  const [hasStartedAgain, setHasStartedAgain] = useState(false);

  const check = useRequest(
    async () => {
      const obstacle = await findObstacle();
      if (obstacle !== undefined) return obstacle;
      return (await findFiles()) ? undefined : ErrorType.Download;
    },
    {
      onAnswer(obstacle) {
        if (obstacle !== undefined) show({ type: obstacle, mayTryAgain: false });
        else if (waitsForFirmware) onConfirmUpdate();
        else show('precautions');
      },
    },
  );

  const progress = useTransferReports(dialog === 'progress', {
    onStart: () => show('progress'),
    // A watch that waits for its firmware is sent it at once: the user must get out when that fails again and again.
    onFailure: (type) => showNext({ type, mayTryAgain: !hasStartedAgain }),
    onSuccess() {
      closeDialog();
      setIsDone(true);
      toastCustomSuccess({ title: GENERAL_MESSAGES.updateFinished, visibilityTime: 3000 });
    },
  });

  /** In place of the dialog that is open, and of any that was to come. */
  function show(next?: Dialog) {
    timers.cancel();
    setDialog(next);
  }

  /** Once the dialog that is open has slid away. */
  function showNext(next: Dialog) {
    show();
    timers.after(HANDOVER, () => setDialog(next));
  }

  function closeDialog() {
    show();
    setIsStarted(false);
    setHasStartedAgain(false);
  }

  function onWantToUpdate() {
    show();
    check.send();
  }

  function onConfirmUpdate() {
    showNext('progress');
    setIsStarted(true);
  }

  function tryAgain() {
    closeDialog();
    setHasStartedAgain(waitsForFirmware);
    timers.after(HANDOVER, check.send);
  }

  const start = useEffectEvent(() => {
    endUpdate();
    send();
  });

  useEffect(() => {
    if (!isStarted) return;
    let isOver = false;
    // The watch gets GPS data for a while after each sync.
    const canBegin = Promise.all([sleep(2 * HANDOVER), untilGpsIsSent(), untilFaceIsSent()]);
    void canBegin.then(() => isOver || start());
    return () => {
      isOver = true;
    };
  }, [isStarted, untilGpsIsSent, untilFaceIsSent]);

  useHoldSyncs(isRunning);

  return {
    firmware,
    /** A watch that waits for its firmware needs it, whatever the backend says. */
    isAvailable: !isDone && ((isForModel && hasFirmwareUpdate) || isOffered || waitsForFirmware),
    isDone,
    isChecking: check.isBusy,
    isRunning,
    dialog,
    progress,
    onWantToUpdate,
    onConfirmUpdate,
    closeDialog,
    tryAgain,
  };
}
