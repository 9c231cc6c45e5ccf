/*
 * Sends requests to the simulated backend through `answer` and checks what accounts, codes and
 * sessions make of them. The tests share `state` and build on each other: the first creates Ana's
 * account, later ones sign in to it, move it to another address and at last delete it. Their order
 * therefore matters, and most fail when run alone. Time is faked, so tokens age only when
 * `minutesPass` says so.
 */
import { answer } from '.';
import { controls, LostConnection } from './faults';
import type { BackendRequest } from './http';
import { state } from './state';

/**
 * Splits the address as a server would: '/user/exist?email=x' becomes the path '/user/exist' and a
 * query with `email`. Without an access token the header holds the bare word "bearer".
 */
async function send(method: BackendRequest['method'], address: string, body?: object, accessToken = '') {
  const [path = '', query] = address.split('?');
  const headers = { authorization: `bearer ${accessToken}` };
  const given = await answer({ method, path, query: new URLSearchParams(query), headers, body });
  return { status: given.status, body: given.body as Record<string, string> };
}

const EMAIL = 'ana+relogio@orvalen.example';
const PASSWORD = 'mar3mansa';

/**
 * The plus sign in the address has to be encoded, as a query reads a bare one as a space.
 */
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
  // Capitals must not get a second account past the check for duplicates.
  expect(await send('POST', '/user', { ...details, email: EMAIL.toUpperCase() })).toMatchObject({
    status: 409,
  });
  expect(await exists()).toMatchObject({
    body: { exist: true, email_confirmed: false, has_credentials: true },
  });

  const verify = (token?: string) => send('POST', '/user/confirmations/verify', { email: EMAIL, token });
  // Two digits can't be right, as codes have five. The refusal must leave the account unconfirmed,
  // which the 403 for a correct password shows next.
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

describe('a refresh token', () => {
  it('is taken until its successor has been used, and no longer', async () => {
    const first = (await signIn()).body;
    const second = (await refresh(first.refresh_token)).body;
    // The app may have been ended between storing the one token and the other.
    expect(await profile(second.access_token)).toMatchObject({ status: 200 });
    // Using the second access token doesn't retire the first refresh token. Only using the second
    // refresh token does, as the next lines show.
    expect(await refresh(first.refresh_token)).toMatchObject({ status: 200 });

    expect(await refresh(second.refresh_token)).toMatchObject({ status: 200 });
    expect(await refresh(first.refresh_token)).toMatchObject({ status: 401 });
    // The second one is still taken after its own use, because its successor hasn't been used yet.
    expect(await refresh(second.refresh_token)).toMatchObject({ status: 200 });
  });

  it('brings tokens that work, however long after an answer that got lost', async () => {
    const { access_token, refresh_token } = (await signIn()).body;
    // The backend does its work and only the answer fails to arrive: the session has moved on to a
    // newer token that the app never saw.
    controls.disturb({ answerLost: true });
    await expect(refresh(refresh_token)).rejects.toThrow(LostConnection);
    expect(state.sessions.at(-1)?.newest.refresh_token).not.toBe(refresh_token);
    // A day ends the access token, yet the old refresh token must still bring a working pair.
    minutesPass(24 * 60);
    expect(await profile(access_token)).toMatchObject({ status: 401 });

    const { body } = await refresh(refresh_token);
    expect(await profile(body.access_token)).toMatchObject({ status: 200 });
    expect(await refresh(body.refresh_token)).toMatchObject({ status: 200 });
  });

  it('outlives what the same user does with another sign-in', async () => {
    const older = (await signIn()).body;
    const newer = (await signIn()).body;
    // Refreshes twice in a row, which retires the first token of the newer session. The older
    // session must not notice.
    await refresh((await refresh(newer.refresh_token)).body.refresh_token);
    expect(await profile(older.access_token)).toMatchObject({ status: 200 });
    expect(await refresh(older.refresh_token)).toMatchObject({ status: 200 });
  });

  it('is taken from a session that an older version of the backend kept', async () => {
    const newest = { access_token: 'a', refresh_token: 'r' };
    // User 1000 has to be among the accounts that `state` starts with, since new ones get numbers
    // from 1001 on. The two empty records stand for tokens never noted.
    const kept = { userId: '1000', newest, access: {}, usedRefresh: {} };
    state.sessions.push(kept);
    // A request without a token must not be matched with this session.
    expect(await refresh(undefined)).toMatchObject({ status: 401 });
    expect(await profile((await refresh('r')).body.access_token)).toMatchObject({ status: 200 });
  });
});

it('moves an account to an address that is free', async () => {
  const { access_token, refresh_token } = (await signIn()).body;
  const change = (new_email: string) => send('POST', '/user/change_email', { new_email }, access_token);
  const verify = (token?: string) =>
    send('POST', '/user/change_email_verify', { token, refresh_token }, access_token);
  // Another account has this address.
  expect(await change('demo@orvalen.example')).toMatchObject({ status: 400 });
  expect(await change('ana@orvalen.example')).toMatchObject({ status: 204 });
  // Codes belong to an address: the one sent to the old address doesn't prove the new one.
  expect(await verify(controls.codes[EMAIL])).toMatchObject({ status: 404 });
  expect(await verify(controls.codes['ana@orvalen.example'])).toMatchObject({
    body: { user: { email: 'ana@orvalen.example' } },
  });
  expect(await exists()).toMatchObject({ body: { exist: false } });
});

it('forgets a deleted account, and tells its user', async () => {
  // Written out because `signIn` uses the address that the account has just left.
  const { body } = await send('POST', '/user/sign-in', { email: 'ana@orvalen.example', password: PASSWORD });
  expect(await send('DELETE', '/users', undefined, body.access_token)).toMatchObject({ status: 204 });
  expect(await profile(body.access_token)).toMatchObject({ status: 401 });
  // The session outlives the account, so the backend can still tell a deleted account (404) from
  // an expired session (401).
  expect(await refresh(body.refresh_token)).toMatchObject({ status: 404 });
});
