import axios, {
  type AxiosAdapter,
  CanceledError,
  type InternalAxiosRequestConfig,
  isAxiosError,
} from 'axios';
import { googleSignIn } from '@/platform/googleSignIn';
import { buildSettings } from '../buildSettings';
import { TOKEN_KEYS } from '../constants/account';
import { URL_WITHOUT_AUTH } from '../constants/api';
import { Storage } from '../storage';

const REFRESH_URL = '/user/refresh-token';

// A build without a server's address talks to a backend in software, which no release contains.
const loadSimulator =
  process.env.EXPO_PUBLIC_ENV !== 'release' && process.env.EXPO_PUBLIC_ENV !== 'qa-release'
    ? () => import('simulator/backend/httpAdapter')
    : undefined;

const adapter: AxiosAdapter | undefined =
  loadSimulator && !buildSettings.BASE_URL
    ? async (config) => (await loadSimulator()).simulatedHttp(config)
    : undefined;

/** Where the backend's addresses begin. */
export const apiAddress = `${buildSettings.BASE_URL ?? ''}/api/v4`;

/** The client of the app's backend. */
export const apiV4 = axios.create({
  baseURL: apiAddress,
  headers: { 'Content-Type': 'application/json', Accept: 'application/json' },
  timeout: 5000,
  timeoutErrorMessage: 'Tempo de resposta excedido',
  // A failure carries its request: written down, it must tell neither the user's token nor what he sent.
  redact: ['Authorization', 'data'],
  ...(adapter && { adapter }),
});

/** The settings of a request whose body is a form with files. */
export const MULTIPART = { headers: { 'Content-Type': 'multipart/form-data' } };

/** A client for other hosts: it knows nothing of the user. */
export const plainClient = axios.create(adapter && { adapter });

googleSignIn.configure({ webClientId: buildSettings.GOOGLE_WEBCLIENT_ID, offlineAccess: true });

/** Changes with every sign-in and sign-out: what was begun before it concerns nobody any more. */
let session = 0;

type Request = InternalAxiosRequestConfig & { _session?: number; _retry?: boolean };

apiV4.interceptors.request.use((request: Request) => Object.assign(request, { _session: session }));

// An answer that comes after its user has left would fill the stores that were just emptied.
apiV4.interceptors.response.use((answer) => {
  if ((answer.config as Request)._session !== session) throw new CanceledError();
  return answer;
});

export function setHeaderTokens(accessToken: string) {
  apiV4.defaults.headers.common = {
    Accept: 'application/json, text/plain, */*',
    Authorization: `bearer ${accessToken}`,
  };
}

function storeTokens(accessToken: string, refreshToken: string) {
  setHeaderTokens(accessToken);
  // Storage reports what it can't write.
  Storage.storeData(TOKEN_KEYS.ACCESS_TOKEN, accessToken).catch(() => {});
  Storage.storeData(TOKEN_KEYS.REFRESH_TOKEN, refreshToken).catch(() => {});
}

/** Takes over the tokens of the user who has just signed in. */
export function saveToken(accessToken: string, refreshToken: string) {
  session += 1;
  storeTokens(accessToken, refreshToken);
}

/** Sends no user's token any more. */
export function forgetToken() {
  session += 1;
  apiV4.defaults.headers.common.Authorization = '';
}

interface Tokens {
  access_token?: string;
  refresh_token?: string;
}

/** A new access token for the user whose old one ran out; none when there is none to be had. */
async function refreshedToken(begunIn: number | undefined, onLogout: () => void) {
  try {
    const refreshToken = await Storage.getData(TOKEN_KEYS.REFRESH_TOKEN);
    if (begunIn !== session) return;
    if (!refreshToken) return onLogout();
    const { data } = await apiV4.post<Tokens>(REFRESH_URL, { refresh_token: refreshToken });
    if (begunIn !== session || !data.access_token) return;
    console.log('Token atualizado com sucesso!');
    storeTokens(data.access_token, data.refresh_token ?? refreshToken);
    return data.access_token;
  } catch (error) {
    const status = isAxiosError(error) ? error.response?.status : undefined;
    console.log('Erro ao atualizar o token', status);
    if (begunIn === session && status && status >= 400 && status < 500) onLogout();
  }
}

/** Lets a request that meets an expired access token get a new one and go out once more. */
export function createResponseInterceptor(onLogout: () => void) {
  console.log('Criando interceptor');
  // Those who try the app want to drive it before its first request.
  if (adapter) loadSimulator?.().catch(() => {});
  apiV4.interceptors.response.use(undefined, async (failure) => {
    const request: Request | undefined = failure.config;
    const url = request?.url ?? '';
    const expired =
      failure.response?.status === 401 && url !== REFRESH_URL && !URL_WITHOUT_AUTH.includes(url);
    if (!request || !expired || request._retry) throw failure;

    console.log('Token expirado, atualizando...');
    request._retry = true;
    const accessToken = await refreshedToken(request._session, onLogout);
    if (!accessToken) throw failure;
    request.headers.set('Authorization', `Bearer ${accessToken}`);
    return axios.request(request);
  });
}
