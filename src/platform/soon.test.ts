import { AppState, type AppStateStatus } from 'react-native';
import { soon } from './soon';

it('acts once, when the time is over or the app is in the background', () => {
  jest.useFakeTimers();
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: jest.fn() });
  const tell = (state: AppStateStatus) => listen.mock.lastCall?.[1](state);
  const act = jest.fn();

  soon(2000, act);
  jest.advanceTimersByTime(2000);
  expect(act).toHaveBeenCalledTimes(1);

  soon(2000, act);
  tell('inactive');
  expect(act).toHaveBeenCalledTimes(1);
  tell('background');
  jest.advanceTimersByTime(2000);
  expect(act).toHaveBeenCalledTimes(2);

  soon(2000, act)();
  jest.advanceTimersByTime(2000);
  expect(act).toHaveBeenCalledTimes(2);

  AppState.currentState = 'background';
  soon(2000, act);
  expect(act).toHaveBeenCalledTimes(3);
});
