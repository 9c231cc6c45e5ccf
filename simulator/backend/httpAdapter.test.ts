/** @jest-environment node */
import axios, { AxiosError, type AxiosInstance, isCancel } from 'axios';
import { UserMapper } from '@/core/loggedUser';
import { startServer } from '../../test/backendServer';
import { bytesAt } from '../files';
import { controls } from './faults';
import { simulatedHttp } from './httpAdapter';

// The app may not notice whether the backend lies behind the network or takes its place.
describe.each(['behind a connection', 'in place of the network'])('%s', (place) => {
  let client: AxiosInstance;
  // Does nothing until the server runs, so that `afterAll` can call it even when the start failed.
  let stop = async () => {};

  beforeAll(async () => {
    // The backend behind this server has to run in the test's own process: `controls` and the spy
    // on `console.warn` reach it only there.
    const server = await startServer();
    stop = server.stop;
    client = axios.create(
      place === 'behind a connection'
        ? { baseURL: `${server.address}/api/v4` }
        : { baseURL: '/api/v4', adapter: simulatedHttp },
    );
    const credentials = { email: 'demo@orvalen.example', password: 'Orvalen2026' };
    const { data } = await client.post('user/sign-in', credentials);
    // One sign-in serves all tests of a run, since the header goes out with each later request of
    // this client.
    client.defaults.headers.common.Authorization = `bearer ${data.access_token}`;
  });

  // Faults that a failed test left in the queue would otherwise hit the next test. `recover` can
  // be passed on like this because it doesn't use `this`.
  afterEach(controls.recover);
  afterAll(() => stop());

  // Turns the outcome round: a request that succeeds gives undefined, one that fails gives its
  // error. An unexpected success therefore fails the expectations below instead of slipping
  // through.
  const failure = (request: Promise<unknown>) =>
    request.then(
      () => undefined,
      (error: AxiosError) => error,
    );

  it('keeps an uploaded picture', async () => {
    const form = new FormData();
    // The bytes are not valid UTF-8, so a detour through text would change them. The slash and the
    // accent in the name test that it still ends in a usable address.
    form.append('file', new File([new Uint8Array([255, 216, 0, 10])], 'João/1.jpg', { type: 'image/jpeg' }));
    form.append('folder', 'profiles');
    form.append('uniqueFileName', 'true');
    const headers = { 'Content-Type': 'multipart/form-data' };
    const { data: address } = await client.post<string>('/awsS3', form, { headers });
    // A query behind the address must not keep the file from being found.
    expect([...(await bytesAt(`${address}?v=7`))]).toEqual([255, 216, 0, 10]);
  });

  it('says why it refuses', async () => {
    const error = await failure(client.get('/exercises/1'));
    expect(error).toBeInstanceOf(AxiosError);
    // The code follows from a status below 500. The wording of the title is left free.
    expect(error).toMatchObject({
      code: 'ERR_BAD_REQUEST',
      response: { status: 404, data: { title: expect.any(String) } },
    });
  });

  // These bodies are made while the tests are collected, before `beforeAll` runs, because
  // `it.each` needs its rows at once.
  const { user } = UserMapper.fromAppObjectToUpdateApiObject({ name: 'Marina', height: 168 });
  const plan = { planType: 1, plannedStartDate: '2026-12-21', exerciseType: 2, userAge: 30 };
  const face = {
    slug: 'kovavesk',
    time_position: 'top-left',
    time_color: '#FFFFFF',
    user_image_url: 'a',
    preview_image_url: 'b',
  };
  const tokens = { access_token: 'a', refresh_token: 'r' };

  // The wrong bodies cover different kinds of fault: a member left out (JSON drops an undefined
  // `step_size`), text in place of a list, a member nobody asked for, null for a number, a
  // misspelt name, and text that isn't digits.
  it.each([
    ['PUT', '/user', { user }, { user: { ...user, step_size: undefined } }],
    ['PATCH', '/user/speedometer', { speedometer: ['bpm'] }, { speedometer: 'bpm' }],
    [
      'POST',
      '/user/smart_watch_paired',
      { smart_watch_slug: '' },
      { smart_watch_slug: '', newPairing: true },
    ],
    ['POST', '/sportPlan', { ...plan, trainningDays: 1 }, { ...plan, trainningDays: 1, userAge: null }],
    ['POST', '/watch_photo', { ...face, slot_position: 0 }, { ...face, slotPosition: 0 }],
    ['PUT', '/watch_faces/download_count', { id: '1' }, {}],
    ['POST', '/feedback/faq', { topic_id: '1', is_useful: false, comment: '' }, { topic_id: '1' }],
    ['POST', '/stravaToken', { ...tokens, expires_at: '1900000000' }, { ...tokens, expires_at: 'undefined' }],
  ])('takes a right body of %s %s, and refuses a wrong one aloud', async (method, url, right, wrong) => {
    const warn = jest.spyOn(console, 'warn').mockImplementation(() => {});
    expect(await failure(client.request({ method, url, data: right }))).toBeUndefined();
    expect(await failure(client.request({ method, url, data: wrong }))).toMatchObject({
      response: { status: 422 },
    });
    // Exactly one: the right body passes silently, and the wrong one is told once.
    expect(warn).toHaveBeenCalledTimes(1);
  });

  it('can be disturbed', async () => {
    // Each fault strikes once and they come in this order, so every `ask` below meets the next
    // one. The path is matched by its beginning: '/legal' covers '/legal_infos', while '/contacts'
    // uses up none of them.
    controls.disturb({ path: '/legal', status: 503 });
    controls.disturb({ path: '/legal', lost: true });
    controls.disturb({ path: '/legal', delay: 200 });
    controls.disturb({ path: '/legal', delay: 200 });
    const ask = (settings = {}) => failure(client.get('/legal_infos', settings));
    expect(await failure(client.get('/contacts'))).toBeUndefined();
    expect(await ask()).toMatchObject({ response: { status: 503 } });
    const lost = await ask();
    expect(lost).toBeInstanceOf(AxiosError);
    // A missing response is what tells a broken connection from a refusal such as the 503.
    expect(lost?.response).toBeUndefined();
    // The client gives up after 50 of the 200 milliseconds. The fault is used up all the same,
    // since it is counted before its delay begins.
    expect(await ask({ timeout: 50, timeoutErrorMessage: 'tarde' })).toMatchObject({
      code: 'ECONNABORTED',
      message: 'tarde',
    });
    expect(isCancel(await ask({ signal: AbortSignal.timeout(50) }))).toBe(true);
    // The four faults are spent, so the route answers again without `recover`.
    expect(await ask()).toBeUndefined();
  });
});
