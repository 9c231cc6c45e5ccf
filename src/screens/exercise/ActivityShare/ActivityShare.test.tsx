/*
 * Tests the share screen from the outside, by pressing its buttons and looking at what reaches the
 * mocked capture, picker and share functions. Each test opens the screen through a real navigator
 * for a signed-in user, and moves time on with the helpers `pass` and `passInSteps`. Covered are
 * the texts on the picture, the backgrounds, failures, quick double presses and leaving in the
 * middle of a capture.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { PlanType } from '@/bridge/codes';
import { sleep } from '@/core/async';
import { buildSettings } from '@/core/buildSettings';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import type { AppActivity } from '@/exercise/AppActivity';
import { captureView } from '@/platform/files/captureView';
import { pickPicture } from '@/platform/files/pickPicture';
import { shareFile } from '@/platform/files/shareFile';
import type { GoogleRouteMapProps } from '@/platform/views/GoogleRouteMap';
import { freshPhone } from '../../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../../test/showSignedIn';
import { pass, passInSteps, SECOND } from '../../../../test/time';
import { ActivityShare } from './ActivityShare';

/**
 * The prefix `mock` matters: jest lifts `jest.mock` above the imports and lets a factory use outer
 * variables only if they are named so. It is read when the map's ref is filled, long after this
 * line has run.
 */
const mockTakeSnapshot = jest.fn();

jest.mock('@/platform/files/captureView');
jest.mock('@/platform/files/shareFile');
jest.mock('@/platform/files/pickPicture');
jest.mock('@/platform/views/GoogleRouteMap', () => ({
  // Draws nothing, but fills the ref with `takeSnapshot` as the screen expects of a map. React is
  // required inside because the factory can't use the imports of the file.
  GoogleRouteMap({ ref }: GoogleRouteMapProps) {
    jest.requireActual('react').useImperativeHandle(ref, () => ({ takeSnapshot: mockTakeSnapshot }));
    return null;
  },
}));

const Stack = createNativeStackNavigator();

/**
 * 3725 seconds are 1 hour, 2 minutes and 5 seconds, hence the 01:02:05 in the expected texts.
 * Distance and locations are left out, so that a test adds them where it needs them.
 */
const RUN: AppActivity = {
  name: 'Corrida',
  startDate: '2025-03-05T07:30:00',
  secondsDuration: 3725,
  calories: 612,
  averageBpm: 148,
};
const PLAN = { planType: PlanType.Run5Km, activityBpmControl: 87, sportPlanActionsResume: [] };
const ROUTE = [
  { latitude: -23.58, longitude: -46.66 },
  { latitude: -23.59, longitude: -46.65 },
] as AppActivity['locations'];

/**
 * 'MainTab' is an empty first screen that lies under the share screen, so that `goBack` has
 * somewhere to go.
 */
async function openShare(activity: AppActivity) {
  const { show } = await showSignedIn(DEVICE_MODEL.KOVA, () => {});
  await show(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="MainTab">{() => null}</Stack.Screen>
      <Stack.Screen name="ActivityShare" component={ActivityShare} />
    </Stack.Navigator>,
  );
  await act(async () => navigation.navigate('ActivityShare', { activity }));
  await passInSteps(SECOND);
}

/**
 * A name given as a string must match in full. Once 'Montanha' is chosen, its button is found only
 * as 'Montanha, selecionado'.
 */
const isShown = (name: string) => screen.queryByRole('button', { name }) !== null;
/**
 * The box is drawn before the row of options, so its background is met ahead of their pictures.
 * Images without a `uri` are passed over.
 */
const background = () =>
  screen
    .UNSAFE_getAllByType(Image)
    .map(({ props }) => props.source?.uri)
    .find(Boolean);

async function press(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(SECOND / 2);
}

// By default capture and share succeed. `mockReset` also drops the recorded calls and any one-time
// answers left from the test before, so counts start at zero.
beforeEach(async () => {
  await freshPhone();
  jest.mocked(captureView).mockReset().mockResolvedValue('file:///box.png');
  jest.mocked(shareFile).mockReset().mockResolvedValue();
});

it.each<[Partial<AppActivity>, string]>([
  [{ distanceMeters: 5230 }, 'Corrida - 05/03/2025 07:3001:02:05Tempo612Calorias5,23kmDistância'],
  [{ customName: 'Na praia' }, 'Na praia - 05/03/2025 07:3001:02:05Tempo612Calorias0,00kmDistância'],
  [{ name: 'Yoga', calories: undefined }, 'Yoga - 05/03/2025 07:3001:02:05Tempo0Calorias148bpmBatimentos'],
  [
    { name: 'Dia 1', distanceMeters: 5230, sportPlan: PLAN },
    'Dia 1 - 05/03/2025 07:3001:02:05Tempo612Calorias5,23kmDistância',
  ],
  [{ name: 'Peteca', startDate: undefined }, 'Peteca01:02:05Tempo612Calorias'],
])('tells on the picture what came of an exercise: %j', async (changes, expected) => {
  // The changes are spread over RUN, and an explicit undefined wipes a field: without calories the
  // text shows 0, without a start the date is gone.
  await openShare({ ...RUN, ...changes });
  expect(screen.getByTestId('share-panel')).toHaveTextContent(expected);
  // No case has locations, so there is no route to offer as a map.
  expect(isShown('Mapa')).toBe(false);
});

it('shares the box with the background that was chosen, and stays silent when that fails', async () => {
  await openShare(RUN);
  await press('Montanha');
  expect(isShown('Montanha, selecionado')).toBe(true);
  expect(screen.queryByText('Selecione abaixo uma imagem')).toBeNull();
  await press('Compartilhar');
  expect(jest.mocked(shareFile).mock.calls).toEqual([
    [{ address: 'file:///box.png', name: 'exercicio.png', type: 'image/png' }],
  ]);
  // Only the first of these two presses fails. With the earlier success that makes two shares,
  // which also shows that the button works again after a failure.
  jest.mocked(captureView).mockRejectedValueOnce(new Error());
  await press('Compartilhar');
  await press('Compartilhar');
  expect(shareFile).toHaveBeenCalledTimes(2);
});

it("puts the map's own picture in its place before the box is captured", async () => {
  // The key, together with the mocked map, sends ShareableMapView down the branch that has
  // snapshots.
  jest.replaceProperty(buildSettings, 'GOOGLE_MAPS_KEY', 'key');
  mockTakeSnapshot.mockResolvedValue('file:///map.png');
  const captured: unknown[] = [];
  jest.mocked(captureView).mockImplementation(async () => {
    // Noted at the moment of the capture, because a look at the screen afterwards couldn't tell
    // whether the snapshot was in place in time.
    captured.push(background());
    return 'file:///box.png';
  });
  await openShare({ ...RUN, locations: ROUTE });
  await press('Mapa');
  await press('Compartilhar');
  await pass(SECOND);
  expect(captured).toEqual(['file:///map.png']);
  expect(shareFile).toHaveBeenCalledTimes(1);
  expect(isShown('Mapa, selecionado')).toBe(true);
});

it('shares nothing once the user has left, and once for two quick presses', async () => {
  await openShare(RUN);
  const button = screen.getByRole('button', { name: 'Compartilhar' });
  // Both presses share one `act`, so the second arrives before React has drawn the button as busy.
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await pass(SECOND);
  expect(shareFile).toHaveBeenCalledTimes(1);

  // The capture takes a second and `press` waits half of one, so the user goes back while it is
  // still running. The one share counted at the end is that of the double press.
  jest.mocked(captureView).mockReturnValueOnce(sleep(SECOND).then(() => 'file:///late.png'));
  await press('Compartilhar');
  await act(async () => navigation.goBack());
  await pass(2 * SECOND);
  expect(shareFile).toHaveBeenCalledTimes(1);
});

it("takes one of the user's photos as background, and goes on when he turns back", async () => {
  await openShare(RUN);
  // The gallery gives no picture and the camera throws. Either way the dialog must close and no
  // 'Customizada' button may appear.
  jest.mocked(pickPicture).mockResolvedValueOnce(undefined).mockRejectedValueOnce(new Error());
  for (const source of ['Galeria', 'Tirar foto']) {
    await press('Suas fotos');
    await pass(SECOND);
    await press(source);
    await pass(SECOND);
    expect(isShown(source)).toBe(false);
    expect(isShown('Customizada')).toBe(false);
  }
  jest.mocked(pickPicture).mockResolvedValueOnce('file:///photo.jpg');
  await press('Suas fotos');
  await pass(SECOND);
  await press('Tirar foto');
  await pass(SECOND);
  expect(jest.mocked(pickPicture).mock.lastCall).toEqual([500, 500, 'camera']);
  expect(isShown('Customizada, selecionado')).toBe(true);
  expect(background()).toBe('file:///photo.jpg');
});
