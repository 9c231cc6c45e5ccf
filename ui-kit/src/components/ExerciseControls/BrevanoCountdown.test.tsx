/*
 * Checks the countdown by what it reports second by second under fake time, with changes and the
 * end noted in one list so that their order shows.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoCountdown, type BrevanoCountdownProps, type CountdownHandle } from './BrevanoCountdown';

/**
 * Receives a value at each change and the word 'end' at the finish. onChangeCounter also passes
 * the last value, which is dropped when the calls are read.
 */
const report = jest.fn();
const countdown = createRef<CountdownHandle>();

const show = (props: Pick<BrevanoCountdownProps, 'initialValue' | 'lastValue' | 'autoStart'>) =>
  render(
    <BrevanoCountdown ref={countdown} onChangeCounter={report} onFinish={() => report('end')} {...props} />,
    { wrapper: KitProviders },
  );

/** What is reported in each of the next seconds. */
const reportsOfSeconds = (seconds: number) =>
  Array.from({ length: seconds }, () => {
    // Without this each second would repeat the reports of those before it.
    report.mockClear();
    act(() => jest.advanceTimersByTime(1000));
    return report.mock.calls.map(([value]) => value);
  });

describe('countdown', () => {
  beforeEach(() => {
    jest.useFakeTimers();
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  // The first value isn't reported, as it is no change: from 3 to 1 gives 2, then 1, then the end
  // a second later, then silence. Equal bounds end after one interval.
  it.each([
    [3, 1, [[2], [1], ['end'], []]],
    [1, 2, [[2], ['end'], []]],
    [5, 5, [['end'], []]],
  ])('from %p to %p reports %j', (initialValue, lastValue, expected) => {
    show({ initialValue, lastValue });
    expect(reportsOfSeconds(expected.length)).toEqual(expected);
    expect(screen.getByText(String(lastValue))).toBeOnTheScreen();
  });

  it('waits for its start, and starts anew at each', () => {
    show({ initialValue: 3, lastValue: 1, autoStart: false });
    expect(reportsOfSeconds(2)).toEqual([[], []]);
    act(() => countdown.current?.start());
    act(() => jest.advanceTimersByTime(600));
    act(() => countdown.current?.start());
    // 1200 ms after the first start but only 600 after the second, so 3 still stands if the first
    // timer was dropped.
    act(() => jest.advanceTimersByTime(600));
    expect(screen.getByText('3')).toBeOnTheScreen();
    expect(reportsOfSeconds(3)).toEqual([[2], [1], ['end']]);
  });
});
