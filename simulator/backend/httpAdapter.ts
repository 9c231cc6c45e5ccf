import axios, {
  type AxiosAdapter,
  AxiosError,
  AxiosHeaders,
  type AxiosResponse,
  CanceledError,
  type InternalAxiosRequestConfig,
} from 'axios';
import { offerControls } from '../controls';
import { tapedLater } from '../tape';
import { answer } from '.';
import { controls, LostConnection } from './faults';
import { formFields } from './formFields';
import type { BackendRequest } from './http';

offerControls({ backend: controls });

// An answer takes as long as over a good mobile network; tests needn't wait for it.
const travelMilliseconds = () => (process.env.NODE_ENV === 'test' ? 0 : 50 + Math.random() * 200);

async function requestOf(config: InternalAxiosRequestConfig): Promise<BackendRequest> {
  const { pathname, searchParams } = new URL(axios.getUri(config), 'http://backend');
  const headers = Object.entries(AxiosHeaders.from(config.headers).toJSON());
  const { data } = config;
  return {
    method: config.method?.toUpperCase() as BackendRequest['method'],
    path: pathname.replace(/^.*\/api\/v4/, ''),
    query: searchParams,
    headers: Object.fromEntries(headers.map(([name, value]) => [name.toLowerCase(), String(value)])),
    body: data instanceof FormData ? await formFields(data) : data && JSON.parse(data),
  };
}

/** As a tape knows it. It tells periods apart, but not the records that are sent, which change from time to time. */
function questionOf({ method, path, query, body }: BackendRequest) {
  const { range_type, start } = (body ?? {}) as { range_type?: number; start?: string };
  return `${method} ${path}?${query}${range_type === undefined ? '' : ` ${range_type} ${start}`}`;
}

async function responseTo(config: InternalAxiosRequestConfig): Promise<AxiosResponse> {
  const request = await requestOf(config);
  const delay = travelMilliseconds();
  if (delay) await new Promise((resolve) => setTimeout(resolve, delay));
  const {
    status,
    body,
    headers = {},
  } = await tapedLater(questionOf(request), () => answer(request)).catch((error) => {
    if (!(error instanceof LostConnection)) throw error;
    throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
  });
  // As text, so that no one can change the backend's records by changing an answer.
  const data = body === undefined ? '' : JSON.stringify(body);
  const response = { status, statusText: '', data, headers: AxiosHeaders.from(headers), config };
  if (!config.validateStatus || config.validateStatus(status)) return response;
  const code = status < 500 ? AxiosError.ERR_BAD_REQUEST : AxiosError.ERR_BAD_RESPONSE;
  throw new AxiosError(`Request failed with status code ${status}`, code, config, undefined, response);
}

/** Answers a client's requests in place of the network, and behaves towards it as the network does. */
export const simulatedHttp: AxiosAdapter = async (config) => {
  const { timeout, timeoutErrorMessage = `timeout of ${timeout}ms exceeded`, signal } = config;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let cancel = () => {};
  const givenUp = new Promise<never>((_resolve, reject) => {
    cancel = () => reject(new CanceledError(undefined, config));
    signal?.addEventListener?.('abort', cancel);
    const overdue = () => reject(new AxiosError(timeoutErrorMessage, AxiosError.ECONNABORTED, config));
    if (timeout) timer = setTimeout(overdue, timeout);
  });
  try {
    return await Promise.race([responseTo(config), givenUp]);
  } finally {
    clearTimeout(timer);
    signal?.removeEventListener?.('abort', cancel);
  }
};
