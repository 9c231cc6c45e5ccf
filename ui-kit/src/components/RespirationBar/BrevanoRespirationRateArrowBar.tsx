import { StyleSheet, View } from 'react-native';
import { pixelToDP, pixelToDPCeil, type Theme, useStyles } from '../../base';
import { ORVALEN_ONLY, useIsRound } from '../../health/cards/CardFrame';
import { BarMarker } from '../../health/homeCards/BarMarker';
import { shareOf } from '../../health/shareOf';
import { MAX_NORMAL_RESPIRATORY_RATE, MAX_SLOW_RESPIRATORY_RATE } from './respiratoryLimits';

export type BrevanoRespirationRateArrowBarProps = {
  /** In breaths per minute. */
  respiratoryRate?: number;
};

/** Points at a rate on the bands of slow and of normal breathing. */
export function BrevanoRespirationRateArrowBar({ respiratoryRate = 0 }: BrevanoRespirationRateArrowBarProps) {
  const styles = useStyles(barStyles);
  const isRound = useIsRound(ORVALEN_ONLY);
  return (
    <View style={styles.area}>
      <BarMarker start={0} position={100 * shareOf(respiratoryRate, MAX_NORMAL_RESPIRATORY_RATE)} />
      <View style={[styles.bands, isRound && styles.round]}>
        <View style={styles.slow} />
        <View style={styles.normal} />
      </View>
    </View>
  );
}

const barStyles = ({ palette }: Theme) =>
  StyleSheet.create({
    area: { width: '100%', maxWidth: pixelToDP(128), height: pixelToDP(23), justifyContent: 'space-between' },
    bands: { height: pixelToDP(8), flexDirection: 'row', gap: pixelToDPCeil(1) },
    round: { borderRadius: pixelToDP(32), overflow: 'hidden' },
    slow: { flex: MAX_SLOW_RESPIRATORY_RATE, backgroundColor: palette.sleepRespirationRate2 },
    normal: {
      flex: MAX_NORMAL_RESPIRATORY_RATE - MAX_SLOW_RESPIRATORY_RATE,
      backgroundColor: palette.sleepRespirationRate1,
    },
  });
