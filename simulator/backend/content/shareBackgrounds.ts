/*
 * Lists the backgrounds for sharing an exercise, the same for each request; the last one is marked
 * as not available, so the app meets both cases.
 */
import type { Routes } from '../routes';
import pictures from './pictures.json';

const BACKGROUNDS = [
  { name: 'Praia', image: pictures.beachBackground, available: true },
  { name: 'Montanha', image: pictures.mountainBackground, available: true },
  { name: 'Cidade', image: pictures.cityBackground, available: true },
  { name: 'Carnaval', image: pictures.carnivalBackground, available: false },
];

export const shareRoutes: Routes = {
  'GET /shareExercise': () => ({ status: 200, body: BACKGROUNDS }),
};
