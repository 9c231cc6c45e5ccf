/** @jest-environment node */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { TOKEN_KEYS } from '../constants/account';
import { Storage } from '../storage';
import { Api } from './Api';
import { apiV4 } from './client';

/** What the server answers, in turn, to requests for a path; the last answer stays. */
type Script = Record<string, (number | 'silence' | 'cut')[]>;

let server: Server;
let script: Script;
let asked: { path: string; authorization?: string }[];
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
    response.writeHead(answer ?? 200, { 'content-type': 'application/json' });
    response.end(JSON.stringify({ access_token: 'new', refresh_token: 'newer', title: `erro ${answer}` }));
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

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  asked = [];
  Api.saveToken('old', 'older');
  await Storage.storeData(TOKEN_KEYS.REFRESH_TOKEN, 'older');
});

const REFRESH = '/user/refresh-token';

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

it.each([REFRESH, '/x'])('renews no token when another user signs in during %s', async (overtaken) => {
  script = { '/x': [401] };
  const request = apiV4.get('/x').catch(({ response }) => response.status);
  while (!asked.some(({ path }) => path === overtaken)) await new Promise(setImmediate);
  Api.saveToken('of the next user', 'his refresh token');
  expect(await request).toBe(401);
  expect(await Storage.getData(TOKEN_KEYS.REFRESH_TOKEN)).toBe('his refresh token');
  await apiV4.get('/y');
  expect(asked.at(-1)?.authorization).toBe('bearer of the next user');
  expect(onLogout).not.toHaveBeenCalled();
});

it('withholds an answer from those who asked for a user that has left', async () => {
  script = {};
  const request = apiV4.get('/x');
  while (asked.length === 0) await new Promise(setImmediate);
  await Api.Login.signOut();
  await expect(request).rejects.toThrow('canceled');
});

it('tells neither the token nor the body when a failure is written down', async () => {
  script = { '/x': [500] };
  const failure = await apiV4.post('/x', { password: 'segredo' }).catch((error) => error);
  expect(JSON.stringify(failure)).not.toMatch(/bearer|segredo/);
});
