// The app as one phone runs it: loaded anew for each of its starts, so that nothing is shared with another phone.

import { createNavigationContainerRef, NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import { AppState, type AppStateStatus, View } from 'react-native';
import { create } from 'react-test-renderer';
import { controls as backend } from 'simulator/backend/faults';
import 'simulator/watch';
import { BrevanoToast } from 'ui-kit';
import { BackgroundWork } from '@/app/BackgroundWork';
import { BrevanoTileType } from '@/bridge/codes';
import { MainHeader } from '@/components';
import { FavoriteButton } from '@/components/updates/FavoriteButton';
import {
  Store,
  useAuthContext,
  useDisplayGalleryContext,
  usePairingContext,
  useSyncHandlerContext,
  useWatchInfoContext,
} from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { checkFeatureByDevice, DEVICE } from '@/core/capabilities';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { AVAILABLE_HIGHLIGHTS_BY_DEVICE } from '@/core/constants/shortcutTiles';
import { SyncStep } from '@/core/constants/sync';
import { PAIRSTATE } from '@/core/constants/watchState';
import { actionsOf } from '@/core/store';
import { EditProfile } from '@/screens/account/EditProfile/EditProfile';
import { AutomaticNotDisturb } from '@/screens/device/AutomaticNotDisturb/AutomaticNotDisturb';
import { AutomaticPauseAndEndActivity } from '@/screens/device/AutomaticPauseAndEndActivity/AutomaticPauseAndEndActivity';
import { AutomaticSpo2 } from '@/screens/device/AutomaticSpo2/AutomaticSpo2';
import { PreferencesSection } from '@/screens/device/Device/sections';
import { useOptionLock } from '@/screens/device/Device/useOptionLock';
import { DeviceHighlights } from '@/screens/device/DeviceHighlights/DeviceHighlights';
import { HandWashingReminder } from '@/screens/device/HandWashingReminder/HandWashingReminder';
import { HeartRateSettings } from '@/screens/device/HeartRateSettings/HeartRateSettings';
import { MaxActivityHeartRate } from '@/screens/device/MaxActivityHeartRate/MaxActivityHeartRate';
import { MovementReminder } from '@/screens/device/MovementReminder/MovementReminder';
import { Notifications } from '@/screens/device/Notifications/Notifications';
import { Reminder } from '@/screens/device/Reminder/Reminder';
import { SmartWorkout } from '@/screens/device/SmartWorkout/SmartWorkout';
import { StressSettings } from '@/screens/device/StressSettings/StressSettings';
import { WaterReminder } from '@/screens/device/WaterReminder/WaterReminder';
import { HighlightsSorter } from '@/screens/home/HighlightsSorter/HighlightsSorter';
import { SignOutModal } from '@/screens/profile/Profile/SignOutModal';
import { SetGoals } from '@/screens/profile/SetGoals/SetGoals';
import { facesOf, isSameId, type WatchFace } from '@/stores/displayGallery/faces';
import { useShownToast } from '../../ui-kit/src/components/Toast/toastDisplay';
import { KitProviders } from '../KitProviders';

/** The hearts of a few faces, each worked as a switch. */
function Favorites() {
  const { goBack } = useNavigation();
  const { loadGalleryDisplays } = useDisplayGalleryContext(actionsOf);
  const sections = useDisplayGalleryContext(({ data }) => data.apiWatchFaces);
  useEffect(() => void loadGalleryDisplays(), [loadGalleryDisplays]);
  return (
    <>
      <MainHeader showBackButton onBackButtonPress={goBack} />
      {facesOf(sections)
        .slice(0, 5)
        .map((face) => (
          <Heart key={face.id} face={face} />
        ))}
    </>
  );
}

function Heart({ face }: { face: WatchFace }) {
  // The compiler would take the button for a plain function.
  'use no memo';
  const isFavorite = useDisplayGalleryContext(({ data }) =>
    data.favoriteDisplayIds.some((id) => isSameId(id, face.id)),
  );
  const button = FavoriteButton({ face, model: model(), onFull() {} });
  return (
    <View
      role="switch"
      aria-label={`${face.name} (${face.id})`}
      aria-checked={isFavorite}
      {...{ onValueChange: button.props.onPress }}
    />
  );
}

function SignOut() {
  const { goBack } = useNavigation();
  return <SignOutModal isVisible closeCallback={goBack} />;
}

function Preferences() {
  const { goBack } = useNavigation();
  return (
    <>
      <MainHeader showBackButton onBackButtonPress={goBack} />
      <PreferencesSection isOptionLocked={useOptionLock()} />
    </>
  );
}

// Two models' tiles share a label: nobody could tell which of them a user has switched.
for (const tile of AVAILABLE_HIGHLIGHTS_BY_DEVICE.get(DEVICE_MODEL.KOVA_VESK_GPS)?.highlights ?? [])
  if (tile.tileId === BrevanoTileType.DataRing) tile.label = 'Anel de atividades';

/** The screens on which users change something that follows them, and the feature that a watch must have for each. */
const SCREENS = {
  Reminder: [Reminder, DEVICE.REMINDER],
  Notifications: [Notifications, DEVICE.NOTIFICATION],
  Preferences: [Preferences, DEVICE.NOTIFICATION],
  Favorites: [Favorites, DEVICE.DISPLAY_GALERY],
  DeviceHighlights: [DeviceHighlights, DEVICE.DEVICE_HIGHLIGHTS],
  SmartWorkout: [SmartWorkout, DEVICE.SMART_WORKOUT],
  AutomaticPauseAndEndActivity: [AutomaticPauseAndEndActivity, DEVICE.AUTOMATIC_PAUSE_AND_END_ACTIVITY],
  HandWashingReminder: [HandWashingReminder, DEVICE.HAND_WASHING_REMINDER],
  WaterReminder: [WaterReminder, DEVICE.WATER_REMINDER],
  MovementReminder: [MovementReminder, DEVICE.MOVEMENT_REMINDER],
  AutomaticNotDisturb: [AutomaticNotDisturb, DEVICE.AUTOMATIC_NOT_DISTURB],
  HeartRateSettings: [HeartRateSettings, DEVICE.AUTOMATIC_HR],
  MaxActivityHeartRate: [MaxActivityHeartRate, DEVICE.MAX_HEART_RATE],
  StressSettings: [StressSettings, DEVICE.AUTOMATIC_STRESS],
  AutomaticSpo2: [AutomaticSpo2, DEVICE.AUTOMATIC_SPO2],
  HighlightsSorter: [HighlightsSorter],
  SetGoals: [SetGoals],
  EditProfile: [EditProfile],
} as const;

export type ScreenName = keyof typeof SCREENS;

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef<Record<string, undefined>>();

let stores: ReturnType<typeof useStores>;
/** What the app has told its user, the newest last. */
export const toasts: ReturnType<typeof useShownToast>[] = [];

function useStores() {
  return {
    auth: useAuthContext(),
    pairing: usePairingContext().data,
    sync: useSyncHandlerContext(),
    watchInfo: useWatchInfoContext().data,
    isLocked: useOptionLock(),
    ...useLogoutHelper(),
  };
}

function Observer() {
  stores = useStores();
  const toast = useShownToast();
  if (toast !== toasts.at(-1)) toasts.push(toast);
  return null;
}

const listeners = new Set<(state: AppStateStatus) => void>();

function listen(_: string, listener: (state: AppStateStatus) => void) {
  listeners.add(listener);
  return { remove: () => void listeners.delete(listener) };
}

Object.assign(AppState, { currentState: 'active', addEventListener: listen });

export function becomes(state: AppStateStatus) {
  AppState.currentState = state;
  for (const listener of listeners) listener(state);
}

export const { watch } = globalThis.simulator;
export { backend };

export const drawn = create(
  <KitProviders>
    <Store>
      <BackgroundWork />
      <Observer />
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home">{() => null}</Stack.Screen>
          <Stack.Screen name="SignOut" component={SignOut} />
          {Object.entries(SCREENS).map(([name, [component]]) => (
            <Stack.Screen key={name} name={name} component={component} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Store>
    <BrevanoToast />
  </KitProviders>,
  { unstable_isConcurrent: true } as never,
);

/** Of the watch that it is paired with. */
export const model = () => stores.pairing.lastPairedDeviceModel;

export async function signIn(email: string, password: string) {
  Object.assign(stores.auth.data.loginFlowData.current, { email, password });
  await stores.loginAfterLastUser(await stores.auth.actions.signIn());
}

export const startSync = () => stores.sync.actions.startSync();

/** Whether the watch has had all settings since it was paired. */
export const hasSynced = () => stores.sync.data.lastDateSyncFullUserSettings !== null;

/** Whether its watch is there, and no sync runs. */
export const isIdle = () =>
  stores.pairing.pairState === PAIRSTATE.CONNECTED &&
  stores.sync.data.syncStep === SyncStep.NONE &&
  !stores.watchInfo.isSyncOngoingRef.current;

export const open = (name: ScreenName | 'SignOut') => navigation.navigate(name);
export const openScreen = () => navigation.getCurrentRoute()?.name;

/** Those that can be opened now. */
export const offeredScreens = () =>
  (Object.keys(SCREENS) as ScreenName[]).filter((name) => {
    const [, feature] = SCREENS[name];
    return !feature || (checkFeatureByDevice(model(), feature.LABEL) && !stores.isLocked(feature.LABEL));
  });
