import { containerStore } from '@/core/store';

export function __useWeatherData() {
  return { actions: {} };
}

export const [WeatherStoreProvider, useWeatherContext] = containerStore(__useWeatherData);
