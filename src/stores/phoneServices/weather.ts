/*
 * Gives the paired watch its weather: the kept list while it is younger than 30 minutes, otherwise
 * a new one for the phone's position. `syncWeather` takes hold of the present stay and hands it
 * on, and the stay is looked at again after each wait, so that a list begun in one stay is neither
 * kept nor sent in the next. A failed fetch empties the weather on the watch but leaves the kept
 * list alone.
 */
import { dayjs, system } from 'ui-kit/base';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { type WatchWeather, watchWeather } from '@/bridge/records';
import { Weather, type WeatherAnswer } from '@/core/backend/Weather';
import { asError } from '@/core/reasonOf';
import { Storage } from '@/core/storage';
import { containerStore } from '@/core/store';
import { timeSince } from '@/core/time';
import { currentPosition, type Position } from '@/platform/permissions/currentPosition';
import { crashReporting } from '@/platform/services/crashReporting';
import { reportUnreadable } from '@/watch/reportUnreadable';
import { useWatchStay, type WatchStay } from './useWatchStay';

const KEY = 'weather';
const TIME_FORMAT = 'YYYY-MM-DD HH:mm';
const FRESH_MINUTES = 30;
/** Milliseconds. */
const POSITION_LIMIT = 5000;

/**
 * The default covers undefined only; null already becomes 0 in `Math.ceil`. The `|| 0` turns NaN
 * into 0, and also the -0 that comes from -0.5.
 */
const roundedUp = (value = 0) => Math.ceil(value) || 0;

function weatherListOf(answer: WeatherAnswer): WatchWeather[] {
  const blank = { temperature: 0, wind: 0, humidity: 0, visibility: 0, uvi: 0, rain: 0 };
  // The present weather has to come first: `freshWeather` measures the age of the whole list by
  // the `datetime` of this entry.
  return [
    {
      ...blank,
      datetime: dayjs().format(TIME_FORMAT),
      temperature: roundedUp(answer.temperature),
      max: roundedUp(answer.max),
      min: roundedUp(answer.min),
      wind: roundedUp(answer.wind),
      humidity: roundedUp(answer.humidity),
      rain: roundedUp(answer.rain),
      icon: roundedUp(answer.condition_id),
      locationName: answer.city,
    },
    ...answer.forecasts.map((forecast) => ({
      ...blank,
      datetime: forecast.dt_txt,
      max: roundedUp(forecast.temp_max),
      min: roundedUp(forecast.temp_min),
      icon: roundedUp(forecast.condition_id),
      locationName: answer.city,
    })),
  ];
}

/** The kept list, while it is fresh. */
async function freshWeather() {
  const list = await Storage.getJsonData(KEY, [watchWeather]).catch(reportUnreadable);
  if (!list?.[0]) return;
  return timeSince(dayjs(list[0].datetime, TIME_FORMAT), 'minute') < FRESH_MINUTES ? list : undefined;
}

function send(list: WatchWeather[]) {
  BrevanoCore.syncWeather(list);
  console.log('Weather Sincronizado com sucesso!');
}

async function weatherRequestAndSave(stay: WatchStay) {
  // Declared outside the `try` so that the `catch` can tell whether the place had been found.
  let position: Position | undefined;
  try {
    position = await currentPosition({ highAccuracy: system.isIos, timeLimit: POSITION_LIMIT });
    if (stay.isOver) return;
    const list = weatherListOf(await Weather.getWeather(position.latitude, position.longitude));
    if (stay.isOver) return;
    Storage.persist(KEY, list);
    send(list);
  } catch (error) {
    if (stay.isOver) return;
    console.log('Erro ao sincronizar Weather! ', error);
    BrevanoCore.syncWeather([]);
    // A phone that doesn't tell where it is has no fault to report.
    if (position) crashReporting.recordError(asError(error));
  }
}

function useWeatherData() {
  const presentStay = useWatchStay();

  return {
    actions: {
      /** Hands the watch the kept weather, or starts to fetch a newer one: that isn't waited for. */
      async syncWeather() {
        // Taken before the first wait. Read after it, this could already be the next stay, and the
        // check below would let the list through.
        const stay = presentStay();
        const list = await freshWeather();
        if (stay.isOver) return;
        if (list) send(list);
        else void weatherRequestAndSave(stay);
      },
    },
  };
}

export const [WeatherStoreProvider, useWeatherContext] = containerStore(useWeatherData);

export { useWeatherData as __useWeatherData };
