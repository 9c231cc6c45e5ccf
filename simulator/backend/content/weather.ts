/*
 * Makes up the weather for a place: it takes the nearest city of the list, draws today and the
 * next six days from that city's usual values, and works out the present temperature from the
 * hour. Nothing is stored. Each day is drawn from a seed of its own, so requests agree with one
 * another without sharing any state.
 */
import { dayjs } from 'ui-kit/base';
import type { WeatherAnswer } from '@/core/backend/Weather';
import { seededRandom } from '../../life/seededRandom';
import type { Routes } from '../routes';

/** With the usual lowest and highest temperature of a day, and how likely it rains. */
const CITIES: [name: string, latitude: number, longitude: number, low: number, high: number, rain: number][] =
  [
    ['Manaus', -3.12, -60.02, 24, 32, 0.6],
    ['Belém', -1.46, -48.5, 24, 32, 0.7],
    ['Fortaleza', -3.73, -38.52, 25, 31, 0.3],
    ['Natal', -5.79, -35.21, 24, 30, 0.3],
    ['Recife', -8.05, -34.88, 24, 30, 0.4],
    ['Salvador', -12.97, -38.5, 24, 30, 0.35],
    ['Palmas', -10.18, -48.33, 23, 34, 0.4],
    ['Brasília', -15.79, -47.88, 18, 28, 0.4],
    ['Goiânia', -16.69, -49.26, 19, 31, 0.4],
    ['Cuiabá', -15.6, -56.1, 23, 34, 0.4],
    ['Campo Grande', -20.47, -54.62, 20, 31, 0.4],
    ['Belo Horizonte', -19.92, -43.94, 19, 28, 0.4],
    ['Vitória', -20.32, -40.34, 22, 31, 0.35],
    ['Rio de Janeiro', -22.91, -43.17, 23, 33, 0.35],
    ['São Paulo', -23.55, -46.63, 18, 28, 0.45],
    ['Curitiba', -25.43, -49.27, 15, 25, 0.45],
    ['Florianópolis', -27.6, -48.55, 20, 28, 0.4],
    ['Porto Alegre', -30.03, -51.23, 19, 30, 0.35],
  ];

/** Codes of the weather, as the forecasts of OpenWeather have them. */
const CONDITION = { rain: 500, clear: 800, clouds: 802 };

export const weatherRoutes: Routes = {
  'GET /weather': ({ query }, { now }) => {
    const [latitude, longitude] = [Number(query.get('lat')), Number(query.get('lon'))];
    // Measured in plain degrees, not kilometres, which is enough to rank the cities.
    const distance = ([, north, east]: (typeof CITIES)[number]) =>
      Math.hypot(north - latitude, east - longitude);
    // On a tie the earlier city stays. It is also the first city that stays when a coordinate is
    // no number, since comparisons with NaN are false.
    const nearest = CITIES.reduce((one, other) => (distance(other) < distance(one) ? other : one));
    const [city, , , low, high, likelyRain] = nearest;

    const dayFrom = (days: number) => {
      const date = dayjs(now).add(days, 'day').format('YYYY-MM-DD');
      // The seed is only the city and the date, so tomorrow's forecast is what today shows a day
      // later. The draws below depend on their order: one added in between changes the values
      // after it.
      const { between, chance } = seededRandom(`${city} ${date}`);
      // Moves both ends of the day alike. São Paulo with a change of 2 and rain gets 20 to 27
      // instead of 18 to 28. Highs lie at least 6 degrees above lows in the list, so the 3 taken
      // off for rain never turn them round.
      const change = Math.round(between(-3, 3));
      const rains = chance(likelyRain);
      return {
        dt_txt: `${date} 12:00:00`,
        temp_max: high + change - (rains ? 3 : 0),
        temp_min: low + change,
        condition_id: rains ? CONDITION.rain : chance(0.5) ? CONDITION.clear : CONDITION.clouds,
        rain: rains ? Math.round(between(1, 18)) : 0,
        wind: Math.round(between(5, 22)),
      };
    };

    const today = dayFrom(0);
    // Warmest in the middle of the afternoon.
    const warmth = (1 + Math.cos(((now.getHours() - 15) / 12) * Math.PI)) / 2;
    // With 20 to 28 degrees it is 20 at 3 o'clock, 24 at 9 and 28 at 15. Rain is at least 1 on a
    // rainy day, so `rain > 0` is the same as "it rains".
    const body: WeatherAnswer = {
      temperature: Math.round(today.temp_min + (today.temp_max - today.temp_min) * warmth),
      max: today.temp_max,
      min: today.temp_min,
      wind: today.wind,
      humidity: today.rain > 0 ? 84 : 58,
      rain: today.rain,
      condition_id: today.condition_id,
      city,
      forecasts: [1, 2, 3, 4, 5, 6].map(dayFrom),
    };
    return { status: 200, body };
  },
};
