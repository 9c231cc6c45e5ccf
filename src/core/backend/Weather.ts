import { figure, required, type Shaped, text } from '@/bridge/shape';
import { address } from './address';
import { bodyAs, titleText } from './answers';
import { apiV4 } from './client';

const weather = {
  temperature: figure,
  max: figure,
  min: figure,
  wind: figure,
  humidity: figure,
  rain: figure,
  condition_id: figure,
  city: text,
  /** Without any the watch would show the present weather for days. */
  forecasts: required([{ dt_txt: required(text), temp_max: figure, temp_min: figure, condition_id: figure }]),
} as const;

export type WeatherAnswer = Shaped<typeof weather>;

export const Weather = {
  getWeather: (lat: number, lon: number) =>
    apiV4.get(address('weather', { lat, lon })).then(bodyAs(weather)).catch(titleText),
};
