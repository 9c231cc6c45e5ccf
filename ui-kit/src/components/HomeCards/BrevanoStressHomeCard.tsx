/*
 * Turns the mean into a level, and the level decides the label, the marker's place and which band
 * stays bright. The exact mean shows only in the figure and the summary, so two means of the same
 * level point at the same spot.
 */
import { kitAssets } from '../../assets';
import { Bands } from '../../health/homeCards/Bands';
import { BarMarker } from '../../health/homeCards/BarMarker';
import { BaseHomeCard, type HomeCardProps, TitleIcon } from '../../health/homeCards/BaseHomeCard';
import { HomeCardBar, HomeCardMean } from '../../health/homeCards/homeCardParts';
import { getStressLevel, STRESS_COLOR, STRESS_LABEL, STRESS_LEVELS } from '../../health/stress';

type BrevanoStressHomeCardProps = HomeCardProps & { averageStress: number };

/** The day's mean stress, and which of the four levels it is at. */
export function BrevanoStressHomeCard({ averageStress, ...frame }: BrevanoStressHomeCardProps) {
  const level = getStressLevel(averageStress);
  // The middle of the level's band in per cent: with four levels, level 1 gives 100 * 1.5 / 4,
  // which is 37.5. This relies on levels numbered from 0 in the order of `STRESS_LEVELS`, and on
  // bands of equal width.
  const middleOfLevel = (100 * (level + 0.5)) / STRESS_LEVELS.length;
  return (
    <BaseHomeCard
      {...frame}
      title="Estresse"
      titleIcon={<TitleIcon source={kitAssets.general.stressYellow} />}
      titleColor="tertiaryColor"
      showFullDate
      summary={`média de ${averageStress}, ${STRESS_LABEL[level]}`}
    >
      <HomeCardMean value={averageStress} unit={STRESS_LABEL[level]} gap={8} />
      <HomeCardBar>
        <BarMarker start={averageStress} position={middleOfLevel} />
        <Bands
          isRound
          of={STRESS_LEVELS.map((each) => ({ color: STRESS_COLOR[each], isDimmed: each !== level }))}
        />
      </HomeCardBar>
    </BaseHomeCard>
  );
}
