/*
 * Drives usePeriod with a loader whose promises the tests settle by hand, so answers can come
 * late, out of order or as failures. Each load files its resolve and reject functions in `asked`
 * under the first day of its period; `answer` and `fail` then settle that day's promise inside
 * act, which lets the hook's state update before the next expectation. Since `asked` is shared by
 * the whole module, openDay has to empty it before it renders the hook.
 */
import { act, renderHook } from '@testing-library/react-native';
import { travelHome, travelTo } from '../../../../test/travelTo';
import { usePeriod } from './usePeriod';

/** What the backend was asked for, by the period's first day. */
let asked: Record<string, { resolve: (record: string) => void; reject: () => void }>;
const load = (firstDay: string) =>
  new Promise<string>((resolve, reject) => {
    // A second request for the same day replaces the functions of the first, so after a refresh
    // the helpers settle the newest request.
    asked[firstDay] = { resolve, reject };
  });

function openDay() {
  asked = {};
  const { result } = renderHook(() => usePeriod('day', load));
  return {
    start: () => result.current.start.format('YYYY-MM-DD HH:mm'),
    shown: () => {
      const { loading, record, hasFailed } = result.current;
      return { loading, record, hasFailed };
    },
    stepBack: () => act(async () => result.current.setStart(result.current.start.subtract(1, 'day'))),
    refresh: () => act(async () => result.current.refresh()),
  };
}

const answer = (firstDay: string) => act(async () => asked[firstDay]?.resolve(`figures of ${firstDay}`));
const fail = (firstDay: string) => act(async () => asked[firstDay]?.reject());

// The month counts from 0, so today is 10 January 2024, at 15:00 local time.
beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 0, 10, 15) }));
afterEach(() => jest.useRealTimers());

it('ends on the figures of the date shown, however late the others come', async () => {
  const { shown, stepBack } = openDay();
  await stepBack();
  await stepBack();
  // The hook has moved on to the 8th by now, and the cleanup of its effect has marked this request
  // as no longer awaited.
  await answer('2024-01-09');
  expect(shown()).toEqual({ loading: true, record: undefined, hasFailed: false });
  await answer('2024-01-08');
  await answer('2024-01-10');
  expect(shown()).toEqual({ loading: false, record: 'figures of 2024-01-08', hasFailed: false });
});

it('fails with the date shown alone, until that is loaded', async () => {
  const { shown, stepBack, refresh } = openDay();
  await answer('2024-01-10');
  await stepBack();
  await stepBack();
  await fail('2024-01-09');
  expect(shown()).toMatchObject({ loading: true, hasFailed: false });
  await fail('2024-01-08');
  expect(shown()).toMatchObject({ loading: false, hasFailed: true });
  await refresh();
  await answer('2024-01-08');
  expect(shown()).toEqual({ loading: false, record: 'figures of 2024-01-08', hasFailed: false });
});

it('loads a date again while its figures stay, also when that fails', async () => {
  const { shown, refresh } = openDay();
  await answer('2024-01-10');
  await refresh();
  expect(shown()).toEqual({ loading: false, record: 'figures of 2024-01-10', hasFailed: false });
  // Refresh keeps the same start object, so the record still counts as that period's and the
  // failure doesn't show.
  await fail('2024-01-10');
  expect(shown()).toEqual({ loading: false, record: 'figures of 2024-01-10', hasFailed: false });
  await refresh();
  await act(async () => asked['2024-01-10']?.resolve('new figures'));
  expect(shown().record).toBe('new figures');
});

it('begins each day at its midnight, also beyond one that the clocks skipped', async () => {
  travelTo('America/Santiago');
  jest.setSystemTime(new Date(2024, 8, 9, 15));
  const { start, stepBack } = openDay();
  await stepBack();
  expect(start()).toBe('2024-09-08 01:00');
  await stepBack();
  // One day back from 01:00 on the 8th is 01:00 on the 7th; setStart takes it to the start of that
  // day.
  expect(start()).toBe('2024-09-07 00:00');
  travelHome();
});
