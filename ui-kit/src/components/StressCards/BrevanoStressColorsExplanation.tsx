import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';
import { Ball } from '../../health/Ball';
import { STRESS_COLOR, STRESS_LABEL, STRESS_LEVELS } from '../../health/stress';

/** Which colour stands for which level. */
export function BrevanoStressColorsExplanation() {
  const styles = useStyles(legendStyles);
  return (
    <View style={styles.legend}>
      {STRESS_LEVELS.map((level) => (
        <View key={level} style={styles.level}>
          <Ball backgroundColor={STRESS_COLOR[level]} />
          <Text style={styles.label}>{STRESS_LABEL[level]}</Text>
        </View>
      ))}
    </View>
  );
}

const legendStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    legend: { flexDirection: 'row', justifyContent: 'center', gap: pixelToDP(8) },
    level: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(4) },
    label: { ...typography.label1, color: palette.greyTextLabel },
  });
