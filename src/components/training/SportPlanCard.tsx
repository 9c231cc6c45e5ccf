import { useState } from 'react';
import { BrevanoButtonCard } from 'ui-kit';
import { general } from '@/assetsV2/general';
import { PlanType } from '@/bridge/codes';
import type { ExerciseSportPlan } from '@/exercise/AppActivity';
import { formatEstimatedDistance } from '@/exercise/runningPlanTexts';
import { SportPlanActivityModal } from './SportPlanActivityModal';

const TITLES: { [type: number]: string } = {
  [PlanType.Run3Km]: 'Corrida de 3km',
  [PlanType.Run5Km]: 'Corrida de 5km',
  [PlanType.Run10Km]: 'Corrida de 10km',
};

/** Leads to what the runner did of his plan's training. */
export function SportPlanCard({ sportPlanData }: { sportPlanData: ExerciseSportPlan }) {
  const { activityTitle, planType, distanceInMeters, sportPlanActionsResume } = sportPlanData;
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <BrevanoButtonCard
        label="Relatório do treino"
        iconSource={general.run}
        imageSize="normal"
        onPress={() => setIsOpen(true)}
      />
      <SportPlanActivityModal
        isVisible={isOpen}
        closeCallback={() => setIsOpen(false)}
        title={activityTitle || (TITLES[planType] ?? '')}
        summary={formatEstimatedDistance(distanceInMeters)}
        heartLabel="Controle de bpm:"
        actions={sportPlanActionsResume.map(({ type, time, actionBpmControl }) => ({
          type,
          seconds: time,
          heart: `${actionBpmControl}%`,
        }))}
      />
    </>
  );
}
