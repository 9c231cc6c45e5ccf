/*
 * Shows the selected level's number in a coloured badge with its legend beside it. To follow the
 * selection, the row is moved by a share of the width, so that the badge's middle falls under the
 * selected cell.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles, useTheme } from '../../base';
import { type EffortOption, effortColors } from './effortOption';

type EffortSubtitleProps = {
  effortOptions: EffortOption[];
  /** The id of the selected level. */
  effort: number;
  /** Puts the number under the selected cell of a bar as wide as this. */
  followSelection?: boolean;
};

/** The number of the selected level, and what it means. */
export function EffortSubtitle({ effortOptions, effort, followSelection = false }: EffortSubtitleProps) {
  const styles = useStyles(subtitleStyles);
  const { palette } = useTheme();
  const selected = effortOptions.find(({ id }) => id === effort);
  const level = selected?.id ?? 1;
  const count = effortOptions.length;
  // Level 2 of six gives 1.5 / 6 = 0.25, so a left margin of 25%.
  const cellMiddle = (level - 0.5) / count;
  // Towards the end of the scale little room is left to the right of the badge, so the row is
  // reversed and measured from the right. Of six levels these are 5 and 6; level 5 gets a right
  // margin of 25%.
  const isMirrored = level - 1 > count / 2;
  return (
    <View
      style={[
        styles.subtitle,
        followSelection &&
          (isMirrored
            ? [styles.mirrored, { marginRight: `${100 * (1 - cellMiddle)}%` }]
            : [styles.following, { marginLeft: `${100 * cellMiddle}%` }]),
      ]}
    >
      <View style={[styles.badge, { backgroundColor: palette[effortColors(level).background] }]}>
        <Text style={styles.number}>{effort}</Text>
      </View>
      <Text style={styles.legend}>{selected?.legend}</Text>
    </View>
  );
}

const BADGE_SIZE = pixelToDP(24);

/**
 * The shift by half a badge puts its middle, not its edge, at the percentage. The negative margin
 * on the other side makes up for the shift, so the row still reaches the far edge.
 */
const subtitleStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    subtitle: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: pixelToDP(8) },
    following: { left: -BADGE_SIZE / 2, marginRight: -BADGE_SIZE / 2 },
    mirrored: { left: BADGE_SIZE / 2, marginLeft: -BADGE_SIZE / 2, flexDirection: 'row-reverse' },
    badge: {
      width: BADGE_SIZE,
      height: BADGE_SIZE,
      borderRadius: BADGE_SIZE / 2,
      alignItems: 'center',
      justifyContent: 'center',
    },
    number: { ...typography.label1, color: palette.fontIconBackgroundColor },
    legend: { ...typography.h5, flexShrink: 1 },
  });
