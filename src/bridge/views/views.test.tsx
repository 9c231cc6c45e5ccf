/*
 * Renders both timers together, sends them watch events and compares the texts they show. The
 * exercise lives in a store outside the components, so each step builds on the events before it
 * and their order matters.
 */
import { act, render } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { ThemeProvider } from 'ui-kit/base';
import { lightTheme } from '@/core/theme';
import { BrevanoNativeActionTimer } from './BrevanoNativeActionTimer';
import { BrevanoNativeChronometer } from './BrevanoNativeChronometer';

const look = { chronometerStyle: 'orvalen', color: '#000', fontSize: 'normal' } as const;

it('counts the exercise on the watch, and the present action of its plan', () => {
  const { getAllByRole } = render(
    <ThemeProvider theme={lightTheme}>
      <BrevanoNativeChronometer {...look} />
      <BrevanoNativeActionTimer {...look} />
    </ThemeProvider>,
  );
  const shown = () => getAllByRole('timer').map((timer) => timer.props.children);
  // `act` lets the store's readers draw again before the next expectation looks.
  const hear = (name: string, payload: object) => act(() => DeviceEventEmitter.emit(name, payload));

  hear('running-plan-activity-started', { secondsDuration: 0 });
  hear('running-plan-activity-update', { secondsDuration: 3720 });
  expect(shown()).toEqual(['01:02:00', '62:00']);
  // The store takes the latest duration, 3720, as the action's start, so at 3731 the second timer
  // shows 11 seconds.
  hear('running-plan-action-status', { currentLap: 2 });
  hear('running-plan-activity-update', { secondsDuration: 3731 });
  expect(shown()).toEqual(['01:02:11', '00:11']);
  // A new exercise must also reset the action's start, or the second timer would count from 0 -
  // 3720.
  hear('activity-started-v2', { secondsDuration: 0 });
  expect(shown()).toEqual(['00:00:00', '00:00']);
});
