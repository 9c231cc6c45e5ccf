/*
 * Checks the ruler's numbers by themselves, then the whole picker as it is dragged. The picker's
 * tests run on fake timers and go through show, which renders it with a range in metres and hands
 * back the setPicker mock for its calls to be read.
 */
import { render, screen } from '@testing-library/react-native';
import { dragStrip } from '../../../../test/dragStrip';
import { KitProviders } from '../../../../test/KitProviders';
import { pixelToDP } from '../../base';
import {
  BrevanoRangedHorizontalRulerInfoPicker,
  type BrevanoRangedHorizontalRulerInfoPickerProps,
} from './BrevanoRangedHorizontalRulerInfoPicker';
import { rulerValues } from './rulerValues';

/**
 * Has to equal the picker's own slot width, or the drags below would end on other numbers.
 */
const SLOT = pixelToDP(16);

// Counts include both ends: from 0.66 to 2.5 there are 184 steps of 0.01, so 185 numbers. The last
// range stops at 99990, as another step of 10 would pass 99999.
it.each([
  { start: 0.66, end: 2.5, step: 0.01, count: 185, among: 1.75, last: 2.5 },
  { start: 1, end: 600, step: 0.5, count: 1199, among: 72.5, last: 600 },
  { start: 0, end: 99999, step: 10, count: 10_000, among: 8000, last: 99_990 },
])('a ruler from $start to $end has just the numbers that are read on it', (ruler) => {
  const values = rulerValues(ruler.start, ruler.end, ruler.step);
  expect(values).toHaveLength(ruler.count);
  expect(values).toContain(ruler.among);
  expect(values.at(-1)).toBe(ruler.last);
});

describe('ruler', () => {
  beforeEach(() => {
    jest.useFakeTimers();
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  function show(props: Partial<BrevanoRangedHorizontalRulerInfoPickerProps>) {
    const setPicker = jest.fn();
    render(
      <BrevanoRangedHorizontalRulerInfoPicker
        {...{ label: 'm', start: 0.66, end: 2.5, step: 0.01, setPicker }}
        {...props}
      />,
      { wrapper: KitProviders },
    );
    return setPicker;
  }

  it('shows and tells the number that it is drawn to', async () => {
    const setPicker = show({
      initialPickerValue: 1.75,
      formatLabel: (height) => height.toFixed(2).replace('.', ','),
    });
    expect(screen.getByText('1,75')).toBeOnTheScreen();
    // Drawing to the left goes up: five slots of 0.01 lead from 1.75 to 1.80.
    await dragStrip('m', -5 * SLOT);
    expect(screen.getByText('1,80')).toBeOnTheScreen();
    // Far more slots than the ruler has, so it stops at its start.
    await dragStrip('m', 500 * SLOT);
    expect(screen.getByText('0,66')).toBeOnTheScreen();
    // One call for the beginning and one for each drag; numbers passed on the way aren't told.
    expect(setPicker.mock.calls).toEqual([[1.75], [1.8], [0.66]]);
  });

  it('begins at its start when it is given a number that is not on it', () => {
    const setPicker = show({ initialPickerValue: 1.755, formatLabel: () => undefined });
    expect(screen.getByText('0.66')).toBeOnTheScreen();
    expect(setPicker.mock.calls).toEqual([[0.66]]);
  });
});
