import { useRef } from 'react';
import { toastCustomError, toastCustomSuccess } from 'ui-kit';
import { dayjs } from 'ui-kit/base';
import { Smartwatch } from '@/watch/Smartwatch';

/** Has the watch module pack its logs and offer them to other apps, one archive at a time. */
export function useShareWatchLogs() {
  const isSharing = useRef(false);
  return async () => {
    if (isSharing.current) return;
    isSharing.current = true;
    try {
      const outcome = await Smartwatch.shareLogs(`ZQ_${dayjs().format('DD-MM-YYYY_HH-mm-ss')}.zip`, true);
      if (outcome) toastCustomSuccess({ title: outcome });
    } catch (failure) {
      toastCustomError({ title: `Backup falhou: ${failure}` });
    }
    isSharing.current = false;
  };
}
