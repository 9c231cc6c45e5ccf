import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { useAppStateVisible } from './useAppStateVisible';

it('counts an unknown state as visible at the start only', () => {
  AppState.currentState = 'unknown';
  let report!: (state: AppStateStatus) => void;
  const remove = jest.fn();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    report = listener;
    return { remove };
  });
  const { result, unmount } = renderHook(useAppStateVisible);
  const visible = [result.current.appStateVisible];
  for (const state of ['inactive', 'active', 'unknown', 'active', 'background'] as const) {
    act(() => report(state));
    visible.push(result.current.appStateVisible);
  }
  expect(visible).toEqual([true, false, true, false, true, false]);
  unmount();
  expect(remove).toHaveBeenCalled();
});
