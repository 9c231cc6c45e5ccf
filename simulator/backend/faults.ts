import type { BackendAnswer, BackendRequest } from './http';
import { expireAccessTokens } from './sessions';
import { state, stateKept, stateLoaded } from './state';

/** What happens to a request instead of its answer. */
interface Fault {
  /** Only to requests whose path begins with it, as "/user/settings". */
  path?: string;
  /** Only to requests of this kind, as "POST". */
  method?: string;
  /** To how many of them; one when left out. */
  times?: number;
  /** The answer takes so many milliseconds longer. */
  delay?: number;
  /** The request gets an answer with this status, and the backend does nothing of what it asks. */
  status?: number;
  /** The connection breaks: the backend never sees the request, and no answer comes. */
  lost?: boolean;
  /** The connection breaks on the way back: the backend does what it is asked, and no answer comes. */
  answerLost?: boolean;
  /** What becomes of the answer's body on its way, as `(steps) => ({ ...steps, total_steps: null })`. */
  changed?: (body: unknown) => unknown;
}

/**
 * `simulator.backend`, in the browser's console and in browser tests:
 *
 *     simulator.backend.codes                                   // what the e-mails with codes would say
 *     simulator.backend.disturb({ path: '/exercises', status: 500, times: 3 })
 */
interface BackendControls {
  /** The confirmation code that each e-mail address (in lower case) was sent last. */
  readonly codes: Readonly<Record<string, string>>;
  /** While it is true every request is lost, as without a network. */
  offline: boolean;
  /** Lets something go wrong with the next requests. Faults that concern the same request come one after the other. */
  disturb(fault: Fault): void;
  /** Forgets the faults that haven't come yet, and goes online. */
  recover(): void;
  /** Ends every access token: the next request has to refresh its own. */
  expireTokens(): Promise<void>;
  /** Publishes new legal texts, which every user has to accept. */
  renewLegalTexts(): Promise<void>;
}

declare global {
  interface Simulator {
    backend: BackendControls;
  }
}

let faults: (Fault & { times: number })[] = [];

export const controls: BackendControls = {
  get codes() {
    return state.codes;
  },
  offline: false,
  disturb(fault) {
    faults.push({ times: 1, ...fault });
  },
  recover() {
    faults = [];
    controls.offline = false;
  },
  async expireTokens() {
    await stateLoaded();
    expireAccessTokens();
    await stateKept();
  },
  async renewLegalTexts() {
    await stateLoaded();
    state.legalVersion += 1;
    await stateKept();
  },
};

/** Why a request gets no answer. */
export class LostConnection extends Error {}

/** The backend's answer to the request, or what the next fault makes of it. */
export async function suffered(
  request: BackendRequest,
  answerOf: (request: BackendRequest) => Promise<BackendAnswer>,
): Promise<BackendAnswer> {
  if (controls.offline) throw new LostConnection();
  const fault = faults.find(
    ({ path = '', method = request.method }) => request.path.startsWith(path) && request.method === method,
  );
  if (!fault) return answerOf(request);
  fault.times -= 1;
  if (fault.times <= 0) faults = faults.filter((other) => other !== fault);
  if (fault.delay) await new Promise((resolve) => setTimeout(resolve, fault.delay));
  if (fault.lost) throw new LostConnection();
  if (fault.status) return { status: fault.status, body: { title: 'Serviço indisponível no momento.' } };
  const given = await answerOf(request);
  if (fault.answerLost) throw new LostConnection();
  return fault.changed ? { ...given, body: fault.changed(given.body) } : given;
}
