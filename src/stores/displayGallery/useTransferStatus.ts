import { useEffect, useEffectEvent, useRef } from 'react';
import { BrevanoWatchFaceTransferEventStatus as Status } from '@/bridge/codes';
import type { WatchFaceTransfer } from '@/bridge/records';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { useLatestState } from '@/core/store';
import { useTimers } from '@/core/timers';
import { useIsConnected } from '@/watch/useIsConnected';
import { useModuleTransfers } from '@/watch/useModuleTransfers';

/** Milliseconds for which an outcome stands. */
const SUCCESS_STANDS = 1500;
const ERROR_STANDS = 500;
/** How long a watch that was asked to take a face may say nothing. */
const PATIENCE = 2 * 60 * 1000;

interface Transfer {
  loadingStatus: Status | null;
  /** Of the present phase. */
  loadingPercent: number | null;
  /** Whether the last transfer has just ended, well or not. */
  loadingComplete: boolean;
}

const IDLE: Transfer = { loadingStatus: null, loadingPercent: null, loadingComplete: false };

const UNDER_WAY: (Status | null)[] = [
  Status.STATUS_UPLOAD_START,
  Status.STATUS_UPLOAD_DOWNLOADING_FILE,
  Status.STATUS_UPLOAD_SENDING,
];

/** The one transfer of a face that the app follows. */
export function useTransferStatus() {
  const [transfer, setTransfer, getTransfer] = useLatestState(IDLE);
  const timers = useTimers();
  /** Stands for the send that the app has begun and that hasn't ended. */
  const present = useRef<object>(undefined);
  const inModule = useModuleTransfers();
  /** Whether the module is at the present send, and not still at one that was given up. */
  const isModulesOwn = useRef(false);
  const isConnected = useIsConnected();

  const change = (values: Partial<Transfer>) => setTransfer((last) => ({ ...last, ...values }));
  const isUnderWay = () => UNDER_WAY.includes(getTransfer().loadingStatus);

  function forgetSend() {
    timers.cancel();
    present.current = undefined;
    isModulesOwn.current = false;
  }

  function fallBack() {
    forgetSend();
    change({ loadingStatus: null, loadingComplete: false });
  }

  /** Gives up when nothing more is heard. */
  function awaitReport() {
    timers.cancel();
    timers.afterAwake(PATIENCE, () => isUnderWay() && end(Status.STATUS_UPLOAD_GENERIC_ERROR));
  }

  function end(loadingStatus: Status) {
    forgetSend();
    change({ loadingStatus, loadingComplete: true });
    const isSuccess = loadingStatus === Status.STATUS_UPLOAD_SUCCESS;
    if (!isSuccess) console.log(Status[loadingStatus]);
    timers.after(isSuccess ? SUCCESS_STANDS : ERROR_STANDS, fallBack);
  }

  function follow({ status, progress = 0 }: WatchFaceTransfer) {
    switch (status) {
      case Status.STATUS_UPLOAD_START:
        change({ loadingStatus: status });
        return awaitReport();
      case Status.STATUS_UPLOAD_DOWNLOADING_FILE:
      case Status.STATUS_UPLOAD_SENDING:
        change({ loadingStatus: status, loadingPercent: Math.min(progress, 100) });
        return awaitReport();
      case Status.STATUS_UPLOAD_SUCCESS:
      case Status.STATUS_UPLOAD_GENERIC_ERROR:
      case Status.STATUS_UPLOAD_ERROR_NO_SPACE:
      case Status.STATUS_UPLOAD_ERROR_LOW_BATTERY:
        return end(status);
      default:
        change({ loadingStatus: null });
    }
  }

  useNativeEvent('face-info', (report) => {
    // Failures are negative.
    const isEnd = report.status === Status.STATUS_UPLOAD_SUCCESS || report.status < 0;
    const isAboutSend = inModule.hear(isEnd);
    if (!isAboutSend || isModulesOwn.current) follow(report);
  });

  const loseConnection = useEffectEvent(() => isUnderWay() && fallBack());
  useEffect(() => {
    if (!isConnected) loseConnection();
  }, [isConnected]);

  /** Answers what tells whether this send goes on: it may have failed meanwhile, or given way to another. */
  function begin() {
    forgetSend();
    const own = {};
    present.current = own;
    setTransfer({ ...IDLE, loadingStatus: Status.STATUS_UPLOAD_START, loadingPercent: 0 });
    return () => present.current === own;
  }

  return {
    data: {
      ...transfer,
      /** Also when the app has given it up, and the module goes on. */
      isSendingFace: inModule.isAny || UNDER_WAY.includes(transfer.loadingStatus),
    },
    begin,
    awaitReport,
    untilLastIsOver: inModule.untilOver,
    /** Right before the module is given the face. */
    handOver() {
      isModulesOwn.current = true;
      inModule.begin();
      awaitReport();
    },
    end,
    fallBack,
    forget() {
      fallBack();
      setTransfer(IDLE);
    },
  };
}
