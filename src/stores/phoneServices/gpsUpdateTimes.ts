import { dayjs } from 'ui-kit/base';
import { type Shaped, text } from '@/bridge/shape';
import type { DeviceModel } from '@/core/constants/deviceModels';
import { Storage } from '@/core/storage';
import { timeSince } from '@/core/time';
import { reportUnreadable } from '@/watch/reportUnreadable';

export const GPS_UPDATE_KEY = 'gpsUpdate-';

/** How the watch module numbers the assistance files. */
export const GPS_FILE = { OFFLINE: 0, ONLINE: 1, EPO: 3 } as const;

const ONLINE_FILE_HOURS = 4;

/** When a watch last got each of its files, in ISO 8601 with the phone's offset. */
const gpsUpdateTimesShape = { offline: text, online: text } as const;
export type GpsUpdateTimes = Shaped<typeof gpsUpdateTimesShape>;

const keyOf = (model: DeviceModel) => GPS_UPDATE_KEY + model;

export const gpsUpdateTimes = {
  /** A time that isn't stored, or can't be read, is a month ago: its file is due. */
  async read(model: DeviceModel): Promise<GpsUpdateTimes> {
    const stored = await Storage.getJsonData(keyOf(model), gpsUpdateTimesShape).catch(reportUnreadable);
    console.log('GPS UPDATE DATA: ', JSON.stringify(stored), keyOf(model));
    const orMonthAgo = (time?: string) =>
      time && dayjs(time).isValid() ? time : dayjs().subtract(1, 'month').format();
    return { offline: orMonthAgo(stored?.offline), online: orMonthAgo(stored?.online) };
  },

  keep: (model: DeviceModel, times: GpsUpdateTimes) => Storage.persist(keyOf(model), times),

  forget: (model: DeviceModel) => Storage.forget(keyOf(model)),

  /** The times once a file of this kind has reached the watch. */
  after(times: GpsUpdateTimes, kind: number): GpsUpdateTimes {
    const now = dayjs().format();
    if (kind === GPS_FILE.ONLINE) return { ...times, online: now };
    return kind === GPS_FILE.OFFLINE || kind === GPS_FILE.EPO ? { ...times, offline: now } : times;
  },

  due: ({ offline, online }: GpsUpdateTimes) => ({
    offline: !dayjs().isSame(offline, 'day'),
    online: timeSince(online, 'hour') >= ONLINE_FILE_HOURS,
  }),
};
