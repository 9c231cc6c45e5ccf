import type { Routes } from '../routes';
import { drawing } from './drawing';

const ground = (from: string, to: string) =>
  `<linearGradient id="g" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient><path fill="url(#g)" d="M0 0h500v500H0z"/>`;

const BACKGROUNDS = [
  {
    name: 'Praia',
    image: drawing(
      500,
      500,
      `${ground('#FDBA74', '#0EA5E9')}<circle cx="360" cy="150" r="52" fill="#FEF3C7"/><path fill="#0369A1" d="M0 300q62-34 125 0t125 0t125 0t125 0v200H0z"/><path fill="#FDE68A" d="M0 410q125-48 250 0t250-6v96H0z"/>`,
    ),
    available: true,
  },
  {
    name: 'Montanha',
    image: drawing(
      500,
      500,
      `${ground('#C7D2FE', '#FBCFE8')}<path fill="#6366F1" d="M0 360l130-170l90 110l110-160l170 220v140H0z"/><path fill="#312E81" d="M0 420l170-120l120 90l100-70l110 80v100H0z"/>`,
    ),
    available: true,
  },
  {
    name: 'Cidade',
    image: drawing(
      500,
      500,
      `${ground('#0F172A', '#7C3AED')}<path fill="#020617" d="M0 330h60v-90h70v60h50V170h80v130h40v-80h90v110h40v-60h70v230H0z"/><path stroke="#FDE047" stroke-width="6" stroke-dasharray="6 20" d="M80 270h40M200 210h50M200 240h50M320 260h60M320 290h60"/>`,
    ),
    available: true,
  },
  { name: 'Carnaval', image: drawing(500, 500, ground('#DB2777', '#FACC15')), available: false },
];

export const shareRoutes: Routes = {
  'GET /shareExercise': () => ({ status: 200, body: BACKGROUNDS }),
};
