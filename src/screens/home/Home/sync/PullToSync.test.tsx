/*
 * Follows the sync bar on the whole home screen while a simulated watch and backend work or fail,
 * then the iPhone's way of pulling. The helpers fire the refresh event and record the bar's
 * values, and passUntil brings a test to an exact stage before something is done to it. Stages are
 * told apart by the bar's value, from 0 to 100 in steps of 25.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { controls as backend } from 'simulator/backend/faults';
import { hideToast } from 'ui-kit';
import { system } from 'ui-kit/base';
import { forgetToken } from '@/core/backend/client';
import { DEVICE_MODEL } from '@/core/constants/deviceModels';
import { happens, openHome, shows, stores } from '../../../../../test/openHome';
import { setUpPhone, UPLOADS } from '../../../../../test/syncingApp';
import { pass, passInSteps, passUntil, SECOND } from '../../../../../test/time';
import * as highlights from '../sections/HighlightsSection';

const { KOVA } = DEVICE_MODEL;

beforeEach(() => setUpPhone());
afterEach(() => act(hideToast));

const FAILED = 'Não foi possível sincronizar agora.';

/**
 * Undefined means that there is no bar, whereas 0 is a bar that has just appeared.
 */
const progress = (): number | undefined => screen.queryByLabelText('Sincronização')?.props['aria-valuenow'];

/**
 * Fires the event directly, without any scrolling. The lookup throws unless exactly one refresh
 * control is rendered.
 */
const pull = () => happens(() => fireEvent(screen.UNSAFE_getByType(RefreshControl), 'refresh'));

/** What the bar shows from now until it goes, which must be within a minute. */
async function followBar() {
  // A set keeps each value once, in the order of its first appearance. add returns the set, so its
  // negation is false and serves only to record, and the second half ends the wait. The last entry
  // is the undefined of the vanished bar, which slice removes. Without a bar at the start the
  // result is empty.
  const shown = new Set<number | undefined>();
  await passUntil(() => !shown.add(progress()) || progress() === undefined, 60 * SECOND);
  return [...shown].slice(0, -1);
}

describe('the bar', () => {
  it('fills with each pull, and draws no section again', async () => {
    // Replaced by an empty component to count its renders. One call in total means that neither of
    // the two syncs rendered the section again.
    const drawn = jest.spyOn(highlights, 'HighlightsSection').mockImplementation(() => <></>);
    await openHome(KOVA);
    await pull();
    await passUntil(() => progress() === 100);
    // While the full bar is still there.
    await pull();
    expect(shows('Puxando Dados')).toBe(true);
    // The 0 in front shows that the second pull began a new run and didn't just keep the full bar.
    expect(await followBar()).toEqual([0, 25, 50, 75, 100]);
    expect(drawn).toHaveBeenCalledTimes(1);
  });

  // Each row holds the end of the test's name, the bar's value at which the mishap strikes, the
  // mishap, and whether the user is told. A silent or lost watch and a refusing backend are told,
  // but a forgotten watch or a lost user is not.
  it.each<[string, number, () => unknown, boolean]>([
    ['falls silent at once', 0, () => simulator.watch.staySilent(), true],
    ['falls silent at the upload', 50, () => simulator.watch.staySilent(), true],
    ['is lost while it gathers', 25, () => simulator.watch.dropConnection(), true],
    ['is lost at the settings', 75, () => simulator.watch.dropConnection(), true],
    ['is forgotten', 25, () => stores.pairing.actions.disconnectDevice(), false],
    ['is forgotten at the upload', 50, () => stores.pairing.actions.disconnectDevice(), false],
    ['loses its user', 50, forgetToken, false],
    [
      "has records that the backend won't take",
      0,
      () => backend.disturb({ path: UPLOADS.steps, status: 500 }),
      true,
    ],
  ])('goes without filling when the watch %s', async (_, at, mishap, isTold) => {
    await openHome(KOVA);
    await pull();
    await passUntil(() => progress() === at);
    await happens(mishap);
    // Also holds for an empty list, when the bar has already gone during the mishap.
    expect(await followBar()).not.toContain(100);
    expect(shows(FAILED)).toBe(isTold);
  });

  it.each([
    ['is silent about a sync that nobody has asked for', false, false],
    ['is followed by the failure of one that its user has pulled for while it ran', true, false],
    ['is followed by it on an iPhone too', true, true],
  ])('%s', async (_, isPulled, isIos) => {
    jest.replaceProperty(system, 'isIos', isIos);
    await openHome(KOVA);
    backend.disturb({ path: UPLOADS.steps, status: 500 });
    // Started through the store and not by a pull, so this sync counts as one that the user hasn't
    // asked for.
    await happens(stores.sync.actions.startSync);
    await passUntil(() => progress() === 25);
    // Comes while the sync is at 25. From then on the user waits for its result, so its failure
    // must be told.
    if (isPulled) await pull();
    await followBar();
    expect(shows(FAILED)).toBe(isPulled);
  });

  it("shows another's sync once the watch has begun it, or at a pull that comes too late to start one", async () => {
    await openHome(KOVA);
    await happens(stores.sync.actions.startSync);
    // The sync has been started but the watch hasn't begun it, so there is no bar yet. Without a
    // pull the bar first shows at 25.
    expect(progress()).toBeUndefined();
    await passUntil(() => progress() === 25);
    await followBar();

    await happens(stores.sync.actions.startSync);
    // The sync is already under way, so this pull only brings the bar up early, from 0.
    await pull();
    expect(await followBar()).toEqual([0, 25, 50, 75, 100]);
  });

  it("doesn't come without a connection", async () => {
    await openHome(KOVA);
    await happens(simulator.watch.dropConnection);
    await pull();
    expect(progress()).toBeUndefined();
  });
});

describe('on an iPhone', () => {
  // The platform is replaced before the screen opens, because PullToSync reads it while rendering
  // to choose its list.
  beforeEach(async () => {
    jest.replaceProperty(system, 'isIos', true);
    await openHome(KOVA);
  });

  async function scrollTo(y: number) {
    fireEvent.scroll(screen.getByTestId('home-list'), { nativeEvent: { contentOffset: { y } } });
    await pass(16);
  }

  // The arrow's text, or undefined while no arrow is drawn.
  const arrow = () => screen.queryByText(/^(Puxe|Solte) para/)?.props.children;

  it('a pull starts the sync when the list is back at its top', async () => {
    await scrollTo(-40);
    expect(arrow()).toBe('Puxe para sincronizar');
    await pull();
    // At -10 the list is still pulled down, so the sync waits with the arrow asking for release.
    // Only the next step, to 0, starts it.
    await scrollTo(-10);
    expect([arrow(), progress()]).toEqual(['Solte para iniciar', undefined]);
    await scrollTo(0);
    expect([arrow(), progress()]).toEqual([undefined, 0]);
    await followBar();
    await scrollTo(0);
    expect([arrow(), progress()]).toEqual(['Puxe para sincronizar', undefined]);
  });

  it('a pull that began during a sync starts no other', async () => {
    await pull();
    await scrollTo(0);
    // This pull begins while the first sync runs, but its refresh event below comes after that
    // sync has ended. It must still start nothing, even once the list is back at 0.
    await scrollTo(-120);
    await followBar();
    await pull();
    expect(arrow()).toBeUndefined();
    await scrollTo(0);
    expect([arrow(), progress()]).toEqual(['Puxe para sincronizar', undefined]);
  });

  it('a pull without a connection waits for one', async () => {
    await happens(simulator.watch.dropConnection);
    // The pull is kept while the connection is away: the arrow still asks for release at 0, and no
    // bar appears.
    await pull();
    await scrollTo(0);
    expect([arrow(), progress()]).toEqual(['Solte para iniciar', undefined]);
    await happens(simulator.watch.restoreConnection);
    await passInSteps(2 * SECOND);
    // Offset 5 is no pull, yet it starts the sync: the earlier pull was still waiting, and a
    // scroll event with the connection back is enough.
    await scrollTo(5);
    expect(progress()).toBe(0);
  });
});
