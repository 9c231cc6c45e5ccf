/** Milliseconds. Browsers report no shorter task. */
const LONG_TASK = 50;

const watchLongTasks = (page) =>
  page.evaluate(() => {
    globalThis.tasks = [];
    new PerformanceObserver((list) => globalThis.tasks.push(...list.getEntries())).observe({
      entryTypes: ['longtask'],
    });
  });

/** Milliseconds, since the watching began; 0 when none was long. */
const longestTask = (page) =>
  page.evaluate(() => Math.max(0, ...globalThis.tasks.map(({ duration }) => duration)));

module.exports = { LONG_TASK, longestTask, watchLongTasks };
