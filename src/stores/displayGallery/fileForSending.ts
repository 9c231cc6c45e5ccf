import { BrevanoCore } from '@/bridge/BrevanoCore';
import { hasTrait } from '@/core/capabilities';
import { DEVICE_MODEL, type DeviceModel } from '@/core/constants/deviceModels';
import { isPhotoFile, isSameId, type WatchFace } from './faces';

/** The file of whatever gallery face the app sent last, on watches that keep only one. */
const SENT_FILE = 'watch';

/** The name by which a watch is asked for one of its files. */
export const nameForWatch = (model: string | null, fileName: string) =>
  hasTrait(model, 'numbersFaces') ? `local_${fileName.replace(/\D/g, '')}` : fileName;

export const filesOnWatch = async () => (await BrevanoCore.getListWatchFace())?.fileNameList ?? [];

/** A file's number is a face's `id` only where the app has named the file after it. */
const holds =
  ({ id, name }: WatchFace) =>
  (fileName: string) =>
    fileName === name ||
    (!fileName.includes('cw') &&
      !isPhotoFile(fileName) &&
      fileName.match(/\d+/g)?.some((number) => isSameId(number, id)));

/** What some models need first. The others keep a face under its own name. */
const PREPARATIONS: Readonly<Record<DeviceModel, ((face: WatchFace) => Promise<string | undefined>) | null>> =
  {
    [DEVICE_MODEL.SELA_GPS]: null,
    [DEVICE_MODEL.SELA_SPORT]: null,
    [DEVICE_MODEL.KOVA]: null,
    [DEVICE_MODEL.KOVA_VESK_GPS]: null,
    [DEVICE_MODEL.KOVA_VESK_PIRO]: null,
    [DEVICE_MODEL.TARN]: async () => SENT_FILE,

    async [DEVICE_MODEL.KOVA_GPS]() {
      const last = (await filesOnWatch()).find((fileName) => fileName.includes(SENT_FILE));
      if (last) await BrevanoCore.deleteWatchFaceByName(last);
      return SENT_FILE;
    },

    async [DEVICE_MODEL.KOVA_VESK](face) {
      const file = (await filesOnWatch()).find(holds(face));
      if (file) {
        await BrevanoCore.setWatchFaceByName(file);
        return undefined;
      }
      console.log('Enviando: ', face);
      return face.name?.includes('cw') ? face.name : String(face.id);
    },
  };

/**
 * Readies the watch for a face, and answers the name under which it is to keep it; nothing when the watch had the face
 * already, and shows it now.
 */
export async function fileForSending(model: DeviceModel | null, face: WatchFace) {
  const prepare = model && PREPARATIONS[model];
  return prepare ? prepare(face) : face.name || SENT_FILE;
}
