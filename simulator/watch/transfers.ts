/*
 * Plays the transfers of firmware, watch faces and GPS files as timed steps that report their
 * percentage in events. The methods that start one return at once, so the app learns the outcome
 * from the events alone. Each transfer takes the paired watch at its start and runs a download and
 * then a sending phase through `isThrough`; while sending, it goes on checking that this same
 * watch can still be reached. GPS files wait for each other in `state.gpsTransfers`, whereas the
 * other transfers don't queue.
 */
import {
  deviceConnectStates,
  BrevanoWatchFaceTransferEventStatus as Face,
  BrevanoFirmwareUpgradeStatus as Firmware,
} from '@/bridge/codes';
import type { NativeWatchModule } from '@/bridge/nativeWatchModule';
import type { FirmwareFile } from '@/bridge/records';
import { carriedOut, emit, wait, watchInTouch } from './answers';
import { connect, loseConnection, reportConnection } from './connection';
import { type PairedWatch, pairedWatch, remember, state } from './state';

const { connected, inDFU } = deviceConnectStates;

/** Stands in the firmware's address as well. */
const VERSION = /\d+\.\d+\.\d+/;
const FACES_AT_MOST = 8;
const LOWEST_BATTERY = 15;

/** Milliseconds for a tenth of each phase: the phone fetches a file, then the watch gets it. */
const PACE = { download: 150, sending: 450 };
export type Phase = keyof typeof PACE;

/** Another watch may have been paired meanwhile. */
const isInTouch = ({ address }: PairedWatch) => watchInTouch()?.address === address;

/**
 * A watch that a broken update left in `inDFU` can still take the next one, unless it is silent.
 */
const takesFirmware = (watch: PairedWatch) =>
  isInTouch(watch) || (state.paired === watch.address && state.connection === inDFU && !state.silent);

/** Tells the percentage of a phase as it grows. False when the phase broke off. */
async function isThrough(phase: Phase, tell: (percent: number) => void, canGoOn = () => true) {
  // Eleven steps, from 0 to 100: a full download takes 11 × 150 = 1650 ms and a full sending 4950
  // ms.
  for (let percent = 0; percent <= 100; percent += 10) {
    await wait(PACE[phase]);
    // Asked after the wait, so a connection lost during it ends the phase before another
    // percentage is told.
    if (!canGoOn()) return false;
    // A phase that is set to fail tells 0, 10, 20 and 30, and breaks off at 40.
    if (phase === state.failingPhase && percent > 30) {
      // Cleared on use, so that the next attempt gets through.
      state.failingPhase = undefined;
      return false;
    }
    tell(percent);
  }
  return true;
}

async function updateFirmware(files: FirmwareFile[]) {
  const watch = pairedWatch();
  const tell = (status: Firmware, percent = 0) =>
    emit('firmware-status-v2', { status, info: watch?.numberAsSent(percent) ?? percent });
  if (!watch) return tell(Firmware.FIRMWARE_UPDATE_ERROR);

  tell(Firmware.DOWNLOAD_FIRMWARE_STARTED);
  // `every` is true for an empty list, hence the check of the length.
  const hasAddresses = files?.length > 0 && files.every(({ fileUrl }) => fileUrl);
  const isFetched =
    hasAddresses &&
    (await isThrough('download', (percent) => tell(Firmware.DOWNLOAD_FIRMWARE_IN_PROGRESS, percent)));
  if (!isFetched) return tell(Firmware.DOWNLOAD_FIRMWARE_ERROR);
  // The download needs the phone alone, so the watch is first looked for here.
  if (!takesFirmware(watch)) return tell(Firmware.FIRMWARE_UPDATE_ERROR);

  // From its first byte on: the app may be closed in the middle.
  watch.memory.waitsForFirmware = true;
  remember();
  tell(Firmware.FIRMWARE_UPDATE_STARTED);
  const isSent = await isThrough(
    'sending',
    (percent) => tell(Firmware.FIRMWARE_UPDATE_IN_PROGRESS, percent),
    () => takesFirmware(watch),
  );
  if (!isSent) {
    // A watch that is still connected changes to `inDFU`, from where `takesFirmware` admits a new
    // attempt. If the connection was lost, it stays as it is.
    if (state.paired === watch.address && state.connection === connected) reportConnection(inDFU);
    return tell(Firmware.FIRMWARE_UPDATE_ERROR);
  }
  watch.memory.waitsForFirmware = false;
  // The first address with a version in it decides. Only the digits are exchanged: with 2.1.0 in
  // the address, a firmware called X_1.0.3 becomes X_2.1.0, and without a version the name stays.
  const version = files.map(({ fileUrl }) => fileUrl.match(VERSION)?.[0]).find(Boolean);
  if (version) watch.memory.firmware = watch.memory.firmware.replace(VERSION, version);
  remember();
  tell(Firmware.FIRMWARE_UPDATE_SUCCESSFULLY);
  // The watch starts anew.
  loseConnection();
  connect();
}

async function sendFace(fileName: string, address: string) {
  const watch = pairedWatch();
  const tell = (status: Face, progress?: number) => emit('face-info', { status, progress });

  const isFetched =
    watch &&
    address &&
    (await isThrough('download', (percent) => tell(Face.STATUS_UPLOAD_DOWNLOADING_FILE, percent)));
  // A missing watch or address ends here too, with the same error as a broken download.
  if (!isFetched || !isInTouch(watch)) return tell(Face.STATUS_UPLOAD_GENERIC_ERROR);
  const { memory, dropsOldestFace } = watch;
  // Checked between download and sending: 14 percent is refused, 15 is enough.
  if (memory.battery < LOWEST_BATTERY) return tell(Face.STATUS_UPLOAD_ERROR_LOW_BATTERY);
  // A function, because the faces may change during the sending. It leaves out the face being
  // sent, so replacing one that is already there needs no further place.
  const others = () => memory.faces.filter((name) => name !== fileName);
  if (others().length >= FACES_AT_MOST && !dropsOldestFace) return tell(Face.STATUS_UPLOAD_ERROR_NO_SPACE);
  const isSent = await isThrough(
    'sending',
    (percent) => tell(Face.STATUS_UPLOAD_SENDING, percent),
    () => isInTouch(watch),
  );
  if (!isSent) return tell(Face.STATUS_UPLOAD_GENERIC_ERROR);
  // The new face goes last, even if it was there before. With eight others that makes nine names,
  // and the first, which is the oldest, falls away.
  memory.faces = [...others(), fileName].slice(-FACES_AT_MOST);
  remember();
  tell(Face.STATUS_UPLOAD_SUCCESS);
}

interface GpsFile {
  type: string;
  hasAddress: boolean;
  startedByUser: boolean;
}

async function sendGpsFile(watch: PairedWatch | undefined, { type, hasAddress, startedByUser }: GpsFile) {
  // Without a watch or an address the failure comes with no start event before it.
  if (!watch || !hasAddress) return emit('agps-update-fail', null);
  const tell = (progress: number) => emit('agps-update-progress', { progress: watch.numberAsSent(progress) });

  emit('agps-update-start', null);
  // Both phases share one scale: the download fills 0 to 50 and the sending 50 to 100, so 40
  // percent of the sending is told as 70.
  const isDone =
    (await isThrough('download', (percent) => tell(percent / 2))) &&
    (await isThrough(
      'sending',
      (percent) => tell(50 + percent / 2),
      () => isInTouch(watch),
    ));
  if (!isDone) emit('agps-update-fail', null);
  else emit(startedByUser ? 'agps-update-user-success' : 'agps-update-success', { type });
}

/** The app asks for the second file while the first is on its way. */
function queueGpsFile(file: GpsFile) {
  // Taken when the file is asked for and not when its turn comes, so a file that waited isn't sent
  // to a watch paired since.
  const watch = pairedWatch();
  // The error is caught inside the chain, since a rejected promise would keep the later files from
  // starting.
  state.gpsTransfers = state.gpsTransfers.then(() => sendGpsFile(watch, file)).catch(console.error);
  return state.gpsTransfers;
}

/**
 * Returns nothing to wait for; an error of the transfer ends up in the console.
 */
const inBackground =
  <Arguments extends unknown[]>(transfer: (...values: Arguments) => Promise<unknown>) =>
  (...values: Arguments) => {
    wait(100)
      .then(() => transfer(...values))
      .catch(console.error);
  };

export const transfers = {
  updateFirmwareV2: inBackground((file) => updateFirmware([file])),
  updateFirmwareSequential: inBackground(updateFirmware),

  getListWatchFace: () => carriedOut(({ memory }) => ({ fileNameList: memory.faces })),
  deleteWatchFaceByName: (fileName) =>
    carriedOut(({ memory }) => {
      memory.faces = memory.faces.filter((name) => name !== fileName);
    }),
  changeWatchFace: inBackground(({ fileName, imageUrl }) => sendFace(fileName, imageUrl)),
  changeWatchPhotoV2: inBackground(({ slotPosition, userImageUrl }) =>
    sendFace(`custom_${slotPosition}`, userImageUrl),
  ),

  updateAGPS: inBackground((fileUrl, kind, startedByUser) =>
    queueGpsFile({ type: String(kind), hasAddress: Boolean(fileUrl), startedByUser }),
  ),
  // The module knows itself where this file is.
  updateEPOGPS: inBackground(() => queueGpsFile({ type: '3', hasAddress: true, startedByUser: true })),
} satisfies Partial<NativeWatchModule>;
