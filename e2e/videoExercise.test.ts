/*
 * Checks that a training video follows the exercise on the watch, and that its progress reaches
 * the backend's records. Most tests begin with startVideo, which has YouTube's script answered
 * before the countdown opens, so that the video screen never asks the net; the last goes through
 * the app's own screens instead. After that, isOpen tells whether the video screen is on top,
 * isPlaying asks the player itself, and progressOf reads what was kept.
 */
import type { Page } from 'playwright-core';
import { press, shows } from './harness';
import { keptBy } from './keptBy';
import { openWithWatch } from './openWithWatch';
import { answerVideos, isPlaying, PLAYER } from './videoPlayer';

/**
 * It was left at 130 of 635 seconds, so it goes on from 02:10.
 */
const VIDEO = {
  id: '105',
  link: 'https://www.youtube.com/watch?v=aqz-KE-bpKQ',
  seconds_duration: 635,
  seconds_watched: 130,
};

async function startVideo(script: string) {
  const app = await openWithWatch();
  await answerVideos(app.page, script);
  await app.page.evaluate(
    (trainingVideo) =>
      globalThis.simulator.open('ActivityCountdown', { activityTypeName: 'Yoga', trainingVideo }),
    VIDEO,
  );
  await app.pass(4);
  expect(await isOpen(app.page)).toBe(true);
  return app;
}

const isOpen = (page: Page) =>
  page.evaluate(() => globalThis.simulator.currentRoute() === 'ActivityActionVideo');

/** What the backend keeps, which may take a moment. */
async function progressOf(page: Page) {
  // Asks again until there is a record; only the test's timeout ends a wait in vain. The first
  // record found is returned, so call this once the exercise is over, or it may be an early one.
  for (;;) {
    const { trainingVideos } = (await keptBy(page, 'backend')).accounts[0].records;
    if (trainingVideos?.[VIDEO.id]) return trainingVideos[VIDEO.id];
  }
}

it('plays a video for as long as its exercise runs, and keeps how far it came', async () => {
  const { page, pass, picture } = await startVideo(PLAYER);
  await pass(10);
  expect(await isPlaying(page)).toBe(true);
  await press(page, 'Mostrar controles');
  await page.getByText(/^02:1\d$/).waitFor();
  await picture('video-exercise');

  await page.evaluate(() => globalThis.simulator.watch.pauseExercise());
  await pass(1);
  expect(await isPlaying(page)).toBe(false);
  await page.evaluate(() => globalThis.simulator.watch.resumeExercise());
  // PLAYER pauses at once but takes 1500 ms to play again, so this wait is longer than the one
  // after the pause.
  await pass(3);
  expect(await isPlaying(page)).toBe(true);

  await page.evaluate(() => globalThis.simulator.watch.dropConnection());
  await pass(1);
  expect(await isPlaying(page)).toBe(false);
  await page.evaluate(() => globalThis.simulator.watch.restoreConnection());
  await pass(8);
  expect(await isPlaying(page)).toBe(true);

  // A link may have opened a screen above it.
  await page.evaluate(() => {
    globalThis.simulator.open('Help');
    globalThis.simulator.backend.disturb({ path: '/exercises', delay: 3000 });
    globalThis.simulator.watch.endExercise();
  });
  // The video has to stop with the exercise, without waiting for the backend's delayed answer or
  // for Help to close.
  await pass(1);
  expect(await isPlaying(page)).toBe(false);
  await pass(5);
  await press(page, 'Voltar');
  await pass(1);
  expect(await isOpen(page)).toBe(false);
  // Some twelve seconds of it were seen.
  expect((await progressOf(page))?.seconds_watched).toBeGreaterThan(140);
});

it('begins a video anew that was seen to its end', async () => {
  const { page, pass } = await startVideo(PLAYER);
  await pass(8);
  // The first frame is the page itself, the second the embedded player.
  await page.frames()[1]?.evaluate('YT.end()');
  await pass(2);
  expect(await isOpen(page)).toBe(false);
  // The position goes back to 0, so the next start is from the beginning, while the completion
  // stays on record.
  expect(await progressOf(page)).toEqual({ seconds_watched: 0, training_completed: true });
});

// The second case rests on the text 'enter, 1500' in PLAYER: if that changes, replace does nothing
// and the video begins as usual. The last function of each row runs in the page, so it can use
// only what is global there.
it.each([
  ['whose player never loads', '', () => {}],
  ['whose video never begins', PLAYER.replace('enter, 1500', 'enter, 1e9'), () => {}],
  ['whose watch stays away', '', () => globalThis.simulator.watch.dropConnection()],
])('can stop an exercise %s, and keeps the progress', async (_, script, happen) => {
  const { page, forward, pass } = await startVideo(script);
  await pass(15);
  await page.evaluate(happen);
  await press(page, 'Mostrar controles');
  const pause = page.getByRole('button', { name: 'Pausar' });
  if (await pause.isVisible()) await pause.click();
  await pass(2);
  // A click would let go at once, so the mouse is placed first, then pressed and released apart.
  await page.getByRole('button', { name: 'Mantenha pressionado para finalizar' }).hover();
  await page.mouse.down();
  // The button acts once it was held for two seconds.
  await forward(2500);
  await page.mouse.up();
  await pass(1);
  expect(await isOpen(page)).toBe(false);
  // A player that has not begun tells 0, which must not overwrite the 130 seconds seen earlier.
  expect(await progressOf(page)).toEqual({ seconds_watched: 130, training_completed: false });
});

it('goes on after a restart with a video that was left halfway', async () => {
  const { page, pass, restartAndSync } = await openWithWatch();
  await answerVideos(page);

  async function openLesson() {
    await page.getByRole('tab', { name: 'Exercícios' }).click();
    await press(page, 'Treine com a orvalen');
    await page.getByRole('tab', { name: 'Yoga' }).click();
    await page.getByRole('button', { name: 'Yoga, aula 3' }).first().click();
  }

  await openLesson();
  await press(page, 'Iniciar Prática');
  await pass(14);
  expect(await isPlaying(page)).toBe(true);
  await page.evaluate(() => globalThis.simulator.watch.endExercise());
  await pass(3);
  await shows(page, 'Treine com a orvalen');

  await restartAndSync();
  await openLesson();
  // The button's new words already show that the progress outlived the restart.
  await press(page, 'Continuar Prática');
  await pass(6);
  expect(await isOpen(page)).toBe(true);
  await press(page, 'Mostrar controles');
  expect(await page.getByText(/^00:[01]\d$/).count()).toBeGreaterThan(0);
});
