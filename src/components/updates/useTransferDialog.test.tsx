/*
 * Runs the transfer dialog's hook against the simulated watch, beside a row of gallery faces. A
 * small host logs each callback in one mock, so a test can compare the whole sequence, while a
 * profiler counts how often the row is drawn. Most cases start a transfer, disturb it midway and
 * let time pass until the delayed callbacks have come.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Profiler, useState } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { BrevanoWatchFaceTransferEventStatus as Status } from '@/bridge/codes';
import { useDisplayGalleryContext, useWatchInfoContext } from '@/container';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { ErrorModalType } from '@/core/constants/watchFaces';
import { actionsOf } from '@/core/store';
import { facesOf, type WatchFace } from '@/stores/displayGallery/faces';
import { freshPhone } from '../../../test/freshPhone';
import { showSignedIn } from '../../../test/showSignedIn';
import { answered, pass, passInSteps, SECOND } from '../../../test/time';
import { TransferControls } from './TransferControls';
import { useTransferDialog } from './useTransferDialog';
import { WatchFaceRow } from './WatchFaceRow';

const { watch } = globalThis.simulator;
const { FAILED_DISPLAY_UPDATE } = ErrorModalType;
/**
 * Only the fields that a transfer needs here, hence the cast.
 */
const FACE = { id: '104', name: 'cw104', image: 'https://files.orvalen.example/104.bin' } as WatchFace;

/**
 * One log for all callbacks, so that their order is checked along with their number.
 */
const happened = jest.fn();
const drawnRow = jest.fn();

/**
 * Reads nothing but the faces from the store, so a change of the transfer's status should not draw
 * the row again.
 */
function Gallery() {
  const sections = useDisplayGalleryContext(({ data }) => data.apiWatchFaces);
  return (
    <Profiler id="row" onRender={drawnRow}>
      <WatchFaceRow
        name="Todos"
        faces={facesOf(sections)}
        shape={{ width: 88, height: 88 }}
        onPressFace={() => {}}
      />
    </Profiler>
  );
}

/**
 * Stands in for a screen that hosts the dialog: it hides on close, upon which the hook resets
 * `isSending`.
 */
function Dialog() {
  const { setGalleryWatchFace } = useDisplayGalleryContext(actionsOf);
  const [isVisible, setVisible] = useState(true);
  const { isSending, closeByUser } = useTransferDialog({
    isVisible,
    closeCallback(isSent) {
      happened(isSent ? 'closed, sent' : 'closed');
      setVisible(false);
    },
    // Looks up the name of the enum's member, which reads better in the expected lists than its
    // value.
    setErrorModalType: (type) => happened(ErrorModalType[type]),
    onSuccess: () => happened('success'),
    onFailure: () => happened('failure'),
  });
  return (
    <>
      <TransferControls label="Enviar" isSending={isSending} onPress={() => setGalleryWatchFace(FACE)} />
      <TransferControls label="Fechar" isSending={false} onPress={closeByUser} />
    </>
  );
}

const press = (label: string) => act(async () => fireEvent.press(screen.getByText(label)));

/**
 * Loads the gallery before anything is shown, so that the row has its faces from the first
 * drawing.
 */
async function open() {
  const app = await showSignedIn(DEVICE_MODEL.KOVA_VESK_GPS, () => ({
    ...useDisplayGalleryContext(actionsOf),
    startSync: useWatchInfoContext(actionsOf).startSync,
  }));
  await answered(app.now().loadGalleryDisplays);
  await app.show(
    <>
      <Gallery />
      <Dialog />
    </>,
  );
  return app;
}

beforeEach(async () => {
  await freshPhone();
  happened.mockClear();
});

const FAILURE = ErrorModalType[FAILED_DISPLAY_UPDATE];

// Each case has a title, what happens one second into the transfer, and the expected log.
// 'failure' appears only where the watch itself reports a status; a lost connection or Bluetooth
// going off closes the dialog without it. The error's type comes last, because the hook waits 500
// ms with it, or 1000 ms when there is no space.
it.each<[string, () => unknown, string[]]>([
  ['the face arrives', () => {}, ['success', 'closed, sent']],
  [
    'it has arrived, though the watch is lost then',
    () => setTimeout(watch.dropConnection, 6 * SECOND),
    ['success', 'closed, sent'],
  ],
  ['it breaks off', () => watch.failNextTransfer('sending'), ['failure', 'closed', FAILURE]],
  ['the watch is lost', () => watch.dropConnection(), ['closed', FAILURE]],
  ['Bluetooth goes off', () => watch.switchBluetooth(false), ['closed', FAILURE]],
  ['the watch is nearly empty', () => watch.setBattery(5), ['failure', 'closed', FAILURE]],
  [
    'the watch is full',
    () => DeviceEventEmitter.emit('face-info', { status: Status.STATUS_UPLOAD_ERROR_NO_SPACE }),
    ['failure', 'closed', 'NO_SPACE'],
  ],
])('stays until %s, and no tile is drawn again', async (_, happens, outcome) => {
  await open();
  // Forgets the drawings from opening, so that only those during the transfer count.
  drawnRow.mockClear();
  await press('Enviar');
  await pass(SECOND);
  expect(screen.getByText(/^Baixando [1-9]0%$/)).toBeOnTheScreen();
  expect(screen.getByText(/^Não feche o pop-up/)).toBeOnTheScreen();
  // Must do nothing, since `closeByUser` is ignored while a face is being sent.
  await press('Fechar');
  expect(happened).not.toHaveBeenCalled();
  // `void` drops what the case returns, such as the timer of the one that loses the watch later.
  await act(async () => void happens());
  // Long enough for the loss after 6 seconds and for the hook's own delays of up to 1.5 seconds.
  await passInSteps(12 * SECOND);
  // Each call has a single argument, so flattening gives the plain sequence of events.
  expect(happened.mock.calls.flat()).toEqual(outcome);
  expect(screen.getByText('Enviar')).toBeOnTheScreen();
  expect(drawnRow).not.toHaveBeenCalled();
});

it('waits for the end of a sync', async () => {
  const app = await open();
  const told = jest.spyOn(BrevanoCore, 'showToast').mockImplementation();
  // Not awaited, so the sync is still running when the button is pressed.
  act(() => app.now().startSync());
  await press('Enviar');
  await pass(SECOND);
  // The label would read 'Baixando' by now if the transfer had begun; the user gets a toast
  // instead.
  expect(screen.getByText('Enviar')).toBeOnTheScreen();
  expect(told).toHaveBeenCalled();
});

it('still calls a failed download a download while the dialog slides away', async () => {
  const app = await showSignedIn(DEVICE_MODEL.KOVA_VESK_GPS, () => useDisplayGalleryContext(actionsOf));
  // `isSending` is fixed here, as it would be for a dialog that has failed but is still on its way
  // out.
  await app.show(<TransferControls label="Enviar" isSending onPress={() => {}} />);
  // Has to be set before the transfer starts, as it applies to the next one.
  watch.failNextTransfer('download');
  await act(async () => app.now().setGalleryWatchFace(FACE));
  await passInSteps(12 * SECOND);
  expect(screen.getByText(/^Baixando/)).toBeOnTheScreen();
});
