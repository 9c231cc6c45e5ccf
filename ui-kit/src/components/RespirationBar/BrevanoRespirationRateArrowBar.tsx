import { StyleSheet, View } from 'react-native';
import { pixelToDP } from '../../base';
import { ORVALEN_ONLY, useIsRound } from '../../health/cards/CardFrame';
import { Bands } from '../../health/homeCards/Bands';
import { BarMarker } from '../../health/homeCards/BarMarker';
import { shareOf } from '../../health/shareOf';
import { MAX_NORMAL_RESPIRATORY_RATE, MAX_SLOW_RESPIRATORY_RATE } from './respiratoryLimits';

export type BrevanoRespirationRateArrowBarProps = {
  /** In breaths per minute. */
  respiratoryRate?: number;
};

const BANDS = [
  { color: 'sleepRespirationRate2', span: MAX_SLOW_RESPIRATORY_RATE },
  { color: 'sleepRespirationRate1', span: MAX_NORMAL_RESPIRATORY_RATE - MAX_SLOW_RESPIRATORY_RATE },
] as const;

/** Points at a rate on the bands of slow and of normal breathing. */
export function BrevanoRespirationRateArrowBar({ respiratoryRate = 0 }: BrevanoRespirationRateArrowBarProps) {
  const isRound = useIsRound(ORVALEN_ONLY);
  return (
    <View style={styles.area}>
      <BarMarker start={0} position={100 * shareOf(respiratoryRate, MAX_NORMAL_RESPIRATORY_RATE)} />
      <Bands of={BANDS} isRound={isRound} />
    </View>
  );
}

const styles = StyleSheet.create({
  area: { width: '100%', maxWidth: pixelToDP(128), height: pixelToDP(23), justifyContent: 'space-between' },
});
