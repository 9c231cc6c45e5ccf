import { useRef } from 'react';
import { anyRecord } from '@/bridge/shape';
import { newQueue } from '@/core/async';
import type { Answer } from '@/core/backend/answers';
import { decoded, type UserSettings, WatchSettings, type WireSettings } from '@/core/backend/WatchSettings';
import { completed, isPresent, withoutBlanks } from '@/core/completed';
import type { Sedentarism } from '@/core/constants/sedentarism';
import { Storage } from '@/core/storage';
import { standAloneStore, useLatestState } from '@/core/store';
import { changedIn, isSame } from './carriedOver';
import { type AccountRecord, forgetOwed, getOwed, owe, payOwed, writeChanges } from './owedChanges';
import { isSameAlarms, withChanges } from './withChanges';

const LOCAL_COPY = 'watchsettings';
const OWED = 'watchsettings-owedToAccount';

type Change = (document: UserSettings) => UserSettings;

interface Save {
  change: Change;
  /** The account has it. */
  isDone?: boolean;
}

/** One user's document: what is done to it runs one after the other, and ends when he signs out. */
interface Holder {
  /** As the account held it when it was last asked, in this run or an earlier one. */
  account?: UserSettings;
  /** The same with what the account has yet to get: what the phone shows. Undefined while nobody has told it. */
  document?: UserSettings;
  /**
   * The alarms before and after each save that failed: until the account is asked, it may hold any of them. An alarm is
   * known by its times: one that was changed passes for another's.
   */
  uncertainAlarms: UserSettings['reminders'][];
  /** What the last save that failed was to change, until the account is seen to have it: it may yet arrive. */
  late?: Change;
  /** What the backend answered when the document was last read from it. */
  received?: WireSettings;
  /** While one waits or runs, all of them but those that failed: the stores show what they are to change. */
  saves: Save[];
  queue: ReturnType<typeof newQueue>;
  over?: boolean;
}

const newHolder = (): Holder => ({ uncertainAlarms: [], saves: [], queue: newQueue() });

const alertOf = ({ interval, repeat }: Sedentarism) => ({ selectedItem: interval, selectedDays: repeat });

const titleOf = (answer?: Answer<{ title?: string }>) => answer?.data?.title;

const isEmpty = (document: object) => Object.keys(document).length === 0;

const withSaves = (saves: Save[], document: UserSettings = {}) =>
  saves.reduce((changed, { change }) => change(changed), document);

/** Whether the account has a change already. It leaves out what is null, and may know a list by its positions. */
function isMade(change: Change, account: UserSettings) {
  const [before, after] = [account, change(account)].map((document) => decoded(completed({}, document)));
  return isSame(before, after);
}

const storedDocument = (): Promise<UserSettings | null> =>
  Storage.getJsonData(LOCAL_COPY, anyRecord).catch(() => null);

/** The account's word counts for the document; the phone's copy is renewed at each start, sync and save. */
export function useUserSettingsData() {
  const holder = useRef(newHolder());
  const [shown, setShown, getShown] = useLatestState<UserSettings | undefined>(undefined);
  const [speedometer, setSpeedometer] = useLatestState<string[]>([]);

  /** Runs when everything asked for before has ended. */
  function inTurn<Result>(operation: (own: Holder) => Promise<Result>): Promise<Result> {
    const own = holder.current;
    return own.queue(async () => {
      if (own.over) throw undefined;
      return operation(own);
    });
  }

  /** Shows it to every store, but not while one shows what is still to be saved. */
  function show({ over, saves, document }: Holder) {
    if (!over && saves.length === 0 && !isSame(getShown(), document)) setShown(document);
  }

  async function hold(own: Holder, account: UserSettings, owed?: UserSettings) {
    const document = withChanges(account, owed ?? (await getOwed<UserSettings>(OWED)) ?? {});
    // Whoever asked would take them for the next user's.
    if (own.over) throw undefined;
    Object.assign(own, { account, document });
    show(own);
    return document;
  }

  /** What this phone remembers of it, if anything. */
  async function recall(own: Holder) {
    if (own.document) return own.document;
    const stored = await storedDocument();
    return stored ? hold(own, stored) : undefined;
  }

  async function askAccount(own: Holder) {
    await recall(own);
    const received = await WatchSettings.getWireSettings();
    // One answer without any setting tells nothing of those that are known.
    if (own.account && isEmpty(received) && !isEmpty(own.account)) return own.account;
    console.log('WatchSettings recuperado da API');
    own.received = received;
    const account = decoded(received);
    await hold(own, account);
    Storage.persist(LOCAL_COPY, account);
    return account;
  }

  /** Between saves: what the account holds by the next one, and didn't now, is another phone's. */
  async function learn(own: Holder) {
    await askAccount(own);
    own.uncertainAlarms = [];
  }

  /** The newest that can be had: it fails only while nobody has ever told it. */
  async function renew(own: Holder) {
    const failure = await learn(own).then(
      () => undefined,
      (reason) => ({ reason }),
    );
    if (!own.document) throw failure?.reason;
    return own.document;
  }

  /** For a save that failed: answers the account if that has the change, and only the answer got lost. */
  async function findSaved(own: Holder, change: Change, before: UserSettings) {
    const { late } = own;
    own.late = change;
    if (own.over) throw undefined;
    const account = await askAccount(own);
    // What was there before proves nothing while an earlier save may yet undo it.
    const isSaved = isMade(change, account) && !(late && isMade(change, before));
    own.uncertainAlarms = [];
    if (!isSaved) throw undefined;
    own.late = late;
    return change(account);
  }

  /** A save sends the whole document: read at that moment, or it would undo what another phone has changed since. */
  const onAccount = (
    own: Holder,
    change: Change = (document) => document,
  ): AccountRecord<UserSettings, UserSettings> => ({
    owedKey: OWED,
    read: () => askAccount(own),
    async write(settings, owed) {
      const changed: Change = (document) => change(withChanges(document, owed));
      let account = changed(settings);
      own.uncertainAlarms.push(settings.reminders, account.reminders);
      if (own.late && isMade(own.late, settings)) own.late = undefined;
      try {
        await WatchSettings.updateWatchSettings(account, own.received);
      } catch (failure) {
        account = await findSaved(own, changed, settings).catch(() => Promise.reject(failure));
      }
      own.uncertainAlarms = [];
      // Only now: a refused change in the local copy would come back with the next sync. What was owed is in it.
      await hold(own, account, {});
      Storage.persist(LOCAL_COPY, account);
      return account;
    },
  });

  /** For what is to reach the account in any case: `payOwedUserSettings` tries until it has. */
  async function oweSettings(own: Holder, changes: UserSettings) {
    const due = Object.entries(changes).map(([key, value]) => [key, changedIn(own.account?.[key], value)]);
    await owe<UserSettings>(OWED, Object.fromEntries(due));
    if (own.account) await hold(own, own.account);
  }

  /** Answers the document as it is then. `alone` is the change without those that it was made from. */
  async function handleSaveUserSettings(change: Change, alone = change): Promise<UserSettings> {
    const own = holder.current;
    const started: Save = { change: alone };
    own.saves = [...own.saves, started];
    try {
      const document = await inTurn(() => writeChanges(onAccount(own, change)));
      started.isDone = true;
      return document;
    } catch (answer) {
      own.saves = own.saves.filter((other) => other !== started);
      throw titleOf(answer as Answer<{ title?: string }>);
    } finally {
      if (own.saves.every(({ isDone }) => isDone)) own.saves = [];
      show(own);
    }
  }

  /** `seen` is what the user has changed: the document as the stores show it, or what he has edited for a while. */
  function save(changes: UserSettings, seen = withSaves(holder.current.saves, getShown())) {
    const own = holder.current;
    const waiting = own.saves.filter(({ isDone }) => !isDone);
    const areUncertain = (alarms: UserSettings['reminders']) =>
      own.uncertainAlarms.some((others) => isSameAlarms(alarms, others));
    // What a failed save of his has left there doesn't count: he has changed the alarms that he saw.
    const asSeen = (document: UserSettings) =>
      changes.reminders && areUncertain(document.reminders) && areUncertain(seen.reminders)
        ? { ...document, reminders: seen.reminders }
        : document;
    const change: Change = (document) => withChanges(asSeen(document), changes, seen);
    if (!changes.reminders) return handleSaveUserSettings(change);
    // Alarms were made from those of the saves that wait, and one of these may fail.
    const changeAll: Change = (document) =>
      change({ ...document, reminders: withSaves(waiting, document).reminders });
    return handleSaveUserSettings(changeAll, change);
  }

  /** `seen` is the value that the user has changed, with the defaults that he saw in place of what is missing. */
  const saverOf =
    <Key extends keyof UserSettings>(key: Key) =>
    (value: UserSettings[Key], seen?: UserSettings[Key] | null) =>
      save({ [key]: value }, isPresent(seen) ? { [key]: seen } : undefined);

  const saveOrder = async (key: string, order?: object[], seen?: object[]) => {
    if (order?.length) await saverOf(key)(order, seen);
  };

  /** For the next user nothing is left, and what was under way for this one ends without a trace. */
  function resetUserSettings() {
    holder.current.over = true;
    holder.current = newHolder();
    setShown(undefined);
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
      /** What the stores show; undefined while nobody has told it, which is neither empty nor the defaults. */
      userSettings: shown,
      speedometer,
    },
    actions: {
      /** What this phone knows of the document, or else the account. */
      getUserSettings: () => inTurn(async (own) => (await recall(own)) ?? renew(own)),
      /** What this phone knows of the document, if anything; the backend isn't asked. */
      getStoredUserSettings: () => inTurn(recall),
      /** As the account holds it now, or else as this phone knows it. */
      renewUserSettings: () => inTurn(renew),
      resetUserSettings,
      getSpeedometer,
      patchSpeedometer,
      setMultipleItemsInUserSettings: save,
      setGoalsInUserSettings: save,
      /** For a setting that every account must have: nothing changes where another phone has set it. */
      completeUserSettings: (defaults: UserSettings) =>
        handleSaveUserSettings((document) => withoutBlanks(completed(defaults, document), defaults)),
      oweUserSettings: (changes: UserSettings) => inTurn((own) => oweSettings(own, changes)),
      payOwedUserSettings: () => inTurn((own) => payOwed(onAccount(own))),
      setDistanceUnitInUserSettings: (unit: 'km' | 'miles') => save({ distance_unit: unit }),
      setGestureEnabledInUserSettings: (enabled: boolean) => save({ gesture_action: enabled }),
      setNotDisturbInUserSettings: (enabled: boolean) => save({ do_not_disturb: enabled }),
      setAutomaticStressInUserSettings: saverOf('stress_monitoring'),
      setAutomaticSpo2InUserSettings: saverOf('automatic_oxygenation'),
      setAutomaticNotDisturbInUserSettings: saverOf('automatic_not_disturb'),
      setHeartRateAutomaticCheck: (enabled: boolean, startHour: string, endHour: string, interval: number) =>
        save({ heart_beat: { enabled, startHour, endHour, interval } }),
      setSedentarismInUserSettings: (alert: Sedentarism, seen?: Sedentarism) =>
        saverOf('sedentarism_alert')(alertOf(alert), seen && alertOf(seen)),
      setNotificationsInUserSettings: saverOf('watch_notifications'),
      setWatchSportsInUserSettings: saverOf('exercise_change'),
      setMenstrualCycleInUserSettings: saverOf('menstrual_cycle'),
      setMusicControlInUserSettings: (enabled: boolean) => save({ music_control: enabled }),
      setRemindersInUserSettings: saverOf('reminders'),
      setSmartWorkoutAutomaticCheckInUserSettings: saverOf('smart_workout'),
      setFindPhoneInUserSettings: (enabled: boolean) => save({ find_phone: enabled }),
      setTimeFormatInUserSettings: (format: 'celular' | 12 | 24 | null) => save({ is_am_pm: format }),
      setHighlightsCardOrderInUserSettings: (order?: object[], seen?: object[]) =>
        saveOrder('highlights_card_order', order, seen),
      setConfigurationsCardOrderInUserSettings: (order?: object[], seen?: object[]) =>
        saveOrder('configurations_card_order', order, seen),
      setQuickStartActivityInUserSettings: (name: string) => save({ quick_start_activity: name }),
      setWaterReminderInUserSettings: saverOf('water_reminder'),
      setDeviceHighlightsInUserSettings: saverOf('smartwatch_shortcuts'),
      setHandWashingReminderInUserSettings: saverOf('hand_washing_reminder'),
      setAutomaticBrightnessInUserSettings: saverOf('automatic_screen_brightness'),
      setRespiratoryRateMonitoringFromUserSettings: saverOf('sleep_respiratory_rate'),
      setScreenTimeInUserSettings: (seconds: number) => save({ screen_time: seconds }),
      async setFavoriteWfListInUserSettings(faceIds: string[], slug?: string) {
        if (!slug) throw 'Invalid wfSlug';
        await save({ favorite_wf_list: { [slug]: faceIds } });
      },
      setMovementReminderInUserSettings: saverOf('movement_reminder'),
      setHeartMaxInWatchSettings: (enabled: boolean, frequency: number) =>
        save({ maximum_heart_rate: { enabled, frequency } }),
    },
  };
}

export const [UserSettingsStoreContext, UserSettingsStoreProvider, useUserSettingsContext] =
  standAloneStore(useUserSettingsData);
