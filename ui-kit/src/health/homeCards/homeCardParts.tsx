import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from '../../base';

/** The row of a card whose figures have no line under them. */
export function HomeCardContent({ children }: { children: ReactNode }) {
  return <View style={useStyles(partStyles).content}>{children}</View>;
}

type FigureProps = {
  value: number | string;
  unit: string;
  /** Between the two; a design length. */
  gap?: number;
  /** For cards that show several figures. */
  isSmall?: boolean;
};

/** A value, and its unit on the same line. */
export function HomeCardFigure({ value, unit, gap = 2, isSmall }: FigureProps) {
  const styles = useStyles(partStyles);
  return (
    <View style={[styles.figure, { gap: pixelToDP(gap) }]}>
      <Text style={isSmall ? styles.smallValue : styles.value}>{value}</Text>
      <Text style={isSmall ? styles.label : styles.unit}>{unit}</Text>
    </View>
  );
}

/** Hours and minutes, as in "7 h 05 min". */
export function HomeCardDuration(props: { hours: number; minutes: number | string; isSmall?: boolean }) {
  const { hours, minutes, isSmall } = props;
  return (
    <View style={useStyles(partStyles).duration}>
      <HomeCardFigure value={hours} unit="h" isSmall={isSmall} />
      <HomeCardFigure value={minutes} unit="min" isSmall={isSmall} />
    </View>
  );
}

/** A small line under a figure or a bar. */
export function HomeCardLabel({ children }: { children: string }) {
  return <Text style={useStyles(partStyles).label}>{children}</Text>;
}

/** A figure that is the day's mean, and says so. */
export const HomeCardMean = (figure: FigureProps) => (
  <View>
    <HomeCardFigure {...figure} />
    <HomeCardLabel>Média</HomeCardLabel>
  </View>
);

/** The place of a card's bar: the same in every card, so that the bars stand in a column. A long figure narrows it. */
export function HomeCardBar({ children }: { children: ReactNode }) {
  return <View style={useStyles(partStyles).bar}>{children}</View>;
}

const partStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    content: {
      flex: 1,
      alignSelf: 'stretch',
      flexDirection: 'row',
      alignItems: 'center',
      marginBottom: pixelToDP(8),
    },
    figure: { flexDirection: 'row', alignItems: 'baseline' },
    duration: { flexDirection: 'row', gap: pixelToDP(3) },
    // With its usual line there would be no room for a label under it.
    value: { ...typography.h1, lineHeight: pixelToDP(33) },
    smallValue: typography.h3,
    unit: { ...typography.h5, color: palette.greyTextLabel },
    label: { ...typography.label1, color: palette.greyTextLabel },
    bar: {
      width: pixelToDP(8 + 128),
      flexShrink: 1,
      alignSelf: 'center',
      marginLeft: 'auto',
      marginRight: pixelToDP(19),
      paddingLeft: pixelToDP(8),
    },
  });
