import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import { BrevanoToast, hideToast } from 'ui-kit';
import { nativeWatchModule } from '@/bridge/nativeWatchModule';
import { useUserSettingsContext } from '@/container';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { freshPhone } from '../../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../../test/showSignedIn';
import { answered, pass, passUntil, SECOND } from '../../../../test/time';
import { SyncSettings } from './SyncSettings';

const Stack = createNativeStackNavigator();
const { watch } = simulator;

const FAILURE = 'Não foi possível atualizar as configurações. Tente novamente.';
const isUpdating = () => screen.queryByText('Atualizado configurações...') !== null;
const hasFailed = () => screen.queryByText(FAILURE) !== null;
const progress = () => screen.getByRole('progressbar').props['aria-valuenow'];

async function open() {
  const app = await showSignedIn(DEVICE_MODEL.KOVA_VESK, () => useUserSettingsContext().actions);
  await app.show(
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Device">{() => null}</Stack.Screen>
        <Stack.Screen name="SyncSettings" component={SyncSettings} />
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  await act(async () => navigation.navigate('SyncSettings' as never));
  return app;
}

async function start() {
  fireEvent.press(screen.getByRole('link', { name: 'tocando aqui' }));
  await pass(0);
  expect(isUpdating()).toBe(true);
}

beforeEach(freshPhone);
afterEach(() => act(hideToast));

it('hands every setting to the watch, shows how far it is, and when it was done', async () => {
  const app = await open();
  await answered(() => app.now().setFindPhoneInUserSettings(false));
  await start();
  expect(progress()).toBe(0);
  await passUntil(() => progress() === 100);
  expect(watch.settings.setFindTelephoneControl).toEqual([false]);
  expect(screen.getByText(/^Última sincronização de configurações:/)).toBeOnTheScreen();
  await passUntil(() => !isUpdating());
  expect(hasFailed()).toBe(false);
});

it.each([
  ['the settings cannot be read', () => backend.disturb({ path: '/user/settings', status: 500, times: 9 })],
  ['nothing reaches the watch', () => watch.staySilent()],
  [
    'a minute brings no progress',
    () => jest.spyOn(nativeWatchModule, 'setGoalsV2').mockReturnValue(new Promise(() => {})),
  ],
  ['the watch is lost', () => setTimeout(watch.dropConnection, SECOND)],
])('gives up and says so when %s', async (_, disturb) => {
  const app = await open();
  act(app.now().resetUserSettings);
  disturb();
  await start();
  await passUntil(() => !isUpdating(), 120 * SECOND);
  expect(hasFailed()).toBe(true);
});
