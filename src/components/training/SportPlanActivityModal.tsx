import { BrevanoTimeline } from 'ui-kit';
import type { ActionType } from '@/bridge/codes';
import { getActionType, getFormattedTime, getTextWalkingOrRunning } from '@/exercise/runningPlanTexts';
import { TextWithDot } from '../controls/TextWithDot';
import { BaseModal } from '../dialogs/BaseModal';

interface SportPlanActivityModalProps {
  isVisible: boolean;
  title: string;
  closeCallback: () => void;
  /** What is said of the whole, before the number of its actions. */
  summary: string;
  actions: { type: ActionType; seconds: number; heart: string }[];
  /** What each action's `heart` is about. */
  heartLabel: string;
}

/** The actions of one training of a running plan, one after the other. */
export const SportPlanActivityModal = ({
  summary,
  actions,
  heartLabel,
  ...frame
}: SportPlanActivityModalProps) => (
  <BaseModal {...frame} hasOwnScrolling>
    <TextWithDot textBefore={summary} textAfter={`Ações: ${actions.length}`} typography="text1" />
    <BrevanoTimeline
      titleType="line"
      withIcon
      isColorModal
      data={actions.map(({ type, seconds, heart }) => ({
        icon: getActionType(type),
        content: {
          title: getTextWalkingOrRunning(type),
          subtitle: getFormattedTime(seconds),
          heart,
          descriptionText: heartLabel,
        },
      }))}
    />
  </BaseModal>
);
