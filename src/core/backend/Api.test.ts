/** @jest-environment node */
import { controls as backend } from 'simulator/backend/faults';
import { startServer } from '../../../test/backendServer';
import { travelHome, travelTo } from '../../../test/travelTo';
import { UserMapper } from '../loggedUser';
import { Api } from './Api';
import { apiV4 } from './client';

const onLogout = jest.fn();
let server: Awaited<ReturnType<typeof startServer>>;

beforeAll(async () => {
  server = await startServer();
  apiV4.defaults.baseURL = `${server.address}/api/v4`;
  apiV4.defaults.adapter = ['xhr', 'http', 'fetch'];
  jest.spyOn(console, 'log').mockImplementation(() => {});
  Api.createResponseInterceptor(onLogout);
});

afterAll(() => server.stop());

afterEach(travelHome);

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

it('takes a new user from the sign-up to the end of the account', async () => {
  const email = 'rita+relogio@orvalen.example';
  expect(await Api.Login.checkUserExists(email)).toMatchObject({ exist: false });
  await Api.User.signUp('Rita', email, 'segredo123');
  await expect(Api.User.signUp('Rita', email, 'segredo123')).rejects.toMatchObject({ status: 409 });
  await expect(Api.User.validateToken(email, 'errado')).rejects.toMatchObject({ response: { status: 404 } });
  await Api.User.validateToken(email, backend.codes[email] ?? '');
  await expect(Api.Login.signIn(email, 'errado')).rejects.toMatchObject({ response: { status: 401 } });
  const user = await Api.Login.signIn(email, 'segredo123');
  const changes = { gender: 'Feminino', birthday: '25/12/1990', height: 170 } as const;
  const changed = await Api.User.updateUserProfile({ ...user, ...changes });
  expect(changed).toMatchObject({ ...changes, id: user.id, name: 'Rita', email });
  expect(await Api.User.getUserInfos()).toEqual(changed);
  await Api.User.deleteUserAccount();
  expect(await Api.Login.checkUserExists(email)).toMatchObject({ exist: false });
});

it('keeps the user signed in when thirty requests meet an expired token at once', async () => {
  const user = await Api.Login.signIn('demo@orvalen.example', 'Orvalen2026');
  await backend.expireTokens();
  const answers = await Promise.all(Array.from({ length: 30 }, () => Api.User.getUserInfos()));
  expect(answers).toEqual(answers.map(() => user));
  expect(await Api.User.getUserInfos()).toEqual(user);
  expect(onLogout).not.toHaveBeenCalled();
});

it('moves an account to a new address with the tokens that it got on the way there', async () => {
  const [email, newEmail] = ['iris@orvalen.example', 'iris.nova@orvalen.example'];
  await Api.User.signUp('Iris', email, 'segredo123');
  await Api.User.validateToken(email, backend.codes[email] ?? '');
  await Api.Login.signIn(email, 'segredo123');
  await Api.User.changeUserEmail(newEmail);
  await backend.expireTokens();
  const moved = await Api.User.changeUserEmailVerify(backend.codes[newEmail] ?? '');
  expect(moved).toMatchObject({ email: newEmail });
});

it.each([null, undefined])(
  'tells who never accepted the legal texts from who may have: %s',
  async (accepted) => {
    await Api.Login.signIn('demo@orvalen.example', 'Orvalen2026');
    backend.disturb({
      path: '/users/profile',
      changed: (user) => ({ ...(user as object), terms_and_policy_version: accepted }),
    });
    expect((await Api.User.getUserInfos()).termsAndPolicyVersion).toBe(accepted);
  },
);

it('takes no answer without a word about it for an address that nobody has', async () => {
  backend.disturb({ path: '/user/exist', changed: () => ({ exist: null }) });
  await expect(Api.Login.checkUserExists('demo@orvalen.example')).rejects.toThrow();
});

it.each([
  ['25/12/1990', '1990-12-25'],
  ['1990-12-25', '1990-12-25'],
  ['31/02/1990', null],
  [null, null],
])('sends the birthday %s as %s', (birthday, sent) => {
  expect(UserMapper.fromAppObjectToUpdateApiObject({ birthday }).user.birthday).toBe(sent);
});

it('keeps a birthday on which summer time began, with no midnight', async () => {
  travelTo('America/Sao_Paulo');
  const birthday = '20/10/1991';
  const user = await Api.Login.signIn('demo@orvalen.example', 'Orvalen2026');
  expect(await Api.User.updateUserProfile({ ...user, birthday })).toMatchObject({ birthday });
});

it("offers backgrounds for a shared exercise, or fails with the backend's words", async () => {
  await Api.Login.signIn('demo@orvalen.example', 'Orvalen2026');
  expect(await Api.Activity.getShareExercise('kovavesk')).toContainEqual({
    name: 'Praia',
    image: expect.any(String),
    available: true,
  });
  backend.disturb({ path: '/shareExercise', status: 500 });
  await expect(Api.Activity.getShareExercise()).rejects.toBe('Serviço indisponível no momento.');
});

type Files = { file_items: Record<string, unknown>[] };

it.each<[string, string, (offer: Files) => object]>([
  ['kovavesk', 'a file', (offer) => ({ ...offer, file_items: [null, ...offer.file_items.slice(1)] })],
  [
    'kovavesk',
    'the address of a file',
    (offer) => ({ ...offer, file_items: offer.file_items.map((file) => ({ ...file, file_url: '' })) }),
  ],
  [
    'kovavesk',
    'the checksum of a file',
    ({ file_items: [first, ...others], ...offer }) => ({
      ...offer,
      file_items: [{ ...first, md5: null }, ...others],
    }),
  ],
  ['okovagps', 'its checksum', (offer) => ({ ...offer, md5: undefined })],
])('offers the %s no firmware that lacks %s', async (slug, _, damaged) => {
  const offer = () => Api.Firmware.getLatestFirmwareInfoFromService('1.0.0', slug);
  expect(await offer()).toMatchObject({ version: expect.any(String) });
  backend.disturb({ path: '/firmware', changed: (body) => damaged(body as Files) });
  await expect(offer()).rejects.toBe('Não foi possível verificar a versão do firmware');
});
