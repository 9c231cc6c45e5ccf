/*
 * Tests of the camera screen inside a real navigator and store, with a simulated watch and with
 * the capture, the saving and the volume replaced. Each test pairs a model, opens the screen, and
 * then presses the watch's shutter, a button on the phone or the volume. The results are read from
 * the props of CameraView, the calls of savePicture and the texts on the screen.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CameraView } from 'expo-camera';
import { BrevanoToast } from 'ui-kit';
import { system } from 'ui-kit/base';
import { Store } from '@/container';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { mediaVolume } from '@/platform/alerts/mediaVolume';
import { savePicture } from '@/platform/files/savePicture';
import { freshPhone } from '../../../../test/freshPhone';
import { KitProviders } from '../../../../test/KitProviders';
import { pass, SECOND } from '../../../../test/time';
import { Camera } from './Camera';

jest.mock('@/platform/files/savePicture');
jest.mock('@/platform/alerts/mediaVolume', () => jest.requireActual('@/platform/alerts/mediaVolume.web'));

const { TARN, SELA_SPORT, KOVA_VESK, KOVA_VESK_PIRO } = DEVICE_MODEL;

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
const Elsewhere = () => null;

/**
 * Pairs before it navigates, because the screen takes its first lens from the model when it
 * mounts. Device lies below Camera, so that goBack has somewhere to lead and the camera loses its
 * focus.
 */
async function openCamera(model: DeviceModel) {
  render(
    <KitProviders>
      <Store>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen name="Device" component={Elsewhere} />
            <Stack.Screen name="Camera" component={Camera} />
          </Stack.Navigator>
        </NavigationContainer>
        <BrevanoToast />
      </Store>
    </KitProviders>,
  );
  await act(() => simulator.watch.pair(model));
  await act(async () => navigation.navigate('Camera'));
  await pass(SECOND);
}

const view = () => screen.UNSAFE_getByType(CameraView).props;
const press = (role: 'button' | 'switch', name: string) => fireEvent.press(screen.getByRole(role, { name }));
const pressShutter = () => act(async () => simulator.watch.pressShutter());

beforeEach(async () => {
  await freshPhone();
  // Takes away calls and also a rejection set by an earlier test, so saving succeeds again.
  jest.mocked(savePicture).mockReset();
  CameraView.prototype.takePictureAsync = jest.fn().mockResolvedValue({ uri: 'file:///picture.jpg' });
});

// The numbers are the countdown as it is read on the screen. An empty list stands for a delay of
// 0: the loop is skipped and the picture must be there right after the press.
it.each([
  [TARN, 'back', ['03', '02', '01']],
  [SELA_SPORT, 'front', ['05', '04', '03', '02', '01']],
  [KOVA_VESK_PIRO, 'front', []],
])(
  "takes a picture from the %s by the %s camera, after the model's countdown",
  async (model, lens, numbers) => {
    await openCamera(model);
    expect(view().facing).toBe(lens);
    await pressShutter();
    // Each number must be visible with nothing saved yet. For three seconds that is 03, 02, 01,
    // and the picture follows when the second of 01 is over.
    for (const number of numbers) {
      screen.getByText(number);
      expect(savePicture).not.toHaveBeenCalled();
      await pass(SECOND);
    }
    expect(savePicture).toHaveBeenCalledWith('file:///picture.jpg');
  },
);

it("switches the flash off with the back camera, and doesn't bring it back", async () => {
  await openCamera(TARN);
  press('switch', 'Flash');
  expect(view()).toMatchObject({ facing: 'back', flash: 'on' });
  press('button', 'Trocar câmera');
  expect(view()).toMatchObject({ facing: 'front', flash: 'off' });
  // The way back to the first lens shows that the flash was really switched off and not just
  // hidden for the front camera.
  press('button', 'Trocar câmera');
  expect(view()).toMatchObject({ facing: 'back', flash: 'off' });
});

it("tells of a picture that isn't in the phone's library", async () => {
  jest.mocked(savePicture).mockRejectedValue(new Error('No permission'));
  await openCamera(TARN);
  await act(async () => press('button', 'Tirar foto'));
  screen.getByText('Não foi possível salvar a foto.');
});

it('takes pictures by the volume of an iPhone, which its user has back as it was', async () => {
  let volume = 1;
  let change = (_volume: number) => {};
  // Set before the screen renders, since the volume is followed on iOS alone.
  jest.replaceProperty(system, 'isIos', true);
  jest.spyOn(mediaVolume, 'get').mockImplementation(async () => volume);
  jest.spyOn(mediaVolume, 'onChange').mockImplementation(async (listener) => {
    change = listener;
    return () => {};
  });
  // Reports its own changes to the listener, as it does those of the user. The reset to 0 made by
  // the screen therefore comes back as a change too, and must not count as a press.
  jest.spyOn(mediaVolume, 'set').mockImplementation(async (value) => {
    volume = value;
    change(value);
  });
  const turnTo = (value: number) => act(async () => mediaVolume.set(value));

  await openCamera(KOVA_VESK);
  // The phone started at its loudest, 1, where no turn up is possible, so the volume was set to 0.
  expect(volume).toBe(0);
  await turnTo(0.1);
  expect(savePicture).toHaveBeenCalledTimes(1);
  // A turn to 1 takes one picture and is followed by a reset to 0. That reset is heard as well,
  // yet the count stays at 2.
  await turnTo(1);
  expect(savePicture).toHaveBeenCalledTimes(2);
  expect(volume).toBe(0);

  await act(async () => navigation.goBack());
  // Restoring 1 is a change above 0 and still reaches the listener, as the mocked unsubscribe does
  // nothing. No third picture may come of it.
  expect(volume).toBe(1);
  expect(savePicture).toHaveBeenCalledTimes(2);
});
