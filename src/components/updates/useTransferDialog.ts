import { useEffect, useEffectEvent, useState } from 'react';
import { BrevanoWatchFaceTransferEventStatus as Status } from '@/bridge/codes';
import { useDisplayGalleryContext } from '@/container';
import { ErrorModalType } from '@/core/constants/watchFaces';
import { useBluetoothStatus } from '@/platform/permissions/useBluetoothStatus';
import { useIsConnected } from '@/watch/useIsConnected';
import { GENERAL_MESSAGES } from '../messages';
import { useFaceNotice } from './useFaceNotice';

/** What the host shows after a failure, and how many milliseconds after the dialog has closed. */
type Failure = [ErrorModalType, number];

const FAILED: Failure = [ErrorModalType.FAILED_DISPLAY_UPDATE, 500];
const FAILURES: Partial<Record<Status, Failure>> = {
  [Status.STATUS_UPLOAD_GENERIC_ERROR]: FAILED,
  [Status.STATUS_UPLOAD_ERROR_LOW_BATTERY]: FAILED,
  [Status.STATUS_UPLOAD_ERROR_NO_SPACE]: [ErrorModalType.NO_SPACE, 1000],
};

type TransferDialogOptions = {
  isVisible: boolean;
  /** Hears whether the face has reached the watch. */
  closeCallback: (isSent: boolean) => void;
  setErrorModalType: (type: ErrorModalType) => void;
  onSuccess?: () => void;
  /** Hears of a failure that the watch itself has told. */
  onFailure?: () => void;
};

/**
 * Follows the transfer of a face for the dialog that has begun it: it can't be closed meanwhile, and closes by itself
 * when the face is on the watch, when it can't get there, or when the watch is lost.
 */
export function useTransferDialog(options: TransferDialogOptions) {
  const { isVisible, closeCallback, setErrorModalType, onSuccess, onFailure } = options;
  const status = useDisplayGalleryContext(({ data }) => data.loadingStatus);
  const isConnected = useIsConnected();
  const isBluetoothOff = useBluetoothStatus() === 'off';
  const isWatchLost = !isConnected || isBluetoothOff;
  const [isSending, setSending] = useState(false);
  const tellSuccess = useFaceNotice();

  /** Tells that the transfer failed, be it with a status of the watch's or without. */
  function fail([type, delay]: Failure = FAILED) {
    setSending(false);
    closeCallback(false);
    setTimeout(() => setErrorModalType(type), delay);
  }

  // A face that has arrived stays on the watch.
  const isUnderWay = isSending && status !== Status.STATUS_UPLOAD_SUCCESS;
  const loseWatch = useEffectEvent(() => isVisible && isUnderWay && fail());
  // Before the status, which is none as soon as the connection is lost.
  useEffect(() => {
    if (isWatchLost) loseWatch();
  }, [isWatchLost]);

  const react = useEffectEvent(() => {
    if (!isVisible) return;
    switch (status) {
      case Status.STATUS_UPLOAD_START:
        return setSending(true);
      case Status.STATUS_UPLOAD_DOWNLOADING_FILE:
      case Status.STATUS_UPLOAD_SENDING:
        return;
      case Status.STATUS_UPLOAD_SUCCESS:
        onSuccess?.();
        setTimeout(() => closeCallback(true), 1000);
        setTimeout(() => tellSuccess(GENERAL_MESSAGES.sentSuccessfully), 1500);
        return;
    }
    setSending(false);
    const failure = status && FAILURES[status];
    if (!failure) return;
    onFailure?.();
    fail(failure);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: every new status is an occasion
  useEffect(() => react(), [status]);

  useEffect(() => {
    if (!isVisible) setSending(false);
  }, [isVisible]);

  return {
    isSending,
    fail,
    /** For everything with which the user closes a dialog. */
    closeByUser: () => !isSending && closeCallback(false),
  };
}
