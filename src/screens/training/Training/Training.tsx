/*
 * Draws a line of chips and, below it, what the chosen chip stands for: the running plan or the
 * videos of one section. The sections come from the training videos context, and the plan's chip
 * is put before them if the `hasRunningPlans` trait holds. A single index counts over both kinds
 * of chip, and the section is worked out from it on each render. WorkoutVideos is keyed by the
 * section's name, so another section mounts it anew and its rows are built again.
 */
import { type RouteProp, useFocusEffect, useRoute } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { quickExercise } from '@/assetsV2/quickExercise';
import {
  ActivityErrorModal,
  MainBackgroundContainer,
  MainHeader,
  SectionSelect,
  type StartError,
} from '@/components';
import { useTrainingVideosContext } from '@/container';
import type { WorkoutSection } from '@/exercise/trainingVideos';
import type { ExerciseStackParams } from '@/navigation/params';
import { useTrait } from '@/watch/useTrait';
import { RunningPlan } from './runningPlan/RunningPlan';
import { WorkoutVideos } from './WorkoutVideos';

/** A selected chip has the colour of the usual picture. */
const runningPlanChip = (isSelected: boolean) => ({
  name: 'Plano de Corrida',
  icon: isSelected ? quickExercise.run : general.running,
});

/**
 * A section without a selected icon keeps its usual one when it is chosen.
 */
const chipOf = ({ name, icon, iconSelected }: WorkoutSection, isSelected: boolean) => ({
  name,
  icon: { uri: (isSelected && iconSelected) || icon },
});

/** The training hub: the running plan, for the model that has one, and the videos of each kind of exercise. */
export function Training() {
  const errorCode = useRoute<RouteProp<ExerciseStackParams, 'Training'>>().params?.errorCode;
  const sections = useTrainingVideosContext(({ data }) => data.sections.current);
  const hasPlans = useTrait('hasRunningPlans');
  // The place among the chips, not among the sections: the two differ by one when the plan has a
  // chip.
  const [selected, setSelected] = useState(0);
  const [error, setError] = useState<StartError>();
  const { typography } = useTheme();
  // The error is copied from the route into state so that the modal can clear it without touching
  // the params. Without useCallback the effect would run after each render and open a closed modal
  // again.
  useFocusEffect(useCallback(() => setError(errorCode), [errorCode]));

  // With plans, index 0 reads `sections[-1]`, which is undefined, and so the plan is drawn; index
  // 2 reads `sections[1]`. Without plans nothing is taken off, and index 0 is the first section.
  const firstSection = hasPlans ? 1 : 0;
  const section = sections[selected - firstSection];
  const chips = [
    ...(hasPlans ? [runningPlanChip(selected === 0)] : []),
    ...sections.map((each) => chipOf(each, each === section)),
  ];

  return (
    <MainBackgroundContainer>
      <MainHeader title="Treine com a orvalen" showBackButton showHelpButton />
      <View style={styles.sections}>
        <Text role="heading" style={typography.h3}>
          Exercícios
        </Text>
        <SectionSelect sections={chips} selectedIndex={selected} onPress={(_, index) => setSelected(index)} />
      </View>
      {section ? <WorkoutVideos key={section.name} videos={section.videos} /> : hasPlans && <RunningPlan />}
      <ActivityErrorModal activityErrorType={error} setActivityErrorType={setError} />
    </MainBackgroundContainer>
  );
}

const styles = StyleSheet.create({
  sections: { gap: pixelToDP(16), marginTop: pixelToDP(8), marginBottom: pixelToDP(24) },
});
