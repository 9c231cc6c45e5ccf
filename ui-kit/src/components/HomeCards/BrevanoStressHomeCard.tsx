import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, pixelToDPCeil, useTheme } from '../../base';
import { BarMarker } from '../../health/homeCards/BarMarker';
import { BaseHomeCard, type HomeCardProps, TitleIcon } from '../../health/homeCards/BaseHomeCard';
import { HomeCardBar, HomeCardMean } from '../../health/homeCards/homeCardParts';
import { getStressLevel, STRESS_COLOR, STRESS_LABEL, STRESS_LEVELS } from '../../health/stress';

export type BrevanoStressHomeCardProps = HomeCardProps & { averageStress: number };

/** The day's mean stress, and which of the four levels it is at. */
export function BrevanoStressHomeCard({ averageStress, ...frame }: BrevanoStressHomeCardProps) {
  const { palette } = useTheme();
  const level = getStressLevel(averageStress);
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
        <View style={styles.levels}>
          {STRESS_LEVELS.map((each) => (
            <View
              key={each}
              style={{
                flex: 1,
                backgroundColor: palette[STRESS_COLOR[each]],
                opacity: each === level ? 1 : 0.3,
              }}
            />
          ))}
        </View>
      </HomeCardBar>
    </BaseHomeCard>
  );
}

const styles = StyleSheet.create({
  levels: {
    height: pixelToDP(8),
    flexDirection: 'row',
    gap: pixelToDPCeil(1),
    borderRadius: pixelToDP(32),
    overflow: 'hidden',
  },
});
