/*
 * Keeps two independent things in one record of the account: a document of settings and the
 * speedometer's list. Each is answered with a 404 until it has been saved for the first time.
 */
import { aText, taking } from './demands';
import { bodyOf, DONE, type Routes, recordsOf, refusal } from './routes';

interface Settings {
  /** The values as the app writes them: most of them as text. */
  document?: object;
  speedometer?: string[];
}

const NOTHING_YET = refusal(404, 'Nenhuma configuração salva.');

export const settingsRoutes: Routes = {
  'GET /user/settings': (_request, { account }) => {
    const { document } = recordsOf<Settings>(account, 'settings', {});
    return document ? { status: 200, body: document } : NOTHING_YET;
  },

  'POST /user/settings': (request, { account }) => {
    // Replaces the whole document, without merging it into the former one. A request without a
    // body leaves an empty object, which is then answered with 200.
    recordsOf<Settings>(account, 'settings', {}).document = bodyOf(request);
    return DONE;
  },

  'GET /user/speedometer': (_request, { account }) => {
    const { speedometer } = recordsOf<Settings>(account, 'settings', {});
    return speedometer ? { status: 200, body: { speedometer } } : NOTHING_YET;
  },

  'PATCH /user/speedometer': taking({ speedometer: [aText] }, ({ speedometer }, { account }) => {
    recordsOf<Settings>(account, 'settings', {}).speedometer = speedometer;
    return { status: 200, body: { speedometer } };
  }),
};
