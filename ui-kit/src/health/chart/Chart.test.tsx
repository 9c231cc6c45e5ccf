/*
 * Drives a small chart by finger, keys and screen reader actions, and checks which bar the tooltip
 * or the spoken value names. Bars stand at known places, and the helpers turn a place into a touch
 * position. Time is faked, so the tooltip's delay is stepped through exactly.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { KitProviders } from '../../../../test/KitProviders';
import { pixelToDP, Text } from '../../base';
import { Bars } from './Bars';
import { Chart } from './Chart';
import { barsOf } from './geometry';
import { Lines } from './Ticks';

const FRAME = { width: 100, height: 100, top: 0, right: 0, bottom: 0 };
/**
 * An empty string leaves its place without a bar, so `BARS` has bars at 1, 4 and 7.
 */
const barsOfDays = (...days: string[]) => barsOf(days, (day) => day !== '' && [0, 5]);
const BARS = barsOfDays('Dom', '', '', 'Qua', '', '', 'Sáb');
/**
 * Called by the `Profiler` when anything inside the chart renders.
 */
const drawn = jest.fn();

const Week = ({ bars = BARS }) => (
  <Chart
    name="Semana"
    frame={FRAME}
    x={[0, 10]}
    y={[0, 10]}
    touchable={bars}
    tooltip={({ row }) => <Text testID="tooltip">{row}</Text>}
    describe={({ row }) => `Dia: ${row}`}
  >
    <Profiler id="drawing" onRender={drawn}>
      <Lines side="right" at={[10, 11, Number.NaN]} />
      <Bars of={bars} color="heartRate" />
    </Profiler>
  </Chart>
);

/**
 * Undefined when no tooltip is shown, so tests can check for its absence.
 */
const tooltip = () => screen.queryByTestId('tooltip')?.props.children;
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const finger = (...events: object[]) =>
  act(async () => fireGestureHandler(getByGestureTestId('Semana'), events));
/**
 * The frame is 100 wide for a range of 10, so place 3 is touched at 30.
 */
const over = (place: number, state: State = State.ACTIVE) => ({ state, x: pixelToDP(10 * place), y: 1 });
const drag = (from: number, to: number) =>
  finger(over(from, State.BEGAN), over(from), over(to), over(to, State.END));

// The clock is faked before rendering, so timers started by the chart are faked too. The mock is
// cleared afterwards, so the first drawing doesn't count.
beforeEach(() => {
  jest.useFakeTimers();
  render(<Week />, { wrapper: KitProviders });
  drawn.mockClear();
});
afterEach(() => jest.useRealTimers());

it('leads the tooltip from bar to bar, and draws nothing else again', async () => {
  // Place 3 has no bar and lies nearer to 4 than to 1; place 9 lies beyond the last bar, at 7.
  await drag(1, 3);
  expect(tooltip()).toBe('Qua');
  await drag(3, 9);
  expect(tooltip()).toBe('Sáb');
  expect(drawn).not.toHaveBeenCalled();
});

it('leaves the tooltip for three seconds after the last touch', async () => {
  await drag(1, 1);
  await wait(2000);
  // The second touch starts the delay anew: 2900 ms later, 4900 after the first, the tooltip still
  // stands.
  await drag(1, 1);
  await wait(2900);
  expect(tooltip()).toBe('Dom');
  await wait(100);
  expect(tooltip()).toBeUndefined();
});

it('drops the tooltip when the page takes the finger to scroll', async () => {
  await finger(over(1, State.BEGAN), over(1, State.CANCELLED));
  expect(tooltip()).toBeUndefined();
});

it("never shows an earlier period's tooltip, and has nothing to press without bars", async () => {
  await drag(1, 1);
  // The new bar stands at the same place as the touched one, so matching by place alone would keep
  // a tooltip.
  screen.rerender(<Week bars={barsOfDays('Outro')} />);
  expect(tooltip()).toBeUndefined();
  screen.rerender(<Week bars={[]} />);
  expect(screen.queryByRole('slider')).toBeNull();
  screen.getByRole('img', { name: 'Semana' });
});

it('is read bar by bar with keys and screen reader, at any pace', async () => {
  const chart = screen.getByRole('slider', { name: 'Semana' });
  const press = (key: string) => fireEvent(chart, 'keyDown', { key, preventDefault() {} });
  press('ArrowRight');
  expect(chart).toHaveAccessibilityValue({ text: 'Dia: Dom' });
  // Far longer than the delay after a touch, yet the next step goes on from 'Dom' to 'Qua'.
  await wait(10_000);
  fireEvent(chart, 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(chart).toHaveAccessibilityValue({ text: 'Dia: Qua' });
  press('End');
  // A step past the last bar stays on it.
  press('ArrowRight');
  expect(tooltip()).toBe('Sáb');
  // Losing focus starts the three seconds.
  fireEvent(chart, 'blur');
  await wait(3000);
  expect(tooltip()).toBeUndefined();
});

it('draws no line beyond its range', () => {
  // Of 10, 11 and NaN just 10 lies in the range, and each line drawn adds one M to the path.
  expect(screen.getByTestId('chart-lines', { includeHiddenElements: true }).props.d.match(/M/g)).toHaveLength(
    1,
  );
});
