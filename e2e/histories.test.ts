/*
 * Checks the history screens against what the simulated backend answered. For each route it steps
 * back one period, records that answer, and compares it with the texts that the chart gives bar by
 * bar; then it opens a tooltip in every tab. A second test steps back many days so quickly that
 * the answers arrive in reverse order, and expects the last date to win. Both start from the same
 * fixed afternoon, signed in but with no watch connected.
 */
import type { Page } from 'playwright-core';
import type { RouteOf } from '@/core/routes';
import { openApp, press } from './harness';
import { signIn } from './signIn';

type Row = Record<string, number>;
type Answer = Record<string, Row[]>;

/**
 * Picks the routes of the stack that end in "History". As the table below is a Record over them, a
 * new route of that kind does not compile until it has an entry.
 */
type HistoryRoute = Extract<RouteOf<'HistoryChartsStack'>, `${string}History`>;

interface History {
  /** Its charts by the tabs that show them. */
  charts: Record<string, string>;
  /** What the first tab's bars tell, in their order, of what the backend answered about the period. */
  figures?: (answer: Answer) => string[];
}

/**
 * Drops rows whose value is 0 or missing, as these have no bar: of the values 0, 72 and 0 only 72
 * stays. No rows at all give an empty list.
 */
const measured = (rows: Row[] | undefined, value = 'value') => (rows ?? []).filter((row) => row[value]);

const HISTORIES: Record<HistoryRoute, History> = {
  HeartRateHistory: {
    charts: {
      Diário: 'Batimentos do dia',
      Semanal: 'Batimentos da semana',
      Mensal: 'Batimentos do mês',
      Anual: 'Batimentos do ano',
    },
    figures: ({ chart_data }) => measured(chart_data).map(({ min, max }) => `${min} - ${max} bpm`),
  },
  StressHistory: {
    charts: { Diário: 'Estresse do dia', Semanal: 'Estresse da semana', Mensal: 'Estresse do mês' },
    // The space in front keeps a figure from matching the end of a longer one: "5%" would also be
    // found in "45%".
    figures: ({ chart_data }) => measured(chart_data).map(({ value }) => ` ${value}%`),
  },
  CaloriesHistory: {
    charts: { Diário: 'Calorias do dia', Semanal: 'Calorias da semana' },
    figures: ({ chart_data }) => measured(chart_data).map(({ value }) => `${value} kcal`),
  },
  PedometerHistory: {
    charts: { Semanal: 'Passos da semana', Mensal: 'Passos do mês', Anual: 'Passos do ano' },
    figures: ({ pedometer_chart_data }) =>
      measured(pedometer_chart_data).map(({ value }) => `${value} passos`),
  },
  SleepRespiratoryRateHistory: {
    charts: {
      Diário: 'Respiração da noite',
      Semanal: 'Respiração das noites da semana',
      Mensal: 'Respiração das noites do mês',
    },
    figures: ({ chart_data }) => measured(chart_data).map(({ min, max }) => `${min} - ${max} rpm`),
  },
  ActivityMonitorHistory: {
    charts: { Diário: 'Atividades do dia', Semanal: 'Atividades da semana' },
    // Hours with exercise or movement tell of their calories too, even if there were none.
    figures: ({ calories_chart_data: calories = [], ...answer }) =>
      calories
        .filter((_, hour) => Object.values({ calories, ...answer }).some((rows) => rows?.[hour]?.value))
        .map(({ value }) => `${value} kcal`),
  },
  SleepHistory: {
    charts: { Diário: 'Fases do sono', Semanal: 'Sono da semana', Mensal: 'Sono do mês' },
  },
  Spo2History: { charts: { Diário: 'Oxigenação do dia', Semanal: 'Oxigenação da semana' } },
};

/**
 * Object.keys gives plain strings; the cast holds because the table has just these routes as keys.
 */
const ROUTES = Object.keys(HISTORIES) as HistoryRoute[];

const chartOf = (page: Page, name: string) => page.getByRole('slider', { name, exact: true });

async function hasLoaded(page: Page) {
  // The tabs come first: before the screen is drawn there is no progress bar either, and the next
  // check would pass too early.
  await page.getByRole('tab').first().waitFor();
  await page.waitForFunction(() => !document.querySelector('[role="progressbar"]'));
}

/** What a chart tells, bar by bar. */
async function toldBy(page: Page, name: string) {
  const chart = chartOf(page, name);
  const told = async () => (await chart.getAttribute('aria-valuetext')) ?? '';
  // Home goes to the first bar and each arrow to the next, until the text stays the same, which is
  // taken for the end. Texts A, B, C, C give three entries. Neighbouring bars must therefore
  // differ in what they tell.
  await chart.press('Home');
  const texts = [await told()];
  for (;;) {
    await chart.press('ArrowRight');
    const next = await told();
    if (next === texts.at(-1)) return texts;
    texts.push(next);
  }
}

/** What the backend answers about the period that a press leads to. */
async function answerTo(page: Page, ask: () => Promise<void>): Promise<Answer> {
  // The tape has to run before the press, or the answer would not be on it. While no question with
  // "_by_range" is recorded, the lookup gives undefined and the wait goes on.
  await page.evaluate(() => globalThis.simulator.tape.run());
  await ask();
  const answer = await page.waitForFunction(() => {
    const answers = globalThis.simulator.tape.answers ?? {};
    return answers[Object.keys(answers).find((question) => question.includes('_by_range')) ?? ''];
  });
  // From now on the backend works its answers out again.
  await page.evaluate(() => {
    globalThis.simulator.tape.answers = undefined;
  });
  return JSON.parse(String(await answer.jsonValue())).body;
}

async function openHistory(route: string) {
  const app = await openApp({ time: '2026-12-17T15:40:00-03:00' });
  const { page, forward } = app;
  await signIn(page, forward);
  await press(page, 'Conectar depois');
  await page.evaluate((name) => globalThis.simulator.open(name as never), route);
  return app;
}

it.each(ROUTES)('%s tells of each period and of its bars', async (route) => {
  const { charts, figures } = HISTORIES[route];
  const { page, picture } = await openHistory(route);
  const [tabs, names] = [Object.keys(charts), Object.values(charts)];
  const first = names[0] ?? '';
  await hasLoaded(page);

  if (figures) {
    // The step back leads to a period that is already over. The lists are compared whole, so a
    // missing, extra or misplaced bar fails too.
    const answer = await answerTo(page, () => press(page, 'Anterior'));
    await chartOf(page, first).waitFor();
    expect(await toldBy(page, first)).toEqual(
      figures(answer).map((figure) => expect.stringContaining(figure)),
    );
  }

  await picture(`history-${route}`);
  for (const [index, tab] of tabs.entries()) {
    await page.getByRole('tab', { name: tab }).click();
    // The account is younger than a year.
    if (tab !== 'Anual') await press(page, 'Anterior');
    await chartOf(page, names[index] ?? '').click();
    await page.getByTestId('simple-chart-tooltip-box').waitFor();
  }
});

it('shows the figures of the date that quick steps lead to, whose watch lay in a drawer', async () => {
  const { page } = await openHistory('HeartRateHistory');
  await chartOf(page, 'Batimentos do dia').waitFor();
  // The earlier an answer was asked for, the later it comes.
  await page.evaluate(() => {
    // The delays run 2000, 1880 and so on down to 80, which makes 17 of them, one for each of the
    // 17 steps below.
    for (let delay = 2000; delay > 0; delay -= 120)
      globalThis.simulator.backend.disturb({ path: '/heart_rate_monitor_by_range', delay });
  });
  // From December 17, 17 days back is November 30, a Monday.
  for (let days = 0; days < 17; days += 1) await press(page, 'Anterior');
  await page.getByText('Seg. 30 de Novembro').waitFor();
  // A day without measurements has no bars to step through, so its chart is an image and not a
  // slider.
  await page.getByRole('img', { name: 'Batimentos do dia' }).waitFor();
  // Longer than the longest delay of 2000, so that a late answer for an earlier date would have
  // shown up by now.
  await page.waitForTimeout(2500);
  expect(await page.getByText('0 bpm', { exact: true }).count()).toBeGreaterThan(3);
  await page.getByText('Não há dados suficientes para comparação').waitFor();
});
