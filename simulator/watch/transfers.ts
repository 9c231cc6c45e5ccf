import {
  deviceConnectStates,
  BrevanoWatchFaceTransferEventStatus as Face,
  BrevanoFirmwareUpgradeStatus as Firmware,
} from '@/bridge/codes';
import type { NativeWatchModule } from '@/bridge/nativeWatchModule';
import type { FirmwareFile } from '@/bridge/records';
import { carriedOut, emit, wait } from './answers';
import { connect, loseConnection, reportConnection } from './connection';
import { pairedWatch, remember, state } from './state';

const { connected, inDFU } = deviceConnectStates;

/** Stands in the firmware's address as well. */
const VERSION = /\d+\.\d+\.\d+/;
const FACES_AT_MOST = 8;
const LOWEST_BATTERY = 15;

/** Milliseconds for a tenth of each phase: the phone fetches a file, then the watch gets it. */
const PACE = { download: 150, sending: 450 };
export type Phase = keyof typeof PACE;

const canReceive = () => !state.silent && (state.connection === connected || state.connection === inDFU);

/** Tells the percentage of a phase as it grows. False when the phase broke off. */
async function isThrough(phase: Phase, tell: (percent: number) => void) {
  for (let percent = 0; percent <= 100; percent += 10) {
    await wait(PACE[phase]);
    if (phase === 'sending' && !canReceive()) return false;
    if (phase === state.failingPhase && percent > 30) {
      state.failingPhase = undefined;
      return false;
    }
    tell(percent);
  }
  return true;
}

async function updateFirmware(files: FirmwareFile[]) {
  const watch = pairedWatch();
  if (!watch) return;
  const tell = (status: Firmware, percent = 0) =>
    emit('firmware-status-v2', { status, info: watch.numberAsSent(percent) });

  tell(Firmware.DOWNLOAD_FIRMWARE_STARTED);
  const hasAddresses = files.length > 0 && files.every(({ fileUrl }) => fileUrl);
  const isFetched =
    hasAddresses &&
    (await isThrough('download', (percent) => tell(Firmware.DOWNLOAD_FIRMWARE_IN_PROGRESS, percent)));
  if (!isFetched) return tell(Firmware.DOWNLOAD_FIRMWARE_ERROR);

  tell(Firmware.FIRMWARE_UPDATE_STARTED);
  const isSent = await isThrough('sending', (percent) => tell(Firmware.FIRMWARE_UPDATE_IN_PROGRESS, percent));
  state.waitsForFirmware = !isSent;
  if (!isSent) {
    if (canReceive()) reportConnection(inDFU);
    return tell(Firmware.FIRMWARE_UPDATE_ERROR);
  }
  const version = files.map(({ fileUrl }) => fileUrl.match(VERSION)?.[0]).find(Boolean);
  if (version) watch.memory.firmware = watch.memory.firmware.replace(VERSION, version);
  remember();
  tell(Firmware.FIRMWARE_UPDATE_SUCCESSFULLY);
  // The watch starts anew.
  loseConnection();
  connect();
}

async function sendFace(fileName: string) {
  const watch = pairedWatch();
  if (!watch) return;
  const { memory } = watch;
  const tell = (status: Face, progress?: number) => emit('face-info', { status, progress });

  if (!(await isThrough('download', (percent) => tell(Face.STATUS_UPLOAD_DOWNLOADING_FILE, percent))))
    return tell(Face.STATUS_UPLOAD_GENERIC_ERROR);
  if (memory.battery < LOWEST_BATTERY) return tell(Face.STATUS_UPLOAD_ERROR_LOW_BATTERY);
  const others = memory.faces.filter((name) => name !== fileName);
  if (others.length >= FACES_AT_MOST) return tell(Face.STATUS_UPLOAD_ERROR_NO_SPACE);
  if (!(await isThrough('sending', (percent) => tell(Face.STATUS_UPLOAD_SENDING, percent))))
    return tell(Face.STATUS_UPLOAD_GENERIC_ERROR);
  memory.faces = [...others, fileName];
  remember();
  tell(Face.STATUS_UPLOAD_SUCCESS);
}

async function updateGps(type: string, startedByUser: boolean) {
  const watch = pairedWatch();
  if (!watch) return;
  const tell = (progress: number) => emit('agps-update-progress', { progress: watch.numberAsSent(progress) });

  emit('agps-update-start', null);
  const isDone =
    (await isThrough('download', (percent) => tell(percent / 2))) &&
    (await isThrough('sending', (percent) => tell(50 + percent / 2)));
  if (!isDone) emit('agps-update-fail', null);
  else emit(startedByUser ? 'agps-update-user-success' : 'agps-update-success', { type });
}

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
  changeWatchFace: inBackground(({ fileName }) => sendFace(fileName)),
  changeWatchPhotoV2: inBackground(({ slotPosition }) => sendFace(`custom_${slotPosition}`)),

  updateAGPS: inBackground((_fileUrl, kind, startedByUser) => updateGps(String(kind), startedByUser)),
  updateEPOGPS: inBackground(() => updateGps('3', true)),
} satisfies Partial<NativeWatchModule>;
