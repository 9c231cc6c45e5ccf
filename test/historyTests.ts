import { controls as backend } from 'simulator/backend/faults';
import 'simulator/watch';
import { act, renderHook } from '@testing-library/react-native';
import { writeDiary } from 'simulator/life/diary';
import { Store } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { apiV4, createResponseInterceptor } from '@/core/backend/client';
import { Login } from '@/core/backend/Login';
import { User } from '@/core/backend/User';
import { freshPhone } from './freshPhone';
import { pass } from './time';
import { travelHome, travelTo } from './travelTo';

export { backend, travelTo };
export const { watch } = globalThis.simulator;

/** Lets as much time pass as a silent watch is given, and answers what has become of the work. */
export async function settled<Value>(work: Promise<Value>) {
  work.catch(() => {});
  await pass(21000);
  return work;
}

let accounts = 0;

/** Signs in somebody of whom the backend holds no record. */
export async function signInNewUser() {
  const email = `nina${++accounts}@orvalen.example`;
  await User.signUp('Nina', email, 'segredo123');
  await User.validateToken(email, backend.codes[email] ?? '');
  await Login.signIn(email, 'segredo123');
}

/** The bodies that this test has posted to a path. */
export const posted = <Body>(path: string) =>
  jest
    .mocked(apiV4.post)
    .mock.calls.filter(([url]) => `/${url.replace(/^\/|\?.*/g, '')}` === path)
    .map(([, body]) => body as Body);

/** Starts the app's stores with a watch that holds a week of records. */
export async function openHistory<Own>(useHistory: () => Own) {
  const { result, unmount } = renderHook(() => ({ history: useHistory(), ...useLogoutHelper() }), {
    wrapper: Store,
  });
  await act(() => watch.pair('Kova Vesk'));
  return {
    now: () => result.current.history,
    close: unmount,
    signOut: () => act(() => Login.signOut().then(result.current.clearStateAfterLogoutOrDeletion)),
  };
}

/** Every test begins in São Paulo on Wednesday, 23 December 2026, at 15:20, with a new user. */
export function setUpHistoryTests() {
  // Tokens run out in the hours that tests let pass.
  beforeAll(() => {
    jest.spyOn(console, 'log').mockImplementation(() => {});
    createResponseInterceptor(() => {});
  });
  beforeEach(async () => {
    travelTo('America/Sao_Paulo');
    await freshPhone();
    jest.setSystemTime(new Date('2026-12-23T15:20:00'));
    writeDiary({ stays: [] });
    await signInNewUser();
    jest.spyOn(apiV4, 'post').mockClear();
  });
  afterAll(travelHome);
}
