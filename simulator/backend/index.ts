/*
 * Puts the route tables together and leads a request through them. `answer` loads the state, lets
 * a waiting fault interfere, and otherwise has the request answered and the changed state kept.
 * Public routes are tried first; the others need a signed-in account, which is handed to the route
 * along with the time and the path's parameters.
 */
import { accountRoutes, publicAccountRoutes } from './accounts';
import { faceRoutes } from './content/faces';
import { helpRoutes, publicHelpRoutes } from './content/help';
import { legalRoutes } from './content/legal';
import { notificationRoutes } from './content/notifications';
import { runningPlanRoutes } from './content/runningPlan';
import { shareRoutes } from './content/shareBackgrounds';
import { publicStravaRoutes, stravaHostRoutes, stravaRoutes } from './content/strava';
import { trainingVideoRoutes } from './content/trainingVideos';
import { watchFileRoutes } from './content/watchFiles';
import { weatherRoutes } from './content/weather';
import { suffered } from './faults';
import type { BackendAnswer, BackendRequest } from './http';
import { pictureRoutes } from './pictures';
import { recordRoutes } from './records/recordRoutes';
import { type PublicContext, type Routes, refusal } from './routes';
import { signedInAccount } from './sessions';
import { settingsRoutes } from './settings';
import { stateKept, stateLoaded } from './state';

/** What is answered to anybody. */
const publicRoutes: Routes<PublicContext> = {
  ...publicAccountRoutes,
  ...legalRoutes,
  ...publicHelpRoutes,
  ...publicStravaRoutes,
  ...stravaHostRoutes,
};

/** What is answered to whoever is signed in. */
const routes: Routes = {
  ...accountRoutes,
  ...settingsRoutes,
  ...pictureRoutes,
  ...recordRoutes,
  ...notificationRoutes,
  ...helpRoutes,
  ...weatherRoutes,
  ...watchFileRoutes,
  ...faceRoutes,
  ...trainingVideoRoutes,
  ...runningPlanRoutes,
  ...shareRoutes,
  ...stravaRoutes,
};

/** What answers the request in the table, and the parts of the path that it names. */
function matching<Context>(table: Routes<Context>, { method, path }: BackendRequest) {
  // The method stays in the first part, so 'GET /exercises/1' becomes 'GET ', 'exercises' and '1',
  // and one comparison covers method and path.
  const parts = `${method} ${path}`.split('/');
  // The first pattern that fits wins, in the order of the table. A fixed path has to stand before
  // one of equal length with a `:name` in the same place.
  for (const [pattern, route] of Object.entries(table)) {
    const names = pattern.split('/');
    if (names.length !== parts.length) continue;
    // New for each pattern, so that a pattern which fits only halfway leaves no parameters behind.
    const params: Record<string, string> = {};
    const fits = names.every((name, index) => {
      const part = parts[index] ?? '';
      // Decoded only after the split: an encoded slash stays inside its parameter instead of
      // making another part.
      if (name.startsWith(':')) params[name.slice(1)] = decodeURIComponent(part);
      return name.startsWith(':') || name === part;
    });
    if (fits) return { route, params };
  }
}

async function answerOf(request: BackendRequest): Promise<BackendAnswer> {
  const now = new Date();
  // Tried before any look at the token, so that somebody whose session has ended can still sign
  // in.
  const open = matching(publicRoutes, request);
  if (open) return open.route(request, { now, params: open.params });
  const found = matching(routes, request);
  // Comes before the check of the session, so that a route which doesn't exist isn't taken for an
  // expired sign-in.
  if (!found) return refusal(501, `${request.method} ${request.path} não é simulado.`);
  const account = signedInAccount(request.headers.authorization, now);
  if (!account) return refusal(401, 'Sua sessão expirou. Entre novamente.');
  return found.route(request, { account, now, params: found.params });
}

/** Some queries go out by POST as well. */
const onlyAsks = ({ method, path }: BackendRequest) => method === 'GET' || path.endsWith('_by_range');

async function keptAnswerOf(request: BackendRequest) {
  const given = await answerOf(request);
  // Awaited before the answer goes out, so that whoever has the answer can count on the change
  // being kept. A route that changes something must not end in '_by_range', or this step is left
  // out.
  if (!onlyAsks(request)) await stateKept();
  return given;
}

/** The whole backend: what it answers to a request, over its own records. Rejects when no answer comes. */
export async function answer(request: BackendRequest): Promise<BackendAnswer> {
  await stateLoaded();
  // Keeping the state is part of what is passed on here. When only the answer gets lost, the
  // change has already been kept; when a fault replaces the request, no route runs at all.
  return suffered(request, keptAnswerOf);
}
