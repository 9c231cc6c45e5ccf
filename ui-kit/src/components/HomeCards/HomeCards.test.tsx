/*
 * Checks the numbers behind the home cards: the shares handed to the progress bar, the wording of
 * the sleep goal, the heights of the heart rate marks and the place of the stress marker. The bars
 * are checked through the props they receive and not through what is drawn. Only the stress test
 * depends on time, as its marker is animated.
 */
import { render, screen } from '@testing-library/react-native';
import { setUpTests } from 'react-native-reanimated';
import { KitProviders } from '../../../../test/KitProviders';
import { pass } from '../../../../test/time';
import { BrevanoProgressBar } from '../ProgressBar/BrevanoProgressBar';
import { BrevanoSleepHomeCard } from './BrevanoSleepHomeCard';
import { BrevanoStepsHomeCard } from './BrevanoStepsHomeCard';
import { BrevanoStressHomeCard } from './BrevanoStressHomeCard';
import { heartRateMarks } from './heartRateMarks';

// Adds the `toHaveAnimatedStyle` matcher that the stress test needs.
setUpTests();

const wrapper = KitProviders;

/**
 * Reads from the latest render, and throws unless exactly one progress bar is on the screen.
 */
const sharesOfBar = () =>
  screen
    .UNSAFE_getByType(BrevanoProgressBar)
    .props.internalBars.map(({ percentage }: { percentage: number }) => percentage);

// Half way, past the goal, and goals of 0 and NaN, where a plain division would give Infinity or
// NaN.
it.each([
  [2500, 5000, 0.5],
  [6000, 5000, 1],
  [2500, 0, 0],
  [0, 0, 0],
  [2500, Number.NaN, 0],
])('fills the bar of %d steps of %d by %d', (steps, goal, share) => {
  render(<BrevanoStepsHomeCard steps={steps} todayStepGoal={goal} />, { wrapper });
  expect(sharesOfBar()).toEqual([share]);
});

// biome-ignore format: one case a line
it.each([
  { stages: [90, 180, 45, 45], goal: 450, haveRemSleep: true, shares: [0.2, 0.4, 0.1, 0.1], line: 'Meta 7h 30min' },
  { stages: [100, 250, 100, 50], goal: 425, haveRemSleep: true, shares: [0.2, 0.5, 0.2, 0.1], line: 'Meta 7h 05min' },
  { stages: [100, 250, 100, 50], goal: 360, haveRemSleep: false, shares: [0.25, 0.625, 0, 0.125], line: 'Meta 6h' },
  { stages: [0, 0, 0, 0], goal: 0, haveRemSleep: true, shares: [0, 0, 0, 0], line: 'Meta 0h' },
] as const)('draws the stages $stages against $line', ({ stages, goal, haveRemSleep, shares, line }) => {
  // The order of the tuples in the table: deep, light, REM, awake.
  const [deep, light, rem, awake] = stages;
  render(
    <BrevanoSleepHomeCard
      totalSleepMinutes={deep + light + rem}
      deepSleepMinutes={deep}
      lightSleepMinutes={light}
      remSleepMinutes={rem}
      wakeUpMinutes={awake}
      sleepGoalMinutes={goal}
      haveRemSleep={haveRemSleep}
    />,
    { wrapper },
  );
  // Compared exactly and in the order of the segments, so reordering the stages in the card breaks
  // this as well.
  expect(sharesOfBar()).toEqual(shares);
  expect(screen.getByText(line)).toBeOnTheScreen();
});

// biome-ignore format: one case a line
it.each([
  { day: 'without rates', rates: [[0, 0], [0, 0]], heights: [[0.5, 0.5], [0.5, 0.5]] },
  { day: 'with one rate', rates: [[72, 72], [0, 0]], heights: [[0, 1], [0.5, 0.5]] },
  { day: 'with a gap', rates: [[50, 75], [0, 0], [100, 150], [150, 150]], heights: [[0, 0.25], [0.5, 0.5], [0.5, 1], [1, 1]] },
])('places the heart rates of a day $day', ({ rates, heights }) => {
  // A pair of zeros stands for two hours without a reading.
  const buckets = rates.map(([min = 0, max = 0], index) => ({ hour: 2 * index, min, max, value: min }));
  // In the case with a gap the scale runs from 50 to 150, so 75 lies at 0.25 and 100 at 0.5. The
  // zeros do not pull the scale down, and their mark sits at 0.5. A single rate of 72 spans the
  // full height from 0 to 1.
  expect(heartRateMarks(buckets).map(({ low, high }) => [low, high])).toEqual(heights);
});

it('points at the middle of the stress level', async () => {
  // Has to come before the render, so that the marker's animation runs on the faked clock from the
  // start.
  jest.useFakeTimers();
  render(<BrevanoStressHomeCard averageStress={35} />, { wrapper });
  for (const [stress, left] of [
    [55, '37.5%'],
    [65, '62.5%'],
    [0, '12.5%'],
  ] as const) {
    // The same card is rendered again rather than a new one, so the marker has to travel from its
    // last place. The levels go up and then down to the lowest.
    screen.rerender(<BrevanoStressHomeCard averageStress={stress} />);
    // Lets the movement finish; read at once, the style could still show a place on the way.
    await pass(500);
    expect(screen.getByTestId('bar-marker')).toHaveAnimatedStyle({ left });
  }
});
