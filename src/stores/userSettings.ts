import { useRef, useState } from 'react';
import { anyRecord } from '@/bridge/shape';
import { newQueue } from '@/core/async';
import type { Answer } from '@/core/backend/answers';
import { decoded, type UserSettings, WatchSettings, type WireSettings } from '@/core/backend/WatchSettings';
import type { Sedentarism } from '@/core/constants/sedentarism';
import type { ShortcutTile } from '@/core/constants/shortcutTiles';
import { Storage } from '@/core/storage';
import { standAloneStore, useLatestState } from '@/core/store';
import { type AccountRecord, forgetOwed, getOwed, owe, payOwed, writeChanges } from './owedChanges';
import { withChanges } from './withChanges';

const LOCAL_COPY = 'watchsettings';
const OWED = 'watchsettings-owedToAccount';

const NOTHING: UserSettings = {};

type Change = (document: UserSettings) => UserSettings;

/** One user's document: what is done to it runs one after the other, and ends when he signs out. */
interface Holder {
  document?: UserSettings;
  /** What the backend answered when the document was last read from it. */
  received?: WireSettings;
  queue: ReturnType<typeof newQueue>;
  over?: boolean;
}

const newHolder = (): Holder => ({ queue: newQueue() });

const titleOf = (answer?: Answer<{ title?: string }>) => answer?.data?.title;

const storedDocument = (): Promise<UserSettings | null> =>
  Storage.getJsonData(LOCAL_COPY, anyRecord).catch(() => null);

export function useUserSettingsData() {
  const holder = useRef(newHolder());
  const [speedometer, setSpeedometer] = useLatestState<string[]>([]);
  const [timesSetElsewhere, setTimesSetElsewhere] = useState(0);

  /** Runs when everything asked for before has ended. */
  function inTurn<Result>(operation: (own: Holder) => Promise<Result>): Promise<Result> {
    const own = holder.current;
    return own.queue(async () => {
      if (own.over) throw undefined;
      return operation(own);
    });
  }

  async function read(own: Holder) {
    return own.document ?? hold(own, (await storedDocument()) ?? (await fromBackend(own)));
  }

  async function hold(own: Holder, received: UserSettings) {
    const document = await withOwed(received);
    // Whoever asked would take them for the next user's.
    if (own.over) throw undefined;
    own.document = document;
    return document;
  }

  async function readStored(own: Holder) {
    const document = own.document ?? (await storedDocument());
    return own.over || !document ? undefined : withOwed(document);
  }

  /** What the account has yet to get holds on this phone already. */
  const withOwed = async (document: UserSettings) =>
    withChanges(document, (await getOwed<UserSettings>(OWED)) ?? {});

  async function fromBackend(own: Holder) {
    own.received = await WatchSettings.getWireSettings();
    console.log('WatchSettings recuperado da API');
    const document = decoded(own.received);
    keep(own, document);
    return document;
  }

  function keep(own: Holder, document: UserSettings) {
    if (!own.over) Storage.persist(LOCAL_COPY, document);
  }

  /** Notes when the user's other phone has changed something: this one's watch has yet to get that. */
  async function fromAccount(own: Holder) {
    const known = await readStored(own);
    const document = await fromBackend(own);
    const isNew = (key: string) => JSON.stringify(document[key]) !== JSON.stringify(known?.[key]);
    if (known && Object.keys(document).some(isNew)) setTimesSetElsewhere((times) => times + 1);
    return document;
  }

  /** As the account holds it now. The phone's copy becomes that too, or the next sync would bring the old one back. */
  const renew = async (own: Holder) =>
    (await readStored(own))
      ? hold(own, await fromAccount(own))
      : withOwed(await WatchSettings.getWatchSettings());

  /** A save sends the whole document: read at that moment, or it would undo what another phone has changed since. */
  const onAccount = (
    own: Holder,
    changed: Change = (document) => document,
  ): AccountRecord<UserSettings, void> => ({
    owedKey: OWED,
    read: () => fromAccount(own),
    async write(settings, owed) {
      const document = changed(withChanges(settings, owed));
      await WatchSettings.updateWatchSettings(document, own.received);
      // Only now: a refused change in the local copy would come back with the next sync.
      own.document = document;
      keep(own, document);
    },
  });

  /** For what is to reach the account in any case: `payOwedUserSettings` tries until it has. */
  async function oweSettings(own: Holder, changes: UserSettings) {
    await owe(OWED, changes);
    if (own.document) own.document = withChanges(own.document, changes);
  }

  const handleSaveUserSettings = (changed: Change): Promise<void> =>
    inTurn((own) => writeChanges(onAccount(own, changed))).catch((answer) => {
      throw titleOf(answer);
    });

  const save = (changes: UserSettings) => handleSaveUserSettings((document) => ({ ...document, ...changes }));

  const saveOrder = async (key: string, order?: object[]) => {
    if (order?.length) await save({ [key]: order });
  };

  /** For the next user nothing is left, and what was under way for this one ends without a trace. */
  function resetUserSettings() {
    holder.current.over = true;
    holder.current = newHolder();
    setSpeedometer([]);
    Storage.forget(LOCAL_COPY);
    forgetOwed(OWED);
  }

  /** Tells a user who has no list (`read`, without one) from a list that couldn't be read. */
  async function getSpeedometer(): Promise<{ read: boolean; speedometer?: string[] }> {
    try {
      return await inTurn(async (own) => {
        const { speedometer: list } = await WatchSettings.getSpeedometer();
        if (list && !own.over) setSpeedometer(list);
        return { read: true, speedometer: list };
      });
    } catch {
      console.log('getSpeedometer Error');
      return { read: false };
    }
  }

  /** Answers whether the list was saved. */
  async function patchSpeedometer(list: string[]) {
    try {
      await inTurn(async (own) => {
        await WatchSettings.patchSpeedometer(list);
        if (!own.over) setSpeedometer(list);
      });
      return true;
    } catch {
      console.log('patchSpeedometer Error');
      return false;
    }
  }

  return {
    data: {
      /** As it was when the store was last drawn; `getUserSettings` answers the newest. */
      userSettings: holder.current.document ?? NOTHING,
      speedometer,
      /** Another one whenever the account turns out to hold what another phone has set. */
      timesSetElsewhere,
    },
    actions: {
      getUserSettings: () => inTurn(read),
      /** What this phone remembers of the document, if anything; the backend isn't asked. */
      getStoredUserSettings: () => inTurn(readStored),
      renewUserSettings: () => inTurn(renew),
      resetUserSettings,
      getSpeedometer,
      patchSpeedometer,
      setMultipleItemsInUserSettings: save,
      setGoalsInUserSettings: save,
      /** The movement reminder follows them. */
      changeGoalsInUserSettings: (goals: UserSettings) =>
        handleSaveUserSettings((document) => withChanges(document, goals)),
      oweUserSettings: (changes: UserSettings) => inTurn((own) => oweSettings(own, changes)),
      payOwedUserSettings: () => inTurn((own) => payOwed(onAccount(own))),
      setDistanceUnitInUserSettings: (unit: 'km' | 'miles') => save({ distance_unit: unit }),
      setGestureEnabledInUserSettings: (enabled: boolean) => save({ gesture_action: enabled }),
      setNotDisturbInUserSettings: (enabled: boolean) => save({ do_not_disturb: enabled }),
      setAutomaticStressInUserSettings: (record: UserSettings['stress_monitoring']) =>
        save({ stress_monitoring: record }),
      setAutomaticSpo2InUserSettings: (record: UserSettings['automatic_oxygenation']) =>
        save({ automatic_oxygenation: record }),
      setAutomaticNotDisturbInUserSettings: (record: object) => save({ automatic_not_disturb: record }),
      setHeartRateAutomaticCheck: (enabled: boolean, startHour: string, endHour: string, interval: number) =>
        save({ heart_beat: { enabled, startHour, endHour, interval } }),
      setSedentarismInUserSettings: ({ interval, repeat }: Sedentarism) =>
        save({ sedentarism_alert: { selectedItem: interval, selectedDays: repeat } }),
      setNotificationsInUserSettings: (switches: UserSettings['watch_notifications']) =>
        handleSaveUserSettings((document) => withChanges(document, { watch_notifications: switches })),
      setWatchSportsInUserSettings: (record: UserSettings['exercise_change']) =>
        save({ exercise_change: record }),
      setMenstrualCycleInUserSettings: (record: UserSettings['menstrual_cycle']) =>
        save({ menstrual_cycle: record }),
      setMusicControlInUserSettings: (enabled: boolean) => save({ music_control: enabled }),
      setRemindersInUserSettings: (alarms: UserSettings['reminders']) => save({ reminders: alarms }),
      setSmartWorkoutAutomaticCheckInUserSettings: (record: UserSettings['smart_workout']) =>
        save({ smart_workout: record }),
      setFindPhoneInUserSettings: (enabled: boolean) => save({ find_phone: enabled }),
      setTimeFormatInUserSettings: (format: 'celular' | 12 | 24 | null) => save({ is_am_pm: format }),
      setHighlightsCardOrderInUserSettings: (order?: object[]) => saveOrder('highlights_card_order', order),
      setConfigurationsCardOrderInUserSettings: (order?: object[]) =>
        saveOrder('configurations_card_order', order),
      setQuickStartActivityInUserSettings: (name: string) => save({ quick_start_activity: name }),
      setWaterReminderInUserSettings: (record: object) => save({ water_reminder: record }),
      setDeviceHighlightsInUserSettings: (tiles: ShortcutTile[]) => save({ smartwatch_shortcuts: tiles }),
      setHandWashingReminderInUserSettings: (record?: object | null) =>
        save({ hand_washing_reminder: record ?? undefined }),
      setAutomaticBrightnessInUserSettings: (record: UserSettings['automatic_screen_brightness']) =>
        save({ automatic_screen_brightness: record }),
      setRespiratoryRateMonitoringFromUserSettings: (record: UserSettings['sleep_respiratory_rate']) =>
        save({ sleep_respiratory_rate: record }),
      setScreenTimeInUserSettings: (seconds: number) => save({ screen_time: seconds }),
      async setFavoriteWfListInUserSettings(faceIds: string[], slug?: string) {
        if (!slug) throw 'Invalid wfSlug';
        await handleSaveUserSettings((document) => ({
          ...document,
          favorite_wf_list: { ...(document.favorite_wf_list as object | undefined), [slug]: faceIds },
        }));
      },
      setMovementReminderInUserSettings: (record: UserSettings['movement_reminder']) =>
        save({ movement_reminder: record }),
      setHeartMaxInWatchSettings: (enabled: boolean, frequency: number) =>
        save({ maximum_heart_rate: { enabled, frequency } }),
    },
  };
}

export const [UserSettingsStoreContext, UserSettingsStoreProvider, useUserSettingsContext] =
  standAloneStore(useUserSettingsData);
