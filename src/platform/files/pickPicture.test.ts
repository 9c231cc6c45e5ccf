/*
 * Tests how a picture request survives the end of the app: `pickPicture` leaves a note of the
 * wanted size and time, and `returnedPicture` answers only to a note that fits. The picker and the
 * image editing are mocked, and fake timers move the clock.
 */
import { getPendingResultAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { pickPicture, returnedPicture } from './pickPicture';

jest.mock('expo-image-picker');
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {},
  ImageManipulator: {
    manipulate: (uri: string) => ({
      crop() {
        return this;
      },
      resize() {
        return this;
      },
      // The suffix shows that the picture went through the cutting.
      renderAsync: async () => ({ saveAsync: async () => ({ uri: `${uri}, cut out` }) }),
    }),
  },
}));

const chosen = { canceled: false, assets: [{ uri: 'beach.jpg', width: 900, height: 900 }] } as never;

const MINUTE = 60_000;

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(getPendingResultAsync).mockResolvedValue(chosen);
});

it('brings a picture back to who asked for it when Android ended the app', async () => {
  // A picker that never answers leaves the note in place, as when the app ends meanwhile.
  jest.mocked(launchImageLibraryAsync).mockReturnValue(new Promise(() => {}));
  pickPicture(300, 300).catch(() => {});
  await jest.advanceTimersByTimeAsync(MINUTE);

  // Another size gets nothing and leaves the note for the right one; the match on the next line
  // uses it up.
  expect(await returnedPicture(500, 600)).toBeUndefined();
  expect(await returnedPicture(300, 300)).toBe('beach.jpg, cut out');
  expect(await returnedPicture(300, 300)).toBeUndefined();
});

it('brings back none that was handed over already, or that its user has long forgotten', async () => {
  jest
    .mocked(launchImageLibraryAsync)
    .mockResolvedValueOnce(chosen)
    .mockReturnValue(new Promise(() => {}));
  expect(await pickPicture(300, 300)).toBe('beach.jpg, cut out');
  expect(await returnedPicture(300, 300)).toBeUndefined();

  pickPicture(300, 300).catch(() => {});
  // Eleven minutes exceed the ten after which a request counts as forgotten.
  await jest.advanceTimersByTimeAsync(11 * MINUTE);
  expect(await returnedPicture(300, 300)).toBeUndefined();
});
