import { readAs } from '@/bridge/shape';
import { type Alarm, alarmShape } from '@/core/alarm';
import { startAll } from '@/core/async';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { hasTrait } from '@/core/capabilities';
import { actionsOf, containerStore } from '@/core/store';
import { useEffectWithCounter } from '@/core/useEffectWithCounter';
import { usePairingContext } from '@/watch/pairing';
import { useUserSettingsContext } from '../userSettings';
import { sendAlarms, useAlarmsOnWatch } from './useAlarmsOnWatch';
import { useWatchSetting } from './useWatchSetting';

const NO_ALARMS: Alarm[] = [];

/** The document may hold them keyed by their positions. */
const alarmsIn = ({ reminders }: UserSettings) =>
  reminders ? readAs([alarmShape], Object.values(reminders)) : undefined;

/** The watch's alarms: some models keep them themselves, for the others they are in the settings document. */
function useReminderData() {
  const pairingNumber = usePairingContext(({ data }) => data.pairingNumber);
  const isKeptByWatch = usePairingContext(({ data }) => hasTrait(data.lastPairedDeviceModel, 'keepsAlarms'));
  const isDocumentKnown = useUserSettingsContext(({ data }) => data.userSettings !== undefined);
  const { setRemindersInUserSettings, renewUserSettings } = useUserSettingsContext(actionsOf);
  const onWatch = useAlarmsOnWatch();
  const setting = useWatchSetting<Alarm[]>({
    name: 'reminders',
    initial: NO_ALARMS,
    read: alarmsIn,
    save: setRemindersInUserSettings,
    send: sendAlarms,
  });

  // The last watch's alarms are not the next one's.
  useEffectWithCounter(
    (earlierRuns) => {
      if (earlierRuns > 0) onWatch.reset();
    },
    [pairingNumber],
  );

  return {
    data: {
      reminder: isKeptByWatch ? (onWatch.alarms ?? NO_ALARMS) : setting.value,
      /** Whether whoever keeps them has told them. */
      areAlarmsKnown: isKeptByWatch ? onWatch.alarms !== null : isDocumentKnown,
    },
    actions: {
      /** `seen` are those that the user has changed, if the list may have become another since. */
      async saveReminder(alarms?: Alarm[] | null, saveToSettings = true, sendToWatch = true, seen?: Alarm[]) {
        if (isKeptByWatch && alarms) await onWatch.change(alarms, seen ?? onWatch.alarms ?? NO_ALARMS);
        else await setting.set(alarms, saveToSettings, sendToWatch, seen);
      },
      saveReminderFromUserSettings: setting.apply,
      syncWatchData: onWatch.meetWatch,
      /** Asks whoever keeps them. */
      learnAlarms: async () => void (await (isKeptByWatch ? onWatch.meetWatch() : renewUserSettings())),
      loadCache: () => startAll([onWatch.load]),
      restore: setting.restore,
      resetReminder() {
        setting.reset();
        onWatch.reset();
      },
    },
  };
}

export const [ReminderStoreProvider, useReminderContext] = containerStore(useReminderData);

export { useReminderData as __useReminderData };
