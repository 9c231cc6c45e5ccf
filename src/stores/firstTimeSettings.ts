import { useRef, useState } from 'react';
import { system } from 'ui-kit/base';
import type { WatchNotificationSwitches, WatchSports } from '@/bridge/records';
import { flag, recordOf } from '@/bridge/shape';
import { hasTrait } from '@/core/capabilities';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { onboardingByModel } from '@/core/constants/onboardingByModel';
import type { BodyData } from '@/core/loggedUser';
import type { RouteOf } from '@/core/routes';
import { FIRST_SETTINGS_FLAGS, Storage } from '@/core/storage';
import { containerStore, useLatestState } from '@/core/store';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { Permission } from '@/watch/PermissionChecks';
import { Smartwatch } from '@/watch/Smartwatch';
import type { Goals } from './useUserGoals';

type StepRoute = RouteOf<'FirstPairingSettings'>;

/** What the steps collect. Nothing changes before the syncing step hands it over. */
interface FirstTimeSettings {
  /** Only the goals that the user has set: the others may be defaults in the place of his own. */
  goalSettings?: Partial<Goals>;
  personalInfoSettings?: BodyData;
  exerciseSettings?: WatchSports;
  notificationSettings?: WatchNotificationSwitches;
}

/** What the phone has granted already. Nothing is asked about what isn't known. */
type Granted = { contactsAndCalls?: boolean; notificationAccess?: boolean };

interface Step {
  route: StepRoute;
  /** Whether the model has a use for it. */
  isFor?: (model: DeviceModel | null) => boolean;
  /** Needless once granted. */
  asksFor?: keyof Granted;
}

/** In their order. Nobody skips the first. */
const STEPS: readonly [Step, ...Step[]] = [
  { route: 'FirstPairingGoals' },
  { route: 'FirstPairingPersonalInfo' },
  { route: 'FirstPairingExerciseSettings', isFor: (model) => !hasTrait(model, 'skipsExerciseChoice') },
  { route: 'FirstPairingContactsAndCallsPermission', asksFor: 'contactsAndCalls' },
  { route: 'FirstPairingNotificationAccessSettings', asksFor: 'notificationAccess' },
  { route: 'FirstPairingNotificationSettings' },
  { route: 'FirstPairingSyncingData' },
  { route: 'Onboarding', isFor: (model) => !model || onboardingByModel[model].length > 0 },
];

type Flags = Record<string, boolean>;

/** What is asked when the first watch of a model is paired. */
function useFirstTimeSettingsData() {
  const [firstTimeSettingsData, setData] = useState<FirstTimeSettings>({});
  const [hasBeenThroughFirstSettingsFlags, setFlags, getFlags] = useLatestState<Flags>({});
  const granted = useRef<Granted>({});

  const collect =
    <Name extends keyof FirstTimeSettings>(name: Name) =>
    (value: FirstTimeSettings[Name]) =>
      setData((collected) => ({ ...collected, [name]: value }));

  async function loadCache() {
    const stored = await Storage.getJsonData(FIRST_SETTINGS_FLAGS, recordOf(flag)).catch(() => null);
    setFlags((held) => ({ ...stored, ...held }));
  }

  async function markAsDone(model: DeviceModel) {
    setFlags((held) => ({ ...held, [model]: true }));
    // The other models' flags may not have been read yet.
    await loadCache();
    Storage.persist(FIRST_SETTINGS_FLAGS, getFlags());
  }

  async function loadPermissionsCheck() {
    if (system.isIos) return;
    const [notificationAccess, ...results] = await Promise.all([
      Smartwatch.checkIsNotificationServiceEnabled(),
      Permission.checkReadPhonePermissions(),
      Permission.checkReadContactsPermissions(),
      Permission.checkReadCallLogPermissions(),
    ]);
    granted.current = { notificationAccess, contactsAndCalls: !results.includes(PermissionResult.DENIED) };
  }

  /** When no step is left, the model counts as set up. */
  function getNextScreenFirstSettings(current: string): StepRoute | 'MainTab' {
    const model = Smartwatch.getLastPairedDeviceModel();
    const isNeeded = ({ isFor, asksFor }: Step) =>
      (isFor?.(model) ?? true) && (!asksFor || granted.current[asksFor] === false);

    const following = STEPS.slice(STEPS.findIndex(({ route }) => route === current) + 1);
    const next = following.find(isNeeded);
    if (!next && model) markAsDone(model).catch(() => {});
    return next?.route ?? 'MainTab';
  }

  return {
    data: { firstTimeSettingsData, hasBeenThroughFirstSettingsFlags },
    actions: {
      loadCache,
      loadPermissionsCheck,
      setFirstTimeGoalsSettingsData: collect('goalSettings'),
      setFirstTimePersonalInfoSettingsData: collect('personalInfoSettings'),
      setFirstTimeExerciseSettingsData: collect('exerciseSettings'),
      setFirstTimeNotificationSettingsData: collect('notificationSettings'),
      getFirstScreenFirstSettings: () => STEPS[0].route,
      getNextScreenFirstSettings,
      /** What one user entered is not for the next. Which models were set up is the phone's knowledge. */
      resetStore: () => setData({}),
    },
  };
}

export const [FirstTimeSettingsStoreProvider, useFirstTimeSettingsContext] =
  containerStore(useFirstTimeSettingsData);

export { useFirstTimeSettingsData as __useFirstTimeSettingsData };
