import type { DayPlan } from '@/bridge/records';
import { formatEstimatedDistance } from '@/exercise/runningPlanTexts';
import { SportPlanActivityModal } from './SportPlanActivityModal';

type ModalDetailProps = { day?: DayPlan; closeCallback: () => void };

/** What a day of a running plan will be like, for as long as there is one to show. */
export const ModalDetail = ({ day, closeCallback }: ModalDetailProps) => (
  <SportPlanActivityModal
    isVisible={day !== undefined}
    closeCallback={closeCallback}
    title={day?.title ?? ''}
    summary={`Estimado: ${formatEstimatedDistance(day?.distanceInMeters)}`}
    heartLabel="Objetivo de bpm:"
    actions={(day?.actionContent ?? []).map(({ actionType, timeInSeconds, lowHeart, highHeart }) => ({
      type: actionType,
      seconds: timeInSeconds,
      heart: `${lowHeart} - ${highHeart}`,
    }))}
  />
);
