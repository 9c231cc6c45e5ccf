import { findFocusedRoute } from '@react-navigation/native';
import { hideToast } from 'ui-kit';
import { awaitLink } from '@/core/awaitedLinks';
import { linking } from './linking';

/** The screens that a link opens, and what the last is given. */
function follow(path: string) {
  const state = linking.getStateFromPath?.(path, linking.config);
  return state && [state.routes.map(({ name }) => name), findFocusedRoute(state)?.params];
}

afterEach(hideToast);

const VESK = { name: 'Vesk', macAddress: 'd43b0a511001', latitude: -23.5, more: { zoom: 3 } };

it.each([
  [JSON.stringify([VESK]), [VESK]],
  [JSON.stringify([{ name: 'Tarn' }, VESK, { ...VESK, name: {} }, { ...VESK, macAddress: 7 }]), [VESK]],
  [JSON.stringify([{ ...VESK, valueOf: 1, more: { ...VESK.more, toString: 1 } }]), [VESK]],
  ['[]', []],
  ['{"name":"Vesk"}', []],
  ['[null]', []],
  ['Vesk', []],
])('shows the locations of a link above the home screen: %s', (text, deviceLocationList) => {
  expect(follow(`DeviceLocation/${encodeURIComponent(text)}/0`)).toEqual([
    ['MainTab', 'HomeStack'],
    { deviceLocationList, isDeepLink: true },
  ]);
});

it.each([
  ['LoginApple', 'loginApple/params?access_token=a', ['LoginApple'], { access_token: 'a' }],
  ['Strava', 'Strava/0?access_token=a', ['MainTab', 'Strava'], { error: '0', access_token: 'a' }],
] as const)(
  'takes tokens for %s only when the phone has asked for them just before',
  async (page, path, routes, params) => {
    const now = jest.spyOn(Date, 'now');
    expect(follow(path)).toBeUndefined();
    await awaitLink(page);
    expect(follow(path)).toEqual([routes, params]);
    expect(JSON.stringify(linking.getStateFromPath?.(path, linking.config))).not.toContain('access_token=');
    now.mockReturnValue(Date.now() + 3600000);
    expect(follow(path)).toBeUndefined();
  },
);
