import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { CardDivider, CardFrame } from '../../health/cards/CardFrame';
import { BrevanoSimpleSkeleton } from '../Placeholders/BrevanoSimpleSkeleton';
import { BrevanoRespirationRateArrowBar } from './BrevanoRespirationRateArrowBar';
import { MAX_SLOW_RESPIRATORY_RATE } from './respiratoryLimits';

export type BrevanoRespiratoryRateSleepRangeDataCardProps = {
  /** In breaths per minute; 0 where there is none. */
  respiratoryRate?: number;
  loading?: boolean;
  slowRespiratoryRateLabel?: string;
  normalRespiratoryRateLabel?: string;
};

const TEST_ID = 'brevano-respiratory-rate-sleep-range-data-card';

/** Says whether the breathing during sleep was slow or normal, and shows where it lies. */
export function BrevanoRespiratoryRateSleepRangeDataCard({
  respiratoryRate = 0,
  loading,
  slowRespiratoryRateLabel,
  normalRespiratoryRateLabel,
}: BrevanoRespiratoryRateSleepRangeDataCardProps) {
  const styles = useStyles(cardStyles);

  if (loading)
    return (
      <CardFrame testID={TEST_ID}>
        <BrevanoSimpleSkeleton width={300} height={20} />
        <BrevanoSimpleSkeleton width={300} height={20} />
        <BrevanoSimpleSkeleton width={180} height={20} />
        <View style={styles.row}>
          <BrevanoSimpleSkeleton width={90} height={60} />
          <BrevanoSimpleSkeleton width={120} height={20} />
        </View>
      </CardFrame>
    );

  return (
    <CardFrame
      testID={TEST_ID}
      veil={respiratoryRate === 0 && 'Não há dados suficientes para exibir a pontuação do sono'}
    >
      <Text style={styles.sentence}>
        {respiratoryRate < MAX_SLOW_RESPIRATORY_RATE ? slowRespiratoryRateLabel : normalRespiratoryRateLabel}
      </Text>
      <CardDivider />
      <View style={styles.row}>
        <View style={styles.figure}>
          <Text style={styles.rate}>{respiratoryRate}</Text>
          <Text style={styles.unit}>Respirações/min</Text>
        </View>
        <View style={styles.bar}>
          <BrevanoRespirationRateArrowBar respiratoryRate={respiratoryRate} />
        </View>
      </View>
    </CardFrame>
  );
}

const cardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    sentence: typography.text2,
    row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: pixelToDP(8) },
    figure: { flexDirection: 'row', alignItems: 'baseline', gap: pixelToDP(4) },
    rate: { ...typography.h1, lineHeight: pixelToDP(36) },
    unit: { ...typography.h5, color: palette.greyTextLabel },
    bar: { flex: 1, alignItems: 'flex-end', marginBottom: pixelToDP(6) },
  });
