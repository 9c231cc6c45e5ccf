/*
 * Checks how records become stretches and rows, and what the night and week charts tell and draw.
 * `stretchesOf` is called directly for the rules of joining and placing; the charts are rendered
 * and then read with the arrow keys, or measured from the path of their bars.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { pixelToDP } from '../../base';
import { SLEEP_STAGES, stagesToldApart } from '../../health/sleepStages';
import { BrevanoDailySleepChart } from './BrevanoDailySleepChart';
import { SAMPLE_STAGE_COLORS } from './mockSleepByRange';
import { BrevanoWeeklySleepChart } from './stageBandCharts';
import { type StageColors, stretchesOf } from './stretchesOf';

const TYPES = { wakeUp: 1, light: 2, deep: 3, rem: 4, total: 5 };

/**
 * The type and the colour are both taken from `stage`, so a record never contradicts itself.
 */
const recorded = (stage: keyof StageColors, start: string, end: string) => ({
  start: `2024-03-05T${start}-03:00`,
  end: `2024-03-05T${end}-03:00`,
  sleepType: TYPES[stage],
  sleepColor: SAMPLE_STAGE_COLORS[stage],
});

/** Every bar's text, as the keys lead through the chart. */
function readChart() {
  const chart = screen.getByRole('slider');
  const texts: string[] = [];
  // At the last bar a further key press changes nothing, and the repeated text ends the loop.
  // Neighbouring bars must therefore differ in their text, or reading would stop early.
  for (;;) {
    // The event needs a `preventDefault` of its own, as `fireEvent` passes this object on as it
    // is.
    fireEvent(chart, 'keyDown', { key: 'ArrowRight', preventDefault() {} });
    const text = chart.props['aria-valuetext'];
    if (text === texts.at(-1)) return texts;
    texts.push(text);
  }
}

describe('a night', () => {
  // The first record ends at 22:40. A second of the same stage joins it up to 23:00:00, exactly 20
  // minutes later, and no longer at 23:00:01. Another stage is kept apart even without a pause.
  it.each([
    ['one stretch over a pause of 20 minutes', ['light', '23:00:00'], 1],
    ['two over a longer one', ['light', '23:00:01'], 2],
    ['two of different stages', ['deep', '22:40:00'], 2],
  ] as const)('has %s', (_, [stage, start], count) => {
    const records = [recorded('light', '22:00:00', '22:40:00'), recorded(stage, start, '23:30:00')];
    const stretches = stretchesOf(records, SAMPLE_STAGE_COLORS, SLEEP_STAGES);
    expect(stretches).toHaveLength(count);
    // Joined or not, the last stretch must reach to the end of the second record.
    expect(stretches.at(-1)?.end).toBe(records[1]?.end);
  });

  // Where REM isn't told apart it shares row 2 with light sleep, and the time awake moves down
  // from 4 to 3. The type `total` goes to the row of deep sleep.
  it.each([
    ['with REM sleep', true, { deep: 1, light: 2, rem: 3, wakeUp: 4, total: 1 }],
    ['without', false, { deep: 1, light: 2, rem: 2, wakeUp: 3, total: 1 }],
  ])('has a row for each stage, %s', (_, haveRemSleep, rows) => {
    // Keys and values of `rows` come in the same order, so the stretches can be compared with the
    // values one by one.
    const stages = Object.keys(rows) as (keyof StageColors)[];
    const records = stages.map((stage) => recorded(stage, '22:00:00', '23:00:00'));
    const stretches = stretchesOf(records, SAMPLE_STAGE_COLORS, stagesToldApart(haveRemSleep));
    expect(stretches.map(({ y }) => y)).toEqual(Object.values(rows));
  });

  it('tells whole minutes, and the clock of the phone', () => {
    const night = {
      sleepStartTime: '2024-03-05T22:10:30-03:00',
      sleepEndTime: '2024-03-05T23:45:10-03:00',
      records: [recorded('rem', '22:10:30', '23:40:10'), recorded('wakeUp', '23:40:10', '23:40:10')],
    };
    render(
      <BrevanoDailySleepChart
        currentDay={{ chartData: [night] }}
        sleepColor={SAMPLE_STAGE_COLORS}
        haveRemSleep
      />,
      { wrapper: KitProviders },
    );
    // The hours depend on the time zone of the machine, so only the minutes are fixed. 22:10:30 to
    // 23:40:10 is told as 89 whole minutes, and a record without length still has a bar.
    expect(readChart()).toEqual([
      expect.stringMatching(/^Sono REM 1 h 29 min, \d\d:10 - \d\d:40$/),
      expect.stringMatching(/^Acordado 0 min/),
    ]);
  });
});

describe('a week', () => {
  // Stages missing from the list count as 0. The total is given apart from them, so that a test
  // can let the two differ.
  const dayOf = (
    date: string,
    totalSleepTime: number,
    [deep = 0, light = 0, rem = 0, awake = 0]: number[],
  ) => ({
    startDate: `${date}T00:00:00-03:00`,
    totalSleepTime,
    deepSleepTime: deep,
    lightSleepTime: light,
    remSleepTime: rem,
    wakeUpTime: awake,
  });
  const show = (chartData: ReturnType<typeof dayOf>[]) =>
    render(<BrevanoWeeklySleepChart currentWeek={{ chartData }} minutesSleepGoal={450} haveRemSleep />, {
      wrapper: KitProviders,
    });

  it('has each stage on top of the lighter ones', () => {
    show([dayOf('2024-03-03', 310, [60, 200, 50, 10])]);
    // Undoes the chart's scale: the first point of the path, back in design pixels, lies between
    // 104 for 720 minutes and 300 for -20, a height of 196 for 740 minutes. A top at about 210 is
    // thus 320 minutes.
    const minutesAtTop = (color: string) => {
      const { d } = screen.getByTestId(`chart-bars-${color}`, { includeHiddenElements: true }).props;
      const top = Number(/^M[^,]+,([\d.]+)/.exec(d)?.[1]) / pixelToDP(1);
      return Math.round(720 - ((top - 104) / 196) * 740);
    };
    // From the time awake up to deep sleep the tops are running sums: 10, 10 + 50, 60 + 200 and
    // 260 + 60.
    expect(['sleep4', 'sleep2', 'sleep1', 'sleep3'].map(minutesAtTop)).toEqual([10, 60, 260, 320]);
  });

  it('tells of every night under its own date, also after days without one', () => {
    // The first day has time awake but no sleep, the second a total but no stages; neither gets a
    // bar. The third must keep its own date though its bar is the first.
    show([
      dayOf('2024-03-03', 0, [0, 0, 0, 30]),
      dayOf('2024-03-04', 400, []),
      dayOf('2024-03-05', 125, [60, 65]),
    ]);
    expect(readChart()).toEqual([
      '05/03: Sono Profundo 1 h 0 min, Sono Leve 1 h 5 min, Sono REM 0 min, Acordado 0 min',
    ]);
  });
});
