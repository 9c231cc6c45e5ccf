/** @jest-environment node */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { safe } from '@/platform/files/safe';
import { PRIVACY, TOKEN_KEYS } from '../constants/account';
import { Storage } from '../storage';
import { Api } from './Api';
import { apiV4 } from './client';

/** What the server answers, in turn, to requests for a path; the last answer stays. One that is held waits for `release`. */
type Script = Record<string, (number | 'silence' | 'cut' | 'held' | { page: number } | { text: string })[]>;

let server: Server;
let script: Script;
let asked: { path: string; authorization?: string }[];
let release: (status: number) => void;
const onLogout = jest.fn();

beforeAll(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  server = createServer((request, response) => {
    const path = String(request.url).replace('/api/v4', '');
    asked.push({ path, authorization: request.headers.authorization });
    const answers = script[path] ?? [200];
    const answer = answers.length > 1 ? answers.shift() : answers[0];
    if (answer === 'silence') return;
    if (answer === 'cut') return request.socket.destroy();
    if (typeof answer === 'object' && 'text' in answer) return response.end(answer.text);
    if (typeof answer === 'object') {
      response.writeHead(answer.page, { 'content-type': 'text/html' });
      return response.end('<!DOCTYPE html><title>Wi-Fi do hotel</title>');
    }
    const send = (status = 200) => {
      response.writeHead(status, { 'content-type': 'application/json' });
      response.end(JSON.stringify({ access_token: 'new', refresh_token: 'newer', title: `erro ${status}` }));
    };
    if (answer === 'held') release = send;
    else send(answer);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  apiV4.defaults.baseURL = `http://127.0.0.1:${(server.address() as AddressInfo).port}/api/v4`;
  apiV4.defaults.adapter = ['xhr', 'http', 'fetch'];
  Api.createResponseInterceptor(onLogout);
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  asked = [];
  Api.saveToken('old', 'older', 'nina');
});

const REFRESH = '/user/refresh-token';

const askedFor = (path: string) => asked.filter((request) => request.path === path);

async function untilAsked(path: string, times = 1) {
  while (askedFor(path).length < times) await new Promise(setImmediate);
}

it.each<[string, Script, { status?: number; message?: string; logout?: boolean; paths: string[] }]>([
  ['passes an answer on', { '/x': [200] }, { status: 200, paths: ['/x'] }],
  ['refreshes and repeats once', { '/x': [401, 200] }, { status: 200, paths: ['/x', REFRESH, '/x'] }],
  ['lets the repeat fail', { '/x': [401, 500] }, { status: 500, paths: ['/x', REFRESH, '/x'] }],
  ['never refreshes twice', { '/x': [401, 401] }, { status: 401, paths: ['/x', REFRESH, '/x'] }],
  [
    'signs out when the refresh is refused',
    { '/x': [401], [REFRESH]: [401] },
    { status: 401, logout: true, paths: ['/x', REFRESH] },
  ],
  [
    'stays signed in when the refresh fails',
    { '/x': [401], [REFRESH]: [503] },
    { status: 401, paths: ['/x', REFRESH] },
  ],
  [
    'stays signed in when the refresh gets no answer',
    { '/x': [401], [REFRESH]: ['cut'] },
    { status: 401, paths: ['/x', REFRESH] },
  ],
  [
    'takes a 401 of a sign-in as it is',
    { '/user/sign-in': [401] },
    { status: 401, paths: ['/user/sign-in'] },
  ],
  ['passes a cut connection on', { '/x': ['cut'] }, { paths: ['/x'] }],
  ['takes a plain text for a success', { '/x': [{ text: 'OK' }] }, { status: 200, paths: ['/x'] }],
  ['takes no page for an answer', { '/x': [{ page: 200 }] }, { paths: ['/x'] }],
  ['takes no page for a refusal', { '/x': [{ page: 404 }] }, { paths: ['/x'] }],
  [
    'stays signed in when a page answers the refresh',
    { '/x': [401], [REFRESH]: [{ page: 403 }] },
    { status: 401, paths: ['/x', REFRESH] },
  ],
  ['gives up in time', { '/x': ['silence'] }, { message: 'Tempo de resposta excedido', paths: ['/x'] }],
])('%s', async (_, answers, { status, message, logout = false, paths }) => {
  script = answers;
  const outcome = await apiV4
    .post(paths[0] ?? '', {}, { timeout: message ? 50 : 5000 })
    .catch((error) => error);
  expect(outcome.status ?? outcome.response?.status).toBe(status);
  if (message) expect(outcome.message).toBe(message);
  expect(asked.map(({ path }) => path)).toEqual(paths);
  expect(onLogout).toHaveBeenCalledTimes(logout ? 1 : 0);
});

it('takes a page for a legal text, but not for the address of a picture', async () => {
  script = { '/privacy_policy': [{ page: 200 }], '/awsS3': [{ page: 200 }] };
  expect(await Api.Terms.getLegalTexts(PRIVACY)).toMatch(/^<!DOCTYPE html>/);
  const picture = { uri: 'file:///foto.jpg', name: 'foto.jpg', type: 'image/jpeg' };
  await expect(Api.AWS.sendOrUpdateFileToS3(picture, 'profiles')).rejects.toBeUndefined();
});

it.each(['OK', '"OK"', '[{"cut": '])(
  'takes the text %s for no record, and for no empty list',
  async (text) => {
    const answers = [{ text }];
    script = { '/user/settings': answers, '/users/profile': answers, '/exercises_custom_names': answers };
    const outcomes = await Promise.allSettled([
      Api.WatchSettings.getWatchSettings(),
      Api.User.getUserInfos(),
      Api.Activity.getExercicesCustomNames(),
    ]);
    expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected', 'rejected']);
  },
);

it('writes the token as each side expects it', async () => {
  script = { '/x': [401, 200] };
  await apiV4.get('/x');
  await apiV4.get('/y');
  expect(asked.map(({ authorization }) => authorization)).toEqual([
    'bearer old',
    'bearer old',
    'Bearer new',
    'bearer new',
  ]);
});

it('refreshes once for all who meet the same token, also for one whose refusal comes late', async () => {
  script = { '/x': [401, 200], '/y': [401, 200], '/late': ['held', 200] };
  const late = apiV4.get('/late');
  await untilAsked('/late');
  await Promise.all([apiV4.get('/x'), apiV4.get('/y')]);
  release(401);
  await late;
  expect(askedFor(REFRESH)).toHaveLength(1);
  expect(asked.at(-1)).toEqual({ path: '/late', authorization: 'Bearer new' });
});

it('refreshes again after a refresh whose answer got lost', async () => {
  script = { '/x': [401, 401, 200], [REFRESH]: ['cut', 200] };
  await expect(apiV4.get('/x')).rejects.toMatchObject({ status: 401 });
  await expect(apiV4.get('/x')).resolves.toMatchObject({ status: 200 });
});

describe('a refresh that is slow', () => {
  /** Answers, once so many seconds have passed, the request that waits: in a record, or it would be awaited. */
  async function waitFor(seconds: number) {
    jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
    const request = apiV4.get('/x');
    await untilAsked(REFRESH);
    jest.advanceTimersByTime(seconds * 1000);
    jest.useRealTimers();
    return { request };
  }

  it('serves who waits for it', async () => {
    script = { '/x': [401, 200], [REFRESH]: ['held'] };
    const { request } = await waitFor(9);
    release(200);
    await expect(request).resolves.toMatchObject({ status: 200 });
  });

  it('gives way to the next one', async () => {
    script = { '/x': [401, 401, 200], [REFRESH]: ['held', 200] };
    const { request } = await waitFor(10);
    await expect(request).rejects.toMatchObject({ status: 401 });
    await expect(apiV4.get('/x')).resolves.toMatchObject({ status: 200 });
    release(200);
  });

  it.each([
    ['still serves whom the server refuses the next one', 200],
    ['signs out whom the server refuses both', 401],
  ])('%s', async (_, status) => {
    script = { '/x': [401, 401, 200], [REFRESH]: ['held', 401] };
    const { request } = await waitFor(10);
    await expect(request).rejects.toMatchObject({ status: 401 });
    const next = apiV4.get('/x').catch(({ response }) => response);
    await untilAsked(REFRESH, 2);
    release(status);
    expect(await next).toMatchObject({ status });
    expect(onLogout).toHaveBeenCalledTimes(status === 401 ? 1 : 0);
  });
});

it('refreshes the tokens of a phone that had no room to keep them', async () => {
  script = { '/x': [401, 200] };
  jest.spyOn(safe, 'setItem').mockRejectedValue(new Error('disk full'));
  Api.saveToken('unkept', 'unkept as well', 'nina');
  await expect(apiV4.get('/x')).resolves.toMatchObject({ status: 200 });
});

it('neither sends nor renews the token of who was thrown out', async () => {
  script = { '/x': [401], [REFRESH]: [401, 200] };
  for (const _request of [1, 2]) await apiV4.get('/x').catch(() => {});
  expect(asked.slice(2)).toEqual([{ path: '/x', authorization: '' }]);
  expect(await Storage.getSecret(TOKEN_KEYS.REFRESH_TOKEN)).toBeNull();
  expect(onLogout).toHaveBeenCalledTimes(1);
});

it.each<[string, Script, string, number]>([
  ['is answered', { '/x': ['held'] }, '/x', 200],
  ['meets the old token', { '/x': ['held', 200] }, '/x', 401],
  ['waits for a refresh', { '/x': [401, 200], [REFRESH]: ['held'] }, REFRESH, 200],
  ['waits for a refresh that is refused', { '/x': [401, 200], [REFRESH]: ['held'] }, REFRESH, 401],
])('lets a request that %s go on when its own user signs in again', async (_, answers, held, status) => {
  script = answers;
  const request = apiV4.get('/x');
  await untilAsked(held);
  Api.saveToken('of his password check', 'with its refresh token', 'nina');
  release(status);
  await expect(request).resolves.toMatchObject({ status: 200 });
  expect(await Storage.getSecret(TOKEN_KEYS.REFRESH_TOKEN)).toBe('with its refresh token');
});

it.each([REFRESH, '/x'])('renews no token when another user signs in during %s', async (overtaken) => {
  script = { '/x': [401] };
  const request = apiV4.get('/x').catch(({ response }) => response.status);
  await untilAsked(overtaken);
  Api.saveToken('of the next user', 'his refresh token', 'otto');
  expect(await request).toBe(401);
  expect(await Storage.getSecret(TOKEN_KEYS.REFRESH_TOKEN)).toBe('his refresh token');
  await apiV4.get('/y');
  expect(asked.at(-1)?.authorization).toBe('bearer of the next user');
  expect(onLogout).not.toHaveBeenCalled();
});

it.each<[string, Script[string]]>([
  ['an answer', ['held']],
  ['the answer to a repeat', [401, 'held']],
])('withholds %s from those who asked for a user that has left', async (_, answers) => {
  script = { '/x': [...answers] };
  const request = apiV4.get('/x');
  await untilAsked('/x', answers.length);
  await Api.Login.signOut();
  release(200);
  await expect(request).rejects.toThrow('canceled');
});

it('tells neither the token nor the body when a failure is written down', async () => {
  script = { '/x': [500] };
  const failure = await apiV4.post('/x', { password: 'segredo' }).catch((error) => error);
  expect(JSON.stringify(failure)).not.toMatch(/bearer|segredo/);
});
