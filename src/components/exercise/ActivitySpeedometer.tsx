import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { BrevanoGoalLargeCard, BrevanoSpeedometer } from 'ui-kit';
import { pixelToDP } from 'ui-kit/base';

/** In km/h. */
const HIGHEST_SPEED = 50;

type ActivitySpeedometerProps = ComponentProps<typeof BrevanoGoalLargeCard> & {
  /** Of the gauge, in km/h. */
  speed?: number;
  /** Of the gauge alone. */
  opacity?: number;
};

/** How fast a ride is, over the values that the user has chosen to see with it. */
export const ActivitySpeedometer = ({ speed, opacity = 1, ...card }: ActivitySpeedometerProps) => (
  <View>
    <View style={[styles.gauge, { opacity }]}>
      <BrevanoSpeedometer speed={speed} min={0} max={HIGHEST_SPEED} />
    </View>
    <View style={styles.card}>
      <BrevanoGoalLargeCard {...card} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  gauge: { marginTop: pixelToDP(12) },
  card: { marginVertical: pixelToDP(40), marginHorizontal: pixelToDP(16) },
});
