/*
 * Drives the countdown that holds back another code: its pace while the app is in front, its
 * catching up after time in the background, and a clock that was set back. Fake timers stand in
 * for the phone's clock, and a replaced `AppState` listener lets a test hide and show the app by
 * hand. `beforeEach` renders the component anew, so a test starts with the full 50 seconds.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { ResendCode } from './ResendCode';

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

/** As on a phone that stops the app's timers while it isn't seen. */
const passUnnoticed = (milliseconds: number) => jest.setSystemTime(Date.now() + milliseconds);

/**
 * Reaches the listener that subscribed last, which is that of the component now on the screen.
 */
let appTurns: (state: AppStateStatus) => void;
const onResend = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    appTurns = (state) => act(() => listener(state));
    return { remove: () => {} };
  });
  render(<ResendCode onResend={onResend} />, { wrapper: KitProviders });
});

it('offers another code once the last one had its time, again and again', () => {
  for (const times of [1, 2]) {
    // Each waiting second also gets a press. The count of calls below shows that none of these 50
    // sent a code.
    for (let second = 50; second > 0; second -= 1) {
      // `fireEvent` would press a disabled text too.
      screen
        .getByRole('link', { name: `${second} segundos para reenviar.`, disabled: true })
        .props.onPress?.();
      pass(1000);
    }
    fireEvent.press(screen.getByRole('link', { name: 'Reenviar código.' }));
    expect(onResend).toHaveBeenCalledTimes(times);
  }
});

// 30 of the 50 seconds are left when the app goes away: 20.4 seconds round to 20 and leave 10,
// 20.5 round to 21 and leave 9, and 90 stop at 0.
it.each([
  { away: 20400, left: '10 segundos para reenviar.' },
  { away: 20500, left: '9 segundos para reenviar.' },
  { away: 90000, left: 'Reenviar código.' },
])('counts $away milliseconds away from the app once: $left', ({ away, left }) => {
  // The time away must count once, whether the timers stood still meanwhile or ran on. The new
  // `key` mounts the component afresh, back at 50.
  for (const passAway of [passUnnoticed, pass]) {
    screen.rerender(<ResendCode key={passAway.name} onResend={onResend} />);
    for (let second = 0; second < 20; second += 1) pass(1000);
    appTurns('background');
    passAway(away);
    appTurns('active');
    expect(screen.getByRole('link')).toHaveTextContent(left);
  }
});

// Taken as it is, an hour backwards would be -3600 seconds passed, and 50 would grow to 3650.
it('offers another code at once when the clock is set back meanwhile', () => {
  appTurns('background');
  passUnnoticed(-3600_000);
  appTurns('active');
  expect(screen.getByRole('link')).toHaveTextContent('Reenviar código.');
});
