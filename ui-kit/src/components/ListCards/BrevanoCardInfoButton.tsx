/*
 * Shows a training plan as one pressable card: title and durations on the left, a star rating on
 * the right, the description below. It keeps no state and passes the press straight to its caller.
 * The rating is one number that drives both the faintness of the stars and the text read out for
 * them.
 */
import { Image, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from '../../base';

/**
 * Each number is a star's key and also its threshold: a star is faint when its number is above the
 * rating. With a rating of 2, stars 3 and 4 are faint and the label reads "2 de 4". A rating of 6
 * leaves all four bright, and the label is capped at "4 de 4".
 */
const STARS = [1, 2, 3, 4];

type BrevanoCardInfoButtonProps = {
  title?: string;
  /**
   * The word before this value and the dot after it are drawn even when the value is absent, so
   * give both durations.
   */
  durationWeek?: string;
  durationDaysWeek?: string;
  /** How hard the plan is, in stars. */
  totalStarActive?: number;
  description?: string;
  onPress?: () => void;
};

/** A training plan to choose. */
export function BrevanoCardInfoButton({
  title,
  durationWeek,
  durationDaysWeek,
  totalStarActive = 0,
  description,
  onPress,
}: BrevanoCardInfoButtonProps) {
  const styles = useStyles(infoCardStyles);
  return (
    <Touchable testID="brevano-card-info-button" onPress={onPress} style={styles.card}>
      <View style={styles.top}>
        <View style={styles.titles}>
          <Text style={styles.title}>{title}</Text>
          <View style={styles.duration}>
            <Text style={styles.durationText}>Duração: {durationWeek}</Text>
            <View style={styles.dot} />
            <Text style={styles.durationText}>{durationDaysWeek}</Text>
          </View>
        </View>
        <View>
          <View
            role="img"
            aria-label={`${Math.min(totalStarActive, STARS.length)} de ${STARS.length}`}
            style={styles.stars}
          >
            {STARS.map((star) => (
              <Image
                key={star}
                source={kitAssets.general.starGreen}
                style={[styles.star, star > totalStarActive && styles.faint]}
              />
            ))}
          </View>
          <Text style={styles.difficulty}>Dificuldade</Text>
        </View>
      </View>
      <Text style={styles.description}>{description}</Text>
      <Image source={kitAssets.general.arrowNext} style={styles.arrow} />
    </Touchable>
  );
}

/**
 * The titles may shrink, so a long title wraps instead of pushing the stars out. The arrow is
 * positioned absolutely and takes no room in the column.
 */
const infoCardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      marginBottom: pixelToDP(12),
      padding: pixelToDP(20),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    top: { flexDirection: 'row', justifyContent: 'space-between' },
    titles: { flexShrink: 1 },
    title: typography.h3,
    duration: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
    durationText: typography.label1,
    dot: {
      width: pixelToDP(4),
      height: pixelToDP(4),
      marginHorizontal: pixelToDP(4),
      borderRadius: pixelToDP(4),
      backgroundColor: palette.primaryColor,
    },
    stars: { flexDirection: 'row' },
    star: { width: pixelToDP(16), height: pixelToDP(16), marginLeft: pixelToDP(4) },
    faint: { opacity: 0.35 },
    difficulty: {
      fontFamily: typography.fontFamily,
      fontSize: pixelToDP(10),
      textAlign: 'center',
      color: palette.greyTextLabel,
    },
    description: {
      ...typography.text3,
      marginTop: pixelToDP(12),
      paddingRight: pixelToDP(12),
      color: palette.greyTextLabel,
    },
    arrow: {
      position: 'absolute',
      top: '50%',
      right: 20,
      width: pixelToDP(8.75),
      height: pixelToDP(15.62),
      marginTop: pixelToDP(7.81),
    },
  });
