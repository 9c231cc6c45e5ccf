/** @jest-environment node */
import axios, { AxiosError, type AxiosInstance, isCancel } from 'axios';
import { bytesAt } from '../files';
import { controls } from './faults';
import { simulatedHttp } from './httpAdapter';
import { startServer } from './server';

// The app may not notice whether the backend lies behind the network or takes its place.
describe.each(['behind a connection', 'in place of the network'])('%s', (place) => {
  let client: AxiosInstance;
  // Does nothing until the server has started, so `afterAll` can call it even if `startServer`
  // fails.
  let stop = async () => {};

  beforeAll(async () => {
    // The server starts in both rounds, but in the second the client's requests go through the
    // adapter instead.
    const server = await startServer();
    stop = server.stop;
    client = axios.create(
      place === 'behind a connection'
        ? { baseURL: `${server.address}/api/v4` }
        : { baseURL: '/api/v4', adapter: simulatedHttp },
    );
    const credentials = { email: 'demo@orvalen.example', password: 'Orvalen2026' };
    const { data } = await client.post('user/sign-in', credentials);
    client.defaults.headers.common.Authorization = `bearer ${data.access_token}`;
  });

  afterEach(controls.recover);
  afterAll(() => stop());

  // Turns the outcome round: a success gives undefined and a failure gives its error. A request
  // that unexpectedly succeeds thus fails the expectation instead of passing unnoticed.
  const failure = (request: Promise<unknown>) =>
    request.then(
      () => undefined,
      (error: AxiosError) => error,
    );

  it('keeps an uploaded picture', async () => {
    const form = new FormData();
    // These bytes aren't valid UTF-8, so they would come back changed if the form were handled as
    // text on the way.
    form.append('file', new File([new Uint8Array([255, 216, 0, 10])], 'João/1.jpg', { type: 'image/jpeg' }));
    form.append('folder', 'profiles');
    form.append('uniqueFileName', 'true');
    const headers = { 'Content-Type': 'multipart/form-data' };
    const { data: address } = await client.post<string>('/awsS3', form, { headers });
    expect([...(await bytesAt(`${address}?v=7`))]).toEqual([255, 216, 0, 10]);
  });

  it('says why it refuses', async () => {
    const error = await failure(client.get('/sportPlan'));
    expect(error).toBeInstanceOf(AxiosError);
    expect(error).toMatchObject({
      code: 'ERR_BAD_REQUEST',
      response: { status: 404, data: { title: expect.any(String) } },
    });
  });

  // Each request to the path uses up one disturbance, in the order in which they were added: first
  // the 503, then the lost answer, then the two delays. The order of the questions below therefore
  // matters.
  it('can be disturbed', async () => {
    controls.disturb({ path: '/legal', status: 503 });
    controls.disturb({ path: '/legal', lost: true });
    controls.disturb({ path: '/legal', delay: 200 });
    controls.disturb({ path: '/legal', delay: 200 });
    const ask = (settings = {}) => failure(client.get('/legal_infos', settings));
    // Another path is neither disturbed nor uses up a disturbance.
    expect(await failure(client.get('/contacts'))).toBeUndefined();
    expect(await ask()).toMatchObject({ response: { status: 503 } });
    const lost = await ask();
    expect(lost).toBeInstanceOf(AxiosError);
    expect(lost?.response).toBeUndefined();
    // The client gives up after 50 ms, well within the delay of 200, and axios reports its own
    // timeout with this code.
    expect(await ask({ timeout: 50, timeoutErrorMessage: 'tarde' })).toMatchObject({
      code: 'ECONNABORTED',
      message: 'tarde',
    });
    // A signal that aborts counts as a cancellation for axios, not as a timeout, even though time
    // is the cause here too.
    expect(isCancel(await ask({ signal: AbortSignal.timeout(50) }))).toBe(true);
    expect(await ask()).toBeUndefined();
  });
});
