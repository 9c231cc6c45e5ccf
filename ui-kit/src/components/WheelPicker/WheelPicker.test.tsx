/*
 * Turns the wheels by drags, a fling and screen reader actions, and checks the values that they
 * report. Drags are measured in rows: a negative distance leads to later values, a positive one to
 * earlier values. A wheel with values also reports once when it is first drawn, so the expected
 * calls begin with that value.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { dragStrip } from '../../../../test/dragStrip';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoSingleRangedWheelItemPicker } from './BrevanoSingleRangedWheelItemPicker';
import { BrevanoSingleRangedWheelPicker } from './BrevanoSingleRangedWheelPicker';
import { BrevanoTimeWheelPicker } from './BrevanoTimeWheelPicker';
import { WHEEL_SIZE } from './wheelSize';

const ROW = WHEEL_SIZE.itemHeight;

describe('wheel', () => {
  beforeEach(() => {
    jest.useFakeTimers();
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  it('has a value from the start and tells each one that it is turned to', async () => {
    const setPicker = jest.fn();
    render(
      <BrevanoSingleRangedWheelPicker
        {...{ start: 5, end: 9999, step: 5, label: 'Kcal', initialPickerValue: 500, setPicker }}
      />,
      { wrapper: KitProviders },
    );
    await dragStrip('Kcal', -2.6 * ROW);
    await dragStrip('Kcal', -5000 * ROW);
    await dragStrip('Kcal', 5000 * ROW);
    // 2.6 rows past 500 round to three steps of 5, so 515. The huge drags stop at the ends: 9995
    // is the last step that fits below 9999, and 5 is the first value.
    expect(setPicker.mock.calls).toEqual([[500], [515], [9995], [5]]);
  });

  it('rolls on when it is flung, and tells once where it comes to rest', async () => {
    const setPicker = jest.fn();
    render(<BrevanoSingleRangedWheelPicker start={0} end={99} label="dias" setPicker={setPicker} />, {
      wrapper: KitProviders,
    });
    await dragStrip('dias', -3 * ROW, 30);
    // One call is for the value at the start, the other for the resting place. The drag alone
    // covers three rows, so a value above 10 shows that the wheel rolled on.
    expect(setPicker).toHaveBeenCalledTimes(2);
    expect(setPicker.mock.lastCall[0]).toBeGreaterThan(10);
  });

  it('can be turned without dragging', async () => {
    const setPicker = jest.fn();
    render(<BrevanoSingleRangedWheelPicker start={1} end={24} label="Horas" setPicker={setPicker} />, {
      wrapper: KitProviders,
    });
    const wheel = screen.getByRole('slider', { name: 'Horas' });
    // The actions come with no time to roll in between. They still add up, from 1 to 2 to 3 and
    // back to 2: turnBy in useRolling counts from the goal, not from where the strip is.
    await act(async () => {
      for (const actionName of ['increment', 'increment', 'decrement'])
        fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName } });
      await jest.advanceTimersByTimeAsync(0);
    });
    expect(wheel).toHaveAccessibilityValue({ text: '2' });
  });

  // The string '10' isn't the number 10, so the wheel falls back to 5. An empty list has nothing
  // to report, not even at the start.
  it.each([
    ['no first value', [5, 10], undefined, [[5]]],
    ['one that is of another kind', [5, 10], '10', [[5]]],
    ['no values at all', [], 5, []],
  ])('begins with the first value when it is given %s', (_, items, initialPickerValue, reports) => {
    const setPicker = jest.fn();
    render(<BrevanoSingleRangedWheelItemPicker {...{ items, initialPickerValue, setPicker }} />, {
      wrapper: KitProviders,
    });
    expect(setPicker.mock.calls).toEqual(reports);
  });
});

describe('time wheels', () => {
  it('tell the whole time at each turn of one of them', async () => {
    jest.useFakeTimers();
    const told: string[] = [];
    render(
      <BrevanoTimeWheelPicker
        initialPickerValue={{ hour: 8, minute: 30 }}
        setPicker={({ hour, minute }) => told.push(`${hour}:${minute}`)}
      />,
      { wrapper: KitProviders },
    );
    await dragStrip('Minutos', 3 * ROW);
    await dragStrip('Horas', -ROW);
    // Both wheels report at the start, the hours first, while the minutes still count as 0: hence
    // 8:0 before 8:30. Three rows back take 30 to 27, and one row on takes 8 to 9.
    expect(told).toEqual(['8:0', '8:30', '8:27', '9:27']);
    expect(screen.getByRole('slider', { name: 'Horas' })).toHaveAccessibilityValue({ text: '09' });
    jest.useRealTimers();
  });
});
