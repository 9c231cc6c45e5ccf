import { answer } from '.';
import { controls } from './faults';
import type { BackendRequest } from './http';

async function send(method: BackendRequest['method'], address: string, body?: object, accessToken = '') {
  const [path = '', query] = address.split('?');
  const headers = { authorization: `bearer ${accessToken}` };
  const given = await answer({ method, path, query: new URLSearchParams(query), headers, body });
  return { status: given.status, body: given.body as Record<string, string> };
}

const EMAIL = 'ana+relogio@orvalen.example';
const PASSWORD = 'mar3mansa';

const exists = () => send('GET', `/user/exist?email=${encodeURIComponent(EMAIL)}`);
const signIn = (password = PASSWORD) => send('POST', '/user/sign-in', { email: EMAIL, password });
const profile = (accessToken?: string) => send('GET', '/users/profile', undefined, accessToken);
const refresh = (refresh_token?: string) => send('POST', '/user/refresh-token', { refresh_token });

beforeAll(() => {
  jest.useFakeTimers();
});

const minutesPass = (minutes: number) => jest.setSystemTime(Date.now() + minutes * 60_000);

it('lets a new user in once the code is entered', async () => {
  const details = { name: 'Ana', email: EMAIL, password: PASSWORD };
  expect(await exists()).toMatchObject({ body: { exist: false } });
  expect(await send('POST', '/user', details)).toMatchObject({ status: 201 });
  expect(await send('POST', '/user', { ...details, email: EMAIL.toUpperCase() })).toMatchObject({
    status: 409,
  });
  expect(await exists()).toMatchObject({
    body: { exist: true, email_confirmed: false, has_credentials: true },
  });

  const verify = (token?: string) => send('POST', '/user/confirmations/verify', { email: EMAIL, token });
  expect(await verify('12')).toMatchObject({ status: 404 });
  expect(await signIn()).toMatchObject({ status: 403 });
  expect(await verify(controls.codes[EMAIL])).toMatchObject({ status: 204 });
  expect(await signIn('mar3brava')).toMatchObject({ status: 401 });
  const { body } = await signIn();
  expect(await profile(body.access_token)).toMatchObject({
    status: 200,
    body: { name: 'Ana', email: EMAIL },
  });
});

it('renews an expired token for all who ask at once, and for nobody later', async () => {
  const { access_token, refresh_token } = (await signIn()).body;
  minutesPass(11);
  expect(await profile(access_token)).toMatchObject({ status: 401 });

  const renewed = await Promise.all(Array.from({ length: 30 }, () => refresh(refresh_token)));
  const profiles = await Promise.all(renewed.map(({ body }) => profile(body.access_token)));
  expect(new Set(profiles.map(({ status }) => status))).toEqual(new Set([200]));

  minutesPass(1);
  expect(await refresh(refresh_token)).toMatchObject({ status: 401 });
  expect(await refresh(renewed[0]?.body.refresh_token)).toMatchObject({ status: 200 });
});

it('moves an account to an address that is free', async () => {
  const { access_token } = (await signIn()).body;
  const change = (new_email: string) => send('POST', '/user/change_email', { new_email }, access_token);
  const verify = (token?: string) => send('POST', '/user/change_email_verify', { token }, access_token);
  expect(await change('demo@orvalen.example')).toMatchObject({ status: 400 });
  expect(await change('ana@orvalen.example')).toMatchObject({ status: 204 });
  expect(await verify(controls.codes[EMAIL])).toMatchObject({ status: 404 });
  expect(await verify(controls.codes['ana@orvalen.example'])).toMatchObject({
    body: { user: { email: 'ana@orvalen.example' } },
  });
  expect(await exists()).toMatchObject({ body: { exist: false } });
});

it('forgets a deleted account', async () => {
  const { body } = await send('POST', '/user/sign-in', { email: 'ana@orvalen.example', password: PASSWORD });
  expect(await send('DELETE', '/users', undefined, body.access_token)).toMatchObject({ status: 204 });
  expect(await profile(body.access_token)).toMatchObject({ status: 401 });
  expect(await refresh(body.refresh_token)).toMatchObject({ status: 401 });
});
