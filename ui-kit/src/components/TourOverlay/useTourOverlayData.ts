/*
 * Runs a tour step by step, asking each step for its place and text when its turn comes.
 * `startTour` puts a record into `ongoing` and calls `moveNext`, which shows the step's number at
 * once and its data when they arrive, and stops the tour past the last step. The refs can be read
 * between renders; the state is what the view draws.
 */
import { useRef, useState } from 'react';
import type { TourStepInfo } from './placement';

/** Prepares the screen for its step, and answers where the step's control is and what to say of it. */
export type TourStep = (index: number) => Promise<TourStepInfo>;

export type TourStateCallbacks = { onStart?: () => void; onStop?: () => void };

/** The state of a tour: what its host needs of it, and what its view does. */
export function useTourOverlayData() {
  const steps = useRef<TourStep[]>(undefined);
  const callbacks = useRef<TourStateCallbacks>({});
  const ongoing = useRef<{ stepsCounter: number }>(undefined);

  const [totalSteps, setTotalSteps] = useState(0);
  const [shown, setShown] = useState<{ stepsCounter: number; currentStep?: TourStepInfo }>();

  function stopTour() {
    if (!ongoing.current) return;
    // Cleared before `onStop`, so that a `stopTour` called from there does nothing.
    ongoing.current = undefined;
    setShown(undefined);
    callbacks.current.onStop?.();
  }

  function moveNext() {
    const tour = ongoing.current;
    if (!tour) return;
    const stepsCounter = ++tour.stepsCounter;
    const step = steps.current?.[stepsCounter];
    if (!step) return stopTour();
    setShown({ stepsCounter });
    Promise.resolve(stepsCounter)
      .then(step)
      .then((currentStep) => {
        // Compares the record itself: an answer that comes after a stop, even if a new tour has
        // begun since, belongs to an old record and is dropped.
        if (tour === ongoing.current) setShown({ stepsCounter, currentStep });
      })
      .catch((error) => {
        console.error('Erro em useTourOverlayData.moveNext', error);
        if (tour === ongoing.current) stopTour();
      });
  }

  function startTour() {
    if (!steps.current) throw new Error('Callbacks não foram registrados.');
    if (ongoing.current) return;
    // `moveNext` counts up before it reads, so -1 leads to step 0. An empty list starts and stops
    // at once.
    ongoing.current = { stepsCounter: -1 };
    callbacks.current.onStart?.();
    moveNext();
  }

  function registerSteps(list: TourStep[]) {
    steps.current = list;
    setTotalSteps(list.length);
  }

  function registerStateCallbacks(newCallbacks: TourStateCallbacks) {
    callbacks.current = newCallbacks;
  }

  return {
    external: {
      startTour,
      stopTour,
      registerSteps,
      registerStateCallbacks,
      isTourOngoing: shown !== undefined,
    },
    internal: { ...shown, totalSteps, moveNext },
  };
}
