/*
 * Draws each entry of `data` as a tile, with its icon beside a value, an optional unit and a name.
 * The texts arrive ready to show, so nothing is rounded or converted here, and the tiles keep the
 * order of the array.
 */
import { Image, StyleSheet, View } from 'react-native';
import { kitGeneralAssets } from '../../assets/general';
import { pixelToDP, Text, useTheme } from '../../base';
import { CardFrame } from '../../health/cards/CardFrame';

type BrevanoGoalRunningCardProps = {
  data: readonly {
    /**
     * The template type admits six asset names, which index `kitGeneralAssets` directly.
     */
    icon: `iconGoal${'Marker' | 'Running' | 'Calories' | 'Steps' | 'RecoveryTime' | 'Heart'}`;
    goal: string;
    /** The unit. */
    goalText?: string;
    /**
     * Also the React key of its tile, so it must be unique within `data`.
     */
    nameGoal: string;
  }[];
};

/** The values of an exercise, in two columns. */
export function BrevanoGoalRunningCard({ data }: BrevanoGoalRunningCardProps) {
  const { typography } = useTheme();
  return (
    <CardFrame contentStyle={styles.grid}>
      {data.map(({ icon, goal, goalText, nameGoal }) => (
        <View key={nameGoal} style={styles.tile}>
          <Image source={kitGeneralAssets[icon]} resizeMode="contain" style={styles.icon} />
          <View style={styles.texts}>
            <View style={styles.value}>
              <Text style={typography.h2}>{goal}</Text>
              {!!goalText && <Text style={typography.label1}>{goalText}</Text>}
            </View>
            <Text style={typography.label1}>{nameGoal}</Text>
          </View>
        </View>
      ))}
    </CardFrame>
  );
}

/**
 * Two tiles of 50% fill a row exactly, which is why there is a `rowGap` but no `columnGap`: one
 * would push the second tile onto the next row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', padding: pixelToDP(16), rowGap: pixelToDP(16) },
  tile: { width: '50%', flexDirection: 'row', alignItems: 'center', gap: pixelToDP(8) },
  texts: { flex: 1 },
  icon: { width: pixelToDP(32), height: pixelToDP(32) },
  value: { flexDirection: 'row', alignItems: 'flex-end', gap: pixelToDP(4) },
});
