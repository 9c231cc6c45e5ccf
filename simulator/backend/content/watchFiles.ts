/*
 * Tells a watch where to load its firmware and its GPS assistance data from. Both firmware routes
 * share one check, which looks up the model's version, compares it with the one the watch reports,
 * and adds the members that differ: a single zip file, or a list of files. No route here reads or
 * changes an account's records.
 */
import type { FirmwareInfo } from '@/core/backend/Firmware';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { DONE, type PublicContext, type Route, type Routes } from '../routes';
import { modelOf } from './modelOf';

export const FILES = 'https://files.orvalen.example';

/** The newest firmware of each model: one newer than its watch has in `simulator/watch/watches.ts` is offered. */
const FIRMWARE: Readonly<Record<DeviceModel, string>> = {
  [DEVICE_MODEL.SELA_GPS]: '1.5.0',
  [DEVICE_MODEL.SELA_SPORT]: '1.0.19',
  [DEVICE_MODEL.KOVA]: '1.2.6',
  [DEVICE_MODEL.KOVA_VESK]: '2.1.0',
  [DEVICE_MODEL.KOVA_VESK_GPS]: '2.2.0',
  [DEVICE_MODEL.KOVA_GPS]: '1.7.0',
  [DEVICE_MODEL.TARN]: '1.4.0',
  [DEVICE_MODEL.KOVA_VESK_PIRO]: '1.2.0',
};

const DESCRIPTION =
  'Nesta versão: batimentos mais precisos durante os exercícios, bateria que dura mais com a tela sempre ligada e correções na vibração dos alarmes.';

/**
 * Compares number by number, and the first difference decides: '1.10.0' against '1.9.3' gives 0,
 * 1, -3, so it is newer, though as text it would sort before. A part that the current version
 * lacks counts as 0. A first difference that is NaN isn't above 0, so nothing is offered.
 */
function isNewer(offered: string, current: string) {
  const parts = current.split('.').map(Number);
  const difference = offered.split('.').map((part, index) => Number(part) - (parts[index] ?? 0));
  return (difference.find((step) => step !== 0) ?? 0) > 0;
}

/** Answers only when there is something newer; `files` tells what the watch is to load. */
const firmwareCheck =
  (files: (folder: string) => Omit<FirmwareInfo, 'version' | 'size' | 'description'>): Route<PublicContext> =>
  ({ query }) => {
    const slug = query.get('smartWatchSlug') ?? '';
    const model = modelOf(slug);
    const version = model && FIRMWARE[model];
    // An unknown model and a watch that is up to date get the same answer.
    if (!version || !isNewer(version, query.get('firmwareVersion') ?? '')) return DONE;
    const body = { version, description: DESCRIPTION, ...files(`${FILES}/firmware/${slug}/${version}`) };
    return { status: 200, body };
  };

/**
 * `file_items` keeps this order, and `size_bytes` is the sum of the sizes, here 2,415,001, so a
 * changed size needs no second edit.
 */
const SEQUENCE = [
  { name: 'sistema.bin', md5: '5f2b0c4be3a1d7f0934c86a2f1d95e07', size: 1_468_006 },
  { name: 'fontes.bin', md5: 'c1a94e7d20f85b36e4d7a90b13f6c258', size: 734_003 },
  { name: 'sensores.bin', md5: '08d3f6a7b59c41e2a7f0c5de9b6148f3', size: 212_992 },
];

/**
 * The slug goes into the address as it came, without a look at the known models. Both GPS routes
 * give the same two addresses.
 */
const assistance: Route<PublicContext> = ({ query }) => {
  const folder = `${FILES}/gps/${query.get('smartWatchSlug')}`;
  return { status: 200, body: { offlineUrl: `${folder}/offline.ubx`, onlineUrl: `${folder}/online.ubx` } };
};

/** The addresses of what a watch loads. */
export const watchFileRoutes: Routes = {
  'GET /firmwares/check_update_firmware': firmwareCheck((folder) => ({
    size_bytes: 2_415_919,
    zipfile: `${folder}/firmware.zip`,
    md5: '9e107d9d372bb6826bd81d3542a419d6',
  })),
  'GET /firmware_sequential/check_update_firmware': firmwareCheck((folder) => ({
    size_bytes: SEQUENCE.reduce((total, { size }) => total + size, 0),
    file_items: SEQUENCE.map(({ name, md5, size }) => ({ file_url: `${folder}/${name}`, md5, size })),
  })),
  'GET /gps/agps': assistance,
  'GET /gps/epo': assistance,
};
