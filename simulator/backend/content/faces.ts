import { DONE, type Routes } from '../routes';
import * as shapes from '../shapes';
import { drawing } from './drawing';
import { FILES } from './watchFiles';

/** Ground at the top and at the bottom, writing, and what stands out. */
type Colors = readonly [top: string, bottom: string, ink: string, accent: string];

const clockHand = (hours: number, length: number, width: number, color: string) =>
  `<path d="M120 142v-${length}" stroke="${color}" stroke-width="${width}" stroke-linecap="round" transform="rotate(${hours * 30} 120 142)"/>`;

const hourMarks = (length: number, color: string) =>
  Array.from({ length: 12 }, (_, hour) => hour)
    .map(
      (hour) =>
        `<path d="M120 38v${hour % 3 === 0 ? length * 1.8 : length}" stroke="${color}" stroke-width="${hour % 3 === 0 ? 5 : 2.5}" transform="rotate(${hour * 30} 120 142)"/>`,
    )
    .join('');

const arc = (radius: number, share: number, color: string) => {
  const length = 2 * Math.PI * radius;
  const circle = `<circle cx="120" cy="142" r="${radius}" fill="none" stroke="${color}" stroke-width="12"`;
  return `${circle} stroke-opacity=".2"/>${circle} stroke-linecap="round" stroke-dasharray="${length * share} ${length}" transform="rotate(-90 120 142)"/>`;
};

const text = (y: number, size: number, color: string, content: string, weight = 500) =>
  `<text x="120" y="${y}" fill="${color}" font-size="${size}" font-weight="${weight}" text-anchor="middle">${content}</text>`;

/** Each looks at ten past ten, as watches in shop windows do. */
const LOOKS = {
  digital: (ink: string, accent: string) =>
    `${text(150, 76, ink, '10:09', 700)}${text(82, 20, accent, 'SÁB, 26 DEZ')}<path d="M50 186h140" stroke="${ink}" stroke-opacity=".25" stroke-width="8" stroke-linecap="round"/><path d="M50 186h92" stroke="${accent}" stroke-width="8" stroke-linecap="round"/>${text(222, 20, ink, '6.482 passos')}`,
  analog: (ink: string, accent: string) =>
    `${hourMarks(10, ink)}${clockHand(10.15, 52, 9, ink)}${clockHand(1.8, 78, 6, ink)}${clockHand(7, 84, 2.5, accent)}<circle cx="120" cy="142" r="7" fill="${accent}"/>`,
  rings: (ink: string, accent: string) =>
    `${arc(96, 0.72, accent)}${arc(79, 0.55, ink)}${arc(62, 0.86, accent)}${text(154, 36, ink, '10:09', 700)}`,
  tower: (ink: string, accent: string) =>
    `${text(138, 118, ink, '10', 800)}${text(242, 118, accent, '09', 800)}`,
  shore: (ink: string, accent: string) =>
    `<circle cx="176" cy="66" r="26" fill="${accent}"/><path d="M0 200q40-22 80 0t80 0t80 0v84H0z" fill="${ink}" fill-opacity=".35"/><path d="M0 228q40-22 80 0t80 0t80 0v56H0z" fill="${ink}" fill-opacity=".55"/>${text(160, 58, '#fff', '10:09', 300)}`,
} as const;

function preview(look: keyof typeof LOOKS, [top, bottom, ink, accent]: Colors) {
  const ground = `<linearGradient id="g" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient><path fill="url(#g)" d="M0 0h240v284H0z"/>`;
  return drawing(240, 284, ground + LOOKS[look](ink, accent));
}

const NIGHT: Colors = ['#0B0F14', '#0B0F14', '#F8FAFC', '#22D3EE'];
const LIME: Colors = ['#0B0F14', '#18212B', '#E2E8F0', '#A3E635'];
const CORAL: Colors = ['#1F1147', '#0B0F14', '#FDE68A', '#FB7185'];
const SAND: Colors = ['#FEF3C7', '#FCD9A0', '#3F2A14', '#C2410C'];
const PORCELAIN: Colors = ['#FFFFFF', '#E2E8F0', '#0F172A', '#00908C'];
const SEA: Colors = ['#38BDF8', '#0F766E', '#053B50', '#FDE047'];
const DUSK: Colors = ['#F97316', '#7C3AED', '#3B0764', '#FEF08A'];
const FOREST: Colors = ['#14532D', '#052E16', '#DCFCE7', '#FACC15'];

type Face = [id: number, look: keyof typeof LOOKS, colors: Colors];

/** The first section holds what the watches are sold with: their files there end in the same numbers. */
const SECTIONS: [name: string, faces: Face[]][] = [
  [
    'Fixos',
    [
      [1, 'digital', NIGHT],
      [2, 'analog', PORCELAIN],
      [3, 'rings', LIME],
      [4, 'tower', CORAL],
    ],
  ],
  [
    'Litoral',
    [
      [101, 'shore', SEA],
      [102, 'shore', DUSK],
      [103, 'shore', FOREST],
      [104, 'digital', SEA],
      [105, 'tower', SAND],
    ],
  ],
  [
    'Esportivos',
    [
      [201, 'rings', CORAL],
      [202, 'digital', LIME],
      [203, 'rings', NIGHT],
      [204, 'tower', LIME],
    ],
  ],
  [
    'Clássicos',
    [
      [301, 'analog', SAND],
      [302, 'analog', NIGHT],
      [303, 'analog', FOREST],
      [304, 'analog', CORAL],
    ],
  ],
  [
    'Minimalistas',
    [
      [401, 'tower', PORCELAIN],
      [402, 'digital', PORCELAIN],
      [403, 'tower', DUSK],
    ],
  ],
];

const gallery = (slug: string | null) =>
  SECTIONS.map(([name, faces], place) => ({
    id: String(place + 1),
    orderSection: place + 1,
    name,
    watchFaces: faces.map(([id, look, colors], order) => ({
      id: String(id),
      orderWatchFace: order + 1,
      name: `cw${id}`,
      image: `${FILES}/watch_faces/${slug}/cw${id}.bin`,
      preview: preview(look, colors),
      showApp: true,
    })),
  }));

export const faceRoutes: Routes = {
  'GET /watch_faces/watch_faces_by_section': ({ query }) => ({
    status: 200,
    body: { section: gallery(query.get('smart_watch_slug')) },
  }),
  'PUT /watch_faces/download_count': shapes.taking({ id: shapes.text }, () => DONE),
};
