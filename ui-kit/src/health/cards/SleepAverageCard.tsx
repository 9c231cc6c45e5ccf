/*
 * Shows a described mean with its icon and unit, or the same card under a veil that tells why the
 * mean is missing. The reason depends on whether monitoring is on, and `measure` is worked into
 * both the veil's text and the info button's label.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, useTheme } from '../../base';
import { BrevanoSimpleSkeleton } from '../../components/Placeholders/BrevanoSimpleSkeleton';
import { CardFrame } from './CardFrame';
import { FigureText } from './FigureText';
import { InfoButton } from './InfoButton';

export type SleepAverageCardProps = {
  /** What was measured, as the veil and the info button name it. */
  measure: string;
  icon: ImageSourcePropType;
  /**
   * Undefined and 0 both count as no mean.
   */
  value?: number;
  unit: string;
  descriptionLabel?: string;
  /**
   * Matters just when the mean is missing; left out, it counts as off.
   */
  monitoringEnabled?: boolean;
  loading?: boolean;
  /**
   * Without it no info button is drawn.
   */
  onPressInfoButton?: () => void;
  testID?: string;
};

/**
 * With `isMonitored` true the text is one sentence; with false or undefined a second line says
 * that automatic monitoring is off.
 */
const whyMissing = (measure: string, isMonitored?: boolean) =>
  isMonitored
    ? `Não há dados suficientes para apresentar a média de ${measure} durante o sono.`
    : `Não há dados suficientes de ${measure}.\nSeu monitoramento automático de ${measure} está desligado.`;

/** The mean of something that was measured during sleep, or why there is none. */
export function SleepAverageCard({
  measure,
  icon,
  value,
  unit,
  descriptionLabel,
  monitoringEnabled,
  loading,
  onPressInfoButton,
  testID,
}: SleepAverageCardProps) {
  const { typography } = useTheme();
  if (loading)
    return (
      <CardFrame testID={testID}>
        <BrevanoSimpleSkeleton width={300} height={20} />
        <BrevanoSimpleSkeleton width={150} height={20} />
        <View style={styles.row}>
          <BrevanoSimpleSkeleton width={90} height={40} />
        </View>
      </CardFrame>
    );
  // With a mean of 62 `veil` is `false`; with none it is the reason, and the figure under it is
  // drawn as 0.
  return (
    <CardFrame testID={testID} veil={!value && whyMissing(measure, monitoringEnabled)}>
      <Text style={typography.text2}>
        {descriptionLabel}
        {onPressInfoButton && <InfoButton about={measure} onPress={onPressInfoButton} />}
      </Text>
      <View style={styles.row}>
        <Image source={icon} resizeMode="contain" style={styles.icon} />
        <FigureText figure={{ value: value || 0, unit }} />
      </View>
    </CardFrame>
  );
}

/**
 * Placeholder and figure use the same `row`, whose fixed height keeps that part from jumping when
 * loading ends.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixelToDP(8),
    height: pixelToDP(40),
    marginTop: pixelToDP(8),
  },
  icon: { width: pixelToDP(32), height: pixelToDP(32) },
});
