/*
 * Checks which screens a link opens and what the last of them receives. Links with a list of
 * locations always open, with unusable entries dropped, while those with tokens open only if the
 * phone has asked for them shortly before. The clock is replaced and the app's state is set by
 * hand, so minutes pass without waiting.
 */
import { findFocusedRoute } from '@react-navigation/native';
import { AppState, type AppStateStatus } from 'react-native';
import { hideToast } from 'ui-kit';
import { awaitLink, loadAwaitedLinks } from '@/core/awaitedLinks';
import { linking } from './linking';

/** The screens that a link opens, and what the last is given. */
function follow(path: string) {
  // Undefined when the link is refused. Following a token link uses it up, so a second call with
  // the same one differs.
  const state = linking.getStateFromPath?.(path, linking.config);
  return state && [state.routes.map(({ name }) => name), findFocusedRoute(state)?.params];
}

// A refused link shows a toast, which would outlast its test.
afterEach(hideToast);

const VESK = { name: 'Vesk', macAddress: 'd43b0a511001', latitude: -23.5, more: { zoom: 3 } };

// An entry needs a name and an address that are both texts. Keys such as `valueOf` vanish at any
// depth, so the third row ends up equal to the plain VESK.
it.each([
  [JSON.stringify([VESK]), [VESK]],
  [JSON.stringify([{ name: 'Tarn' }, VESK, { ...VESK, name: {} }, { ...VESK, macAddress: 7 }]), [VESK]],
  [JSON.stringify([{ ...VESK, valueOf: 1, more: { ...VESK.more, toString: 1 } }]), [VESK]],
  ['[]', []],
  ['{"name":"Vesk"}', []],
  ['[null]', []],
  ['Vesk', []],
])('shows the locations of a link above the home screen: %s', (text, deviceLocationList) => {
  // The last part is the text '0', which Boolean makes true, like any text that is not empty.
  expect(follow(`DeviceLocation/${encodeURIComponent(text)}/0`)).toEqual([
    ['MainTab', 'HomeStack'],
    { deviceLocationList, isDeepLink: true },
  ]);
});

const LINKS = [
  ['LoginApple', 'loginApple/params?access_token=a', ['LoginApple'], { access_token: 'a' }],
  ['Strava', 'Strava/0?access_token=a', ['MainTab', 'Strava'], { error: '0', access_token: 'a' }],
] as const;

describe.each(LINKS)('tokens for %s', (page, path, routes, params) => {
  const MINUTE = 60000;
  let now: number;
  let appBecomes: (state: AppStateStatus) => void;

  const pass = (milliseconds: number) => {
    now += milliseconds;
  };

  beforeEach(async () => {
    now = Date.now();
    jest.spyOn(Date, 'now').mockImplementation(() => now);
    // Must watch before loadAwaitedLinks, whose listener is then fetched from the first call.
    const listen = jest.spyOn(AppState, 'addEventListener');
    await loadAwaitedLinks();
    appBecomes = (state) => listen.mock.calls[0]?.[1](state);
    await awaitLink(page);
    appBecomes('background');
    // Each test starts with ten minutes already spent away from the app.
    pass(10 * MINUTE);
  });

  it('are taken once, when the phone has asked for them', () => {
    appBecomes('active');
    const state = linking.getStateFromPath?.(path, linking.config);
    expect(state?.routes.map(({ name }) => name)).toEqual(routes);
    expect(state && findFocusedRoute(state)?.params).toEqual(params);
    // The params hold the token under its key; only the raw path would contain it with an equals
    // sign.
    expect(JSON.stringify(state)).not.toContain('access_token=');
    expect(follow(path)).toBeUndefined();
  });

  it('are taken though their user has looked something up in the app', () => {
    appBecomes('active');
    // A quarter of a minute in the app keeps the request alive; the full minute further down ends
    // it.
    pass(MINUTE / 4);
    appBecomes('background');
    pass(MINUTE);
    appBecomes('active');
    expect(follow(path)).toEqual([routes, params]);
  });

  it.each([
    ['has stayed away for long', () => pass(10 * MINUTE)],
    [
      'has come back without them',
      () => {
        appBecomes('active');
        pass(MINUTE);
        appBecomes('background');
      },
    ],
  ])('are refused when their user %s', (_, leave) => {
    // For the first case this makes twenty minutes away in all.
    leave();
    appBecomes('active');
    expect(follow(path)).toBeUndefined();
  });
});
