// Opening the summary of a four-hour ride against that of a ten-minute one: what is drawn from the ride's long lists
// must stay cheap. Both bring their route, so that no backend takes part.
const { serve } = require('../scripts/browser');
const { BUILD, goHome, openPage, signIn, threadMeter } = require('./app');
const { median } = require('./median');

const MOST = 2;
const ROUNDS = 7;

const whole = (length, make) => Array.from({ length }, (_, index) => make(index));

/** A ride at 24 km/h, with a place for each second. */
const rideOf = (minutes) => ({
  name: 'Bike',
  provider: 'Orvalen Kova GPS',
  startDate: '2026-12-17T09:40:00-03:00',
  secondsDuration: 60 * minutes,
  distanceMeters: 400 * minutes,
  calories: 9 * minutes,
  averageBpm: 130,
  minutesAveragePace: 2,
  secondsAveragePace: 30,
  speedKmH: 24,
  aerobicTrainingEffect: 3,
  vo2Max: 44,
  bpmList: whole(minutes + 1, (minute) => Math.round(130 + 20 * Math.sin(minute / 5))),
  paceByKm: whole(0.4 * minutes, () => ({
    distanceInKm: 1,
    minutesPace: 2,
    secondsPace: 30,
    secondsDuration: 150,
    averageBpm: 130,
  })),
  locations: whole(60 * minutes, (second) => ({
    latitude: -23.58 + 0.02 * Math.sin(second / 300),
    longitude: -46.65 + 0.03 * Math.cos(second / 170),
    accuracy: 5,
    speed: 6.7,
    altitude: 740,
  })),
});

/** Prints what both take of the processor, and answers whether the long one keeps to its limit. */
async function compareSummaries(browser) {
  const server = await serve(BUILD);
  const page = await openPage(browser);
  await page.goto(server.address);
  await signIn(page);
  await goHome(page);
  const timeBusy = await threadMeter(page, 'TaskDuration');

  const rides = { short: rideOf(10), long: rideOf(240) };
  await page.evaluate((all) => Object.assign(globalThis, { rides: all }), rides);
  const times = { short: [], long: [] };
  for (let round = 0; round <= ROUNDS; round += 1)
    for (const ride of Object.keys(rides)) {
      const before = await timeBusy();
      await page.evaluate((name) => simulator.open('ActivitySummary', { activity: rides[name] }), ride);
      await page.getByRole('img', { name: 'Mapa' }).waitFor();
      await page.waitForTimeout(700);
      if (round > 0) times[ride].push((await timeBusy()) - before);
      await page.getByRole('button', { name: 'Voltar' }).click();
      await page.waitForTimeout(700);
    }
  await page.context().close();
  server.close();

  const [short, long] = [median(times.short), median(times.long)];
  const ratio = long / short;
  const verdict = ratio <= MOST ? '' : ` (MORE THAN ${MOST})`;
  console.log(`Opening the summary of a ride, median of ${ROUNDS}:`);
  console.log(
    `  ten minutes: ${short.toFixed()} ms; four hours: ${long.toFixed()} ms, ${ratio.toFixed(2)} times as long${verdict}`,
  );
  return ratio <= MOST;
}

module.exports = { compareSummaries };
