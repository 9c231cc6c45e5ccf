import { useRef } from 'react';
import { readAs } from '@/bridge/shape';
import {
  type Alarm,
  alarmShape,
  mapAppReminderToCoreReminder,
  mapCoreReminderToAppReminder,
} from '@/core/alarm';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { hasTrait } from '@/core/capabilities';
import { Storage } from '@/core/storage';
import { actionsOf, containerStore } from '@/core/store';
import { useEffectWithCounter } from '@/core/useEffectWithCounter';
import { markPairing } from '@/watch/markPairing';
import { usePairingContext } from '@/watch/pairing';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { ReminderService } from './ReminderService';
import { useWatchSetting } from './useWatchSetting';

const LOCAL_COPY = 'useReminderContext-reminder';

const NO_ALARMS: Alarm[] = [];

/** The document may hold them keyed by their positions. */
const alarmsIn = (settings?: UserSettings) =>
  settings?.reminders ? readAs([alarmShape], Object.values(settings.reminders)) : undefined;

/** The watch's alarms. */
function useReminderData() {
  const { getStoredUserSettings, setRemindersInUserSettings } = useUserSettingsContext(actionsOf);
  const pairingNumber = usePairingContext(({ data }) => data.pairingNumber);
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const setting = useWatchSetting<Alarm[]>({
    name: 'reminders',
    initial: NO_ALARMS,
    save: setRemindersInUserSettings,
    send: (alarms) => Smartwatch.setReminder(alarms.map(mapAppReminderToCoreReminder)),
    keep: (alarms) => Storage.persist(LOCAL_COPY, alarms),
  });
  const saves = useRef(0);

  function saveReminder(alarms?: Alarm[] | null, saveToSettings = true, sendToWatch = true) {
    if (alarms) saves.current += 1;
    return setting.set(alarms, saveToSettings, sendToWatch);
  }

  /** Takes the watch's alarms, unless it has missed the user's last change: then it gets that. */
  async function syncWatchData() {
    const savesBefore = saves.current;
    const [alarms, isOwed] = await Promise.all([
      ReminderService.getReminderDataFromWatch(),
      setting.isOwed(),
    ]);
    // After a save the answer tells of alarms that the watch no longer has.
    if (saves.current !== savesBefore) return;
    await setting.apply(isOwed ? setting.get() : alarms.map(mapCoreReminderToAppReminder), isOwed);
  }

  function resetReminder() {
    setting.reset();
    Storage.forget(LOCAL_COPY);
  }

  async function takeFromDocument() {
    const wasUnpaired = markPairing();
    const alarms = alarmsIn(await getStoredUserSettings());
    if (wasUnpaired() || !alarms) return;
    setting.restore(alarms);
    // A restart before the first sync would show none, and a new one would be saved in their place.
    Storage.persist(LOCAL_COPY, alarms);
  }

  // The last watch's alarms are not the next one's.
  useEffectWithCounter(
    (earlierRuns) => {
      if (earlierRuns === 0) return;
      resetReminder();
      if (model && !hasTrait(model, 'keepsAlarms')) takeFromDocument().catch(() => {});
    },
    [pairingNumber],
  );

  return {
    data: { reminder: setting.value },
    actions: {
      saveReminder,
      saveReminderFromUserSettings: (settings: UserSettings | undefined, sendToWatch: boolean) =>
        setting.apply(alarmsIn(settings), sendToWatch),
      syncWatchData,
      loadCache() {
        Storage.getJsonData(LOCAL_COPY, [alarmShape]).then(setting.restore, () => {});
      },
      resetReminder,
    },
  };
}

export const [ReminderStoreProvider, useReminderContext] = containerStore(useReminderData);

export { useReminderData as __useReminderData };
