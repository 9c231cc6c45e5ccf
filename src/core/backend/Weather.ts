import { address } from './address';
import { body, titleText } from './answers';
import { apiV4 } from './client';

export interface WeatherForecast {
  dt_txt: string;
  temp_max: number;
  temp_min: number;
  condition_id: number;
}

export interface WeatherAnswer {
  temperature: number;
  max: number;
  min: number;
  wind: number;
  humidity: number;
  rain: number;
  condition_id: number;
  city: string;
  forecasts: WeatherForecast[];
}

export const Weather = {
  getWeather: (lat: number, lon: number) =>
    apiV4.get<WeatherAnswer>(address('weather', { lat, lon })).then(body, titleText),
};
