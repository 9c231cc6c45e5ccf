import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { AWS } from '@/core/backend/AWS';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { ErrorModalType } from '@/core/constants/watchFaces';
import { captureView } from '@/platform/files/captureView';
import type { PhotoFace } from '@/stores/displayGallery/faces';
import { freshPhone } from '../../../test/freshPhone';
import { showSignedIn } from '../../../test/showSignedIn';
import { pass, passInSteps, SECOND } from '../../../test/time';
import { CustomWatchFacePreviewModal } from './CustomWatchFacePreviewModal';

jest.mock('@/platform/files/captureView');

const NEW_FACE: PhotoFace = {
  slotPosition: 1,
  slug: 'kovaveskgps',
  timePosition: 'top-left',
  timeColor: '#FFFFFF',
  userImageUrl: 'file:///photo.jpg',
};
const STORED_FACE: PhotoFace = {
  ...NEW_FACE,
  userImageUrl: 'https://files.orvalen.example/photo.jpg',
  previewImageUrl: 'https://files.orvalen.example/preview.png',
};

const takePicture = jest.mocked(captureView);
let upload: jest.SpiedFunction<typeof AWS.sendOrUpdateFileToS3>;
const happened = jest.fn();

/** Without waiting for what it starts. */
const press = (name: string) => act(async () => void fireEvent.press(screen.getByText(name)));
const choose = (name: string) => act(async () => fireEvent.press(screen.getByRole('radio', { name })));
const close = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Fechar' })));

async function open(face: PhotoFace) {
  const { show } = await showSignedIn(DEVICE_MODEL.KOVA_VESK_GPS, () => {});
  await show(
    <CustomWatchFacePreviewModal
      isVisible
      watchFaceData={face}
      closeCallback={(isSent) => happened(isSent ? 'closed, sent' : 'closed')}
      onDelete={() => happened('deleted')}
      setErrorModalType={(type) => happened(ErrorModalType[type])}
    />,
  );
}

const showPhoto = () =>
  act(async () => {
    for (const image of screen.UNSAFE_getAllByType(Image)) fireEvent(image, 'load');
  });

const uploads = () => upload.mock.calls.map(([{ uri }]) => uri);

beforeEach(async () => {
  await freshPhone();
  takePicture.mockResolvedValue('file:///preview.png');
  upload = jest
    .spyOn(AWS, 'sendOrUpdateFileToS3')
    .mockResolvedValue('https://files.orvalen.example/uploaded');
});

it.each<[string, PhotoFace, string[], string[]]>([
  ['a new face', NEW_FACE, [], ['file:///photo.jpg', 'file:///preview.png']],
  ['a stored face with another clock', STORED_FACE, ['Bordô'], ['file:///preview.png']],
  [
    'a stored face whose clock is back as it was',
    STORED_FACE,
    ['Embaixo, à direita', 'Em cima, à esquerda'],
    [],
  ],
])('sends %s, and uploads only what is new', async (_, face, choices, uploaded) => {
  await open(face);
  await showPhoto();
  for (const choice of choices) await choose(choice);
  await press('Usar mostrador');
  expect(screen.queryByText('Excluir mostrador')).toBeNull();
  await passInSteps(10 * SECOND);
  expect(uploads()).toEqual(uploaded);
  expect(happened.mock.calls.flat()).toEqual(['closed, sent']);
});

it('sends a stored face as it is although the phone cannot load its photo', async () => {
  await open(STORED_FACE);
  await press('Usar mostrador');
  await passInSteps(10 * SECOND);
  expect(happened.mock.calls.flat()).toEqual(['closed, sent']);
});

it('takes no picture before the photo shows, and none twice', async () => {
  let finish = (_picture: string) => {};
  takePicture.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  await open(NEW_FACE);
  await press('Usar mostrador');
  expect(takePicture).not.toHaveBeenCalled();
  await showPhoto();
  await press('Usar mostrador');
  await press('Usar mostrador');
  await press('Excluir mostrador');
  await close();
  expect(happened).not.toHaveBeenCalled();
  await act(async () => finish('file:///preview.png'));
  expect(takePicture).toHaveBeenCalledTimes(1);
  expect(uploads()).toContain('file:///preview.png');
});

it('gives way to an error when the photo is not uploaded, once', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  let refuse = (_reason: string) => {};
  upload.mockImplementation(() => new Promise((_, reject) => (refuse = reject)));
  await open(NEW_FACE);
  await showPhoto();
  await press('Usar mostrador');
  await act(async () => refuse('Sem espaço'));
  expect(happened.mock.calls.flat()).toEqual(['closed']);
  await pass(SECOND);
  expect(happened.mock.calls.flat()).toEqual(['closed', 'FAILED_DISPLAY_UPDATE']);

  happened.mockClear();
  await press('Usar mostrador');
  await act(async () => simulator.watch.dropConnection());
  await pass(SECOND);
  await act(async () => refuse('Sem espaço'));
  await pass(SECOND);
  expect(happened.mock.calls.flat()).toEqual(['closed', 'FAILED_DISPLAY_UPDATE']);
});
