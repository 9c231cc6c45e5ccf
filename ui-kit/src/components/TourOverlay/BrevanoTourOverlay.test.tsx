/*
 * Tests the guided tour from outside, through the hook that a screen would use and the button that
 * its user presses. `show` mounts the provider, registers callbacks and steps, and starts the
 * tour, in that order. Steps are asynchronous, so what moves the tour on is awaited inside `act`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoTourOverlay, useBrevanoTourOverlay } from './BrevanoTourOverlay';
import type { TourStep } from './useTourOverlayData';

const [onStart, onStop] = [jest.fn(), jest.fn()];
let tour: ReturnType<typeof useBrevanoTourOverlay>;

/**
 * Hands the hook's value out to the tests. It is assigned anew at every render, so
 * `tour.isTourOngoing` is read as of the latest one.
 */
function Host() {
  tour = useBrevanoTourOverlay();
  return null;
}

const step: TourStep = async (index) => ({ title: `Passo ${index}`, content: '' });

const show = async (steps: TourStep[]) => {
  render(
    <BrevanoTourOverlay>
      <Host />
    </BrevanoTourOverlay>,
    { wrapper: KitProviders },
  );
  act(() => {
    tour.registerStateCallbacks({ onStart, onStop });
    tour.registerSteps(steps);
  });
  await act(async () => tour.startTour());
};

const goOn = () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Avançar' })));

describe('guided tour', () => {
  it('leads through its steps, and may be started again', async () => {
    await show([step, step]);
    // A second start while the tour runs must change nothing: `onStart` is expected once below.
    act(() => tour.startTour());
    await goOn();
    expect(screen.getByText('Passo 1')).toBeOnTheScreen();
    // The index counts from 0 and the progress from 1, so "Passo 1" is 2 of 2.
    expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: 2, max: 2 });
    await goOn();
    expect(tour.isTourOngoing).toBe(false);
    expect([onStart.mock.calls.length, onStop.mock.calls.length]).toEqual([1, 1]);
    await act(async () => tour.startTour());
    expect(screen.getByText('Passo 0')).toBeOnTheScreen();
  });

  it('ends with a step that fails, and at once without any', async () => {
    const logError = jest.spyOn(console, 'error').mockImplementation();
    const failure = new Error('not on screen');
    await show([() => Promise.reject(failure)]);
    expect(logError).toHaveBeenCalledWith('Erro em useTourOverlayData.moveNext', failure);
    expect(onStop).toHaveBeenCalledTimes(1);
    act(() => tour.registerSteps([]));
    await act(async () => tour.startTour());
    expect(onStop).toHaveBeenCalledTimes(2);
  });

  it('shows nothing of a step that answers after the end', async () => {
    // Filled in when the tour asks for the step, whose promise then stays open until the test
    // calls this.
    let answer = () => {};
    await show([
      () =>
        new Promise((resolve) => {
          answer = () => resolve({ title: 'Tarde', content: '' });
        }),
    ]);
    // The tour stops while the step is still pending, so its answer comes too late to be shown.
    act(() => tour.stopTour());
    await act(async () => answer());
    expect(screen.queryByText('Tarde')).toBeNull();
  });

  it('cannot start before its steps are known', () => {
    render(
      <BrevanoTourOverlay>
        <Host />
      </BrevanoTourOverlay>,
      { wrapper: KitProviders },
    );
    expect(() => tour.startTour()).toThrow('Callbacks não foram registrados.');
  });
});
