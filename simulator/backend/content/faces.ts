/*
 * Serves the gallery of watch faces, built anew from SECTIONS for the slug in the query, and
 * accepts download counts without keeping them.
 */
import { aText, taking } from '../demands';
import { DONE, type Routes } from '../routes';
import pictures from './pictures.json';
import { FILES } from './watchFiles';

/** The first section holds what the watches are sold with: their files there end in the same numbers. */
const SECTIONS = [
  { name: 'Fixos', faces: [1, 2, 3, 4] },
  { name: 'Litoral', faces: [101, 102, 103, 104, 105] },
  { name: 'Esportivos', faces: [201, 202, 203, 204] },
  { name: 'Clássicos', faces: [301, 302, 303, 304] },
  { name: 'Minimalistas', faces: [401, 402, 403] },
] as const;

/**
 * Orders count from 1 within their own list: face 102 is the second of section 2, with the name
 * cw102. Each number listed in SECTIONS also needs a picture under the key face plus that number.
 */
const gallery = (slug: string | null) =>
  SECTIONS.map(({ name, faces }, place) => ({
    id: String(place + 1),
    orderSection: place + 1,
    name,
    watchFaces: faces.map((id, order) => ({
      id: String(id),
      orderWatchFace: order + 1,
      name: `cw${id}`,
      image: `${FILES}/watch_faces/${slug}/cw${id}.bin`,
      preview: pictures[`face${id}`],
      showApp: true,
    })),
  }));

/**
 * The slug only goes into the file addresses; the sections are the same for every model.
 */
export const faceRoutes: Routes = {
  'GET /watch_faces/watch_faces_by_section': ({ query }) => ({
    status: 200,
    body: { section: gallery(query.get('smart_watch_slug')) },
  }),
  'PUT /watch_faces/download_count': taking({ id: aText }, () => DONE),
};
