import { createContext, type ReactNode, useContext } from 'react';
import { TourInfo } from './TourInfo';
import { TourVeil } from './TourVeil';
import { useTourOverlayData } from './useTourOverlayData';

type Tour = ReturnType<typeof useTourOverlayData>['external'];

const TourOverlayContext = createContext<Tour | null>(null);

/** Starts, stops and sets up the tour that is shown over the screen. */
export function useBrevanoTourOverlay(): Tour {
  const tour = useContext(TourOverlayContext);
  if (!tour) throw new Error('Trying to access context outside provider.');
  return tour;
}

/** Leads over controls of the screen inside it, one after another. It must cover the whole screen. */
export function BrevanoTourOverlay({ children }: { children: ReactNode }) {
  const { external, internal } = useTourOverlayData();
  const { currentStep, stepsCounter = 0, totalSteps, moveNext } = internal;
  return (
    <TourOverlayContext value={external}>
      {children}
      {external.isTourOngoing && <TourVeil currentStep={currentStep} />}
      {currentStep && (
        <TourInfo
          currentStep={currentStep}
          stepsCounter={stepsCounter}
          totalSteps={totalSteps}
          moveNext={moveNext}
          stopTour={external.stopTour}
        />
      )}
    </TourOverlayContext>
  );
}
