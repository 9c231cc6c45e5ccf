/*
 * Shows the exercise result cards, their scale and two of their dialogs with fixed sample data.
 * Cards stand next to their loading state where they have one to show, and OpenableExample
 * supplies the visible flag and the close callback for the dialogs. The values are picked to reach
 * the edge cases of the display.
 */
import { useTheme } from '../../base';
import { Example, OpenableExample } from '../../gallery/Example';
import { BrevanoAerobicTrainingEffectCard } from './BrevanoAerobicTrainingEffectCard';
import { BrevanoColorBar } from './BrevanoColorBar';
import { BrevanoHeartRateZonesCard } from './BrevanoHeartRateZonesCard';
import { BrevanoMaxVo2Card } from './BrevanoMaxVo2Card';
import { BrevanoPaceByKm } from './BrevanoPaceByKm';
import { BrevanoRecoveryTimeCard } from './BrevanoRecoveryTimeCard';
import { TrainingInfoModal } from './TrainingInfoModal';
import { Vo2InfoModal } from './Vo2InfoModal';
import { VO2_RANGES } from './vo2Ranges';

/**
 * The fractions show how minutes are cut: 12.7 appears as 12, and 0.4 as '< 1'.
 */
const ZONE_TIMES = {
  userMaxBpm: 190,
  warmUpTimeInMinutes: 12.7,
  fatBurningTimeInMinutes: 8,
  aerobicExerciseTimeInMinutes: 21,
  anaerobicExerciseTimeInMinutes: 9,
  extremeExerciseTimeInMinutes: 0.4,
};

/**
 * Six whole kilometres and a last one of 0.2 km. The numbers are paces in seconds per kilometre,
 * so 330 becomes 5'30"; the last, 355, lasts only a fifth of that, 71 seconds. The total is
 * therefore 6.2 km in 2163 seconds, or 00:36:03.
 */
const KILOMETERS = [330, 342, 351, 338, 360, 371, 355].map((seconds, index) => ({
  distanceInKm: index === 6 ? 0.2 : 1,
  minutesPace: Math.floor(seconds / 60),
  secondsPace: seconds % 60,
  secondsDuration: index === 6 ? seconds / 5 : seconds,
  averageBpm: 138 + 3 * index,
}));

export default function ExerciseResultsGallery() {
  const { palette } = useTheme();
  // The second scale drops these labels, which gives the lower segments without text.
  const segments = [
    { color: palette.primaryColor, label: 'A' },
    { color: palette.tertiaryColor, label: 'B' },
    { color: palette.heartRate, label: 'C' },
  ];
  // The dialog gets an element of VO2_RANGES itself, not a copy, because its place on the scale is
  // found by identity.
  return (
    <>
      <Example name="Scale, with and without labels">
        <BrevanoColorBar segments={segments} selectedIndex={1} changeOpacity />
        <BrevanoColorBar segments={segments.map(({ color }) => ({ color }))} selectedIndex={2} />
      </Example>
      <Example name="Training effect">
        <BrevanoAerobicTrainingEffectCard trainingEffectValue={3.4} />
        <BrevanoAerobicTrainingEffectCard isLoading />
      </Example>
      <Example name="VO2 max">
        <BrevanoMaxVo2Card vo2Value={36} />
        <BrevanoMaxVo2Card vo2Value={54.5} />
      </Example>
      <OpenableExample name="What the training effect means">
        {(isVisible, close) => <TrainingInfoModal isVisible={isVisible} onClose={close} />}
      </OpenableExample>
      <OpenableExample name="What VO2 max means">
        {(isVisible, close) => (
          <Vo2InfoModal
            isVisible={isVisible}
            onClose={close}
            availableRanges={VO2_RANGES}
            currentRange={VO2_RANGES[2]}
          />
        )}
      </OpenableExample>
      <Example name="Recovery time">
        <BrevanoRecoveryTimeCard recoveryTimeInHour={36} />
        <BrevanoRecoveryTimeCard recoveryTimeInHour={36} isLoading />
      </Example>
      <Example name="Heart rate zones">
        <BrevanoHeartRateZonesCard {...ZONE_TIMES} />
        <BrevanoHeartRateZonesCard {...ZONE_TIMES} isLoading />
      </Example>
      <Example name="Pace: press the header">
        <BrevanoPaceByKm paceList={KILOMETERS} />
        <BrevanoPaceByKm paceList={[]} isLoading />
      </Example>
    </>
  );
}
