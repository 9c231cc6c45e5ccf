import axios, {
  type AxiosAdapter,
  AxiosError,
  type AxiosResponse,
  CanceledError,
  type InternalAxiosRequestConfig,
  isAxiosError,
} from 'axios';
import { googleSignIn } from '@/platform/services/googleSignIn';
import { sleep } from '../async';
import { buildSettings } from '../buildSettings';
import { TOKEN_KEYS } from '../constants/account';
import { URL_WITHOUT_AUTH } from '../constants/api';
import { Storage } from '../storage';

const REFRESH_URL = '/user/refresh-token';

// A build without a server's address talks to a backend in software, which no release contains.
const loadSimulator = process.env.EXPO_PUBLIC_TRIAL
  ? () => import('simulator/backend/httpAdapter')
  : undefined;

const adapter: AxiosAdapter | undefined =
  loadSimulator && !buildSettings.BASE_URL
    ? async (config) => (await loadSimulator()).simulatedHttp(config)
    : undefined;

/** Where the backend's addresses begin. */
export const apiAddress = `${buildSettings.BASE_URL ?? ''}/api/v4`;

/** What is no JSON fails. */
const JSON_ONLY = { responseType: 'json', transitional: { silentJSONParsing: false } } as const;

/** The client of the app's backend. */
export const apiV4 = axios.create({
  ...JSON_ONLY,
  baseURL: apiAddress,
  headers: { 'Content-Type': 'application/json', Accept: 'application/json' },
  timeout: 5000,
  timeoutErrorMessage: 'Tempo de resposta excedido',
  // A failure carries its request: written down, it must tell neither the user's token nor what he sent.
  redact: ['Authorization', 'data'],
  ...(adapter && { adapter }),
});

/** The settings of a request with a large body, which takes its time on a weak net: a week of heart rates is 150 KB. */
export const UPLOAD = { timeout: 60000 };

/** The settings of a request that counts only once, and is done even where nobody waits for its answer any more. */
export const SLOW = { timeout: 60000 };

/** The options of an upload whose body is a form with files. */
export const MULTIPART = { ...UPLOAD, headers: { 'Content-Type': 'multipart/form-data' } };

/** The settings of a request whose answer may be a plain text. */
export const TEXT = { transitional: { silentJSONParsing: true } };

/** A client for other hosts: it knows nothing of the user. */
export const plainClient = axios.create({ ...JSON_ONLY, timeout: 15000, ...(adapter && { adapter }) });

googleSignIn.configure({ webClientId: buildSettings.GOOGLE_WEBCLIENT_ID, offlineAccess: true });

/** Changes when the user does: what was begun before concerns nobody any more. */
let session = 0;
let sessionUserId: string | undefined;

interface Access {
  token: string;
  /** What gets the next one: the phone may have no room to keep it. */
  refreshToken: string | null;
  /** The newest try to get it. */
  refresh?: Promise<void>;
  /** The same, as long as it is waited for. */
  refreshing?: Promise<void>;
}

let access: Access | undefined;

type Request = InternalAxiosRequestConfig & { _session?: number; _retry?: boolean };

// In the same turn in which the request gets its user's token.
apiV4.interceptors.request.use((request: Request) => Object.assign(request, { _session: session }), null, {
  synchronous: true,
});

/** Some networks answer every request with a page of their own, until their user has signed in there. */
const isForeignPage = ({ data }: AxiosResponse) =>
  typeof data === 'string' && data.trimStart().startsWith('<');

/** An answer that comes after its user has left would fill the stores that were just emptied. */
function unlessLeft(answer: AxiosResponse) {
  if ((answer.config as Request)._session !== session) throw new CanceledError();
  return answer;
}

apiV4.interceptors.response.use(unlessLeft, (failure) => {
  if (!isAxiosError(failure) || !failure.response) throw failure;
  // The backend hasn't said a word: neither that there is no such record, nor that a token is void.
  if (isForeignPage(failure.response))
    throw new AxiosError('Resposta de outra rede', AxiosError.ERR_NETWORK, failure.config);
  // A plain "OK" is no JSON: it says that all went well. Whoever asked for something has got a text, and not nothing.
  if (failure.response.status < 300) return unlessLeft(failure.response);
  throw failure;
});

/** For work of many steps: answers what tells whether the user of this moment has left since. */
export function markSession() {
  const begunIn = session;
  return () => begunIn !== session;
}

/** For what others answer, such as the watch: however it ends, it counts as cancelled when its user has left meanwhile. */
export function inThisSession<Value>(answer: Promise<Value>) {
  const hasLeft = markSession();
  return answer.finally(() => {
    if (hasLeft()) throw new CanceledError();
  });
}

export function setHeaderTokens(accessToken: string, refreshToken: string | null = null) {
  access = { token: accessToken, refreshToken };
  apiV4.defaults.headers.common = {
    Accept: 'application/json, text/plain, */*',
    Authorization: `bearer ${accessToken}`,
  };
}

function storeTokens(accessToken: string, refreshToken: string) {
  setHeaderTokens(accessToken, refreshToken);
  // Storage reports what it can't write.
  Storage.storeSecret(TOKEN_KEYS.ACCESS_TOKEN, accessToken).catch(() => {});
  Storage.storeSecret(TOKEN_KEYS.REFRESH_TOKEN, refreshToken).catch(() => {});
}

/** The settings of a request that tells the refresh token: when it has to go out again, it tells the new one. */
export const WITH_REFRESH_TOKEN = {
  transformRequest: (body: object | string) =>
    JSON.stringify({
      ...(typeof body === 'string' ? JSON.parse(body) : body),
      refresh_token: access?.refreshToken,
    }),
};

/** Tells whose tokens are held: when he gets new ones, his running requests go on. */
export function setSessionUser(userId: string) {
  sessionUserId = userId;
}

/** Nothing for one who was thrown out, or isn't restored yet. */
export const getSessionUser = () => sessionUserId;

/** Takes over the tokens of a sign-in. Without an id they count as another user's. */
export function saveToken(accessToken: string, refreshToken: string, userId?: string) {
  if (userId === undefined || userId !== sessionUserId) session += 1;
  sessionUserId = userId;
  storeTokens(accessToken, refreshToken);
}

/** Sends no user's token any more, and keeps none. */
export function forgetToken() {
  session += 1;
  sessionUserId = undefined;
  access = undefined;
  apiV4.defaults.headers.common.Authorization = '';
  Storage.forgetSecret(TOKEN_KEYS.ACCESS_TOKEN);
  Storage.forgetSecret(TOKEN_KEYS.REFRESH_TOKEN);
}

interface Tokens {
  access_token?: string;
  refresh_token?: string;
}

/** Hears when the user can get no token any more. */
type OnLogout = () => void;

/** Gets a token in place of one that ran out. What it learns no longer counts once another has come meanwhile. */
async function refresh(expired: Access, onLogout: OnLogout, earlier?: Promise<void>) {
  function throwOut() {
    forgetToken();
    onLogout();
  }

  try {
    // In a browser another tab may have got newer ones.
    const stored = await Storage.getSecret(TOKEN_KEYS.REFRESH_TOKEN).catch(() => null);
    const refreshToken = stored ?? expired.refreshToken;
    if (access !== expired) return;
    if (!refreshToken) return throwOut();
    const { data } = await apiV4.post<Tokens>(REFRESH_URL, { refresh_token: refreshToken }, SLOW);
    if (access !== expired || !data.access_token) return;
    console.log('Token atualizado com sucesso!');
    storeTokens(data.access_token, data.refresh_token ?? refreshToken);
  } catch (error) {
    const status = isAxiosError(error) ? error.response?.status : undefined;
    console.log('Erro ao atualizar o token', status);
    if (!status || status < 400 || status >= 500) return;
    // A server may take a refresh token only once: an earlier try, still without an answer, may have got the next one.
    await earlier;
    if (access === expired) throwOut();
  }
}

/** Who meets an expired token waits no longer for the next. One that comes later still counts. */
const LONGEST_REFRESH = 10000;

/** One refresh for all who meet the same token. Where it takes too long, the next request asks anew. */
function refreshInTime(expired: Access, onLogout: OnLogout) {
  if (!expired.refreshing) {
    expired.refresh = refresh(expired, onLogout, expired.refresh);
    expired.refreshing = Promise.race([expired.refresh, sleep(LONGEST_REFRESH)]).finally(() => {
      expired.refreshing = undefined;
    });
  }
  return expired.refreshing;
}

/** The token that the request's user holds now, if it is another than the one that the request went out with. */
function newerTokenFor({ _session, headers }: Request) {
  const sent = String(headers.Authorization).replace(/^bearer /i, '');
  return _session === session && access?.token !== sent ? access?.token : undefined;
}

/** Lets a request that meets an expired access token go out once more, with a new one. */
export function createResponseInterceptor(onLogout: OnLogout) {
  console.log('Criando interceptor');
  // Those who try the app want to drive it before its first request.
  if (adapter) loadSimulator?.().catch(() => {});
  apiV4.interceptors.response.use(undefined, async (failure) => {
    const request: Request | undefined = failure.config;
    const url = request?.url ?? '';
    const expired =
      failure.response?.status === 401 && url !== REFRESH_URL && !URL_WITHOUT_AUTH.includes(url);
    if (!request || !expired || request._retry || request._session !== session) throw failure;

    if (access && !newerTokenFor(request)) {
      console.log('Token expirado, atualizando...');
      request._retry = true;
      await refreshInTime(access, onLogout);
    }
    const token = newerTokenFor(request);
    if (!token) throw failure;
    request.headers.set('Authorization', `Bearer ${token}`);
    // Measured anew: a body that tells the refresh token may have become longer.
    request.headers.delete('Content-Length');
    return apiV4.request(request);
  });
}
