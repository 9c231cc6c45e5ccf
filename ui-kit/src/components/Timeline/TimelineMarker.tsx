/*
 * Draws the left column of a timeline entry: a circle with an icon or the day of the month, and
 * the short month name below when there is a date. An icon takes the day's place but leaves the
 * month. The column has an opaque background, which must match the surface it lies on, hence the
 * separate style for dialogs.
 */
import { Image, StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { type dayjs, pixelToDP, Text, type Theme, useStyles } from '../../base';
import { getLocalMoment } from '../../base/dates';

const { running, walking } = kitAssets.general;

export type TimelineMarkerProps = {
  date?: dayjs.ConfigType;
  /** Shown in place of the day: "running", or anything else for walking. */
  icon?: string;
  /**
   * True for an entry with content; it picks the highlighted colours for circle, day and month.
   */
  isActive: boolean;
  withIcon: boolean;
  isColorModal: boolean;
};

/** The day or the icon of an entry; it hides the timeline's line behind it. */
export function TimelineMarker({ date, icon, isActive, withIcon, isColorModal }: TimelineMarkerProps) {
  const styles = useStyles(markerStyles);
  // Without a date there is neither day nor month, and the circle stays empty unless an icon is
  // given.
  const day = date ? getLocalMoment(date) : undefined;
  return (
    <View style={[styles.marker, withIcon && styles.wideMarker, isColorModal && styles.onDialog]}>
      <View style={[styles.circle, isActive && styles.activeCircle, withIcon && styles.iconCircle]}>
        {icon ? (
          <Image source={icon === 'running' ? running : walking} resizeMode="contain" style={styles.icon} />
        ) : (
          day && <Text style={[styles.date, isActive && styles.activeDay]}>{day.format('DD')}</Text>
        )}
      </View>
      {day && (
        <Text style={[styles.date, isActive && styles.activeMonth]}>{day.format('MMM').slice(0, 3)}</Text>
      )}
    </View>
  );
}

/**
 * Half the diameter as radius makes the square round: 30 gives a radius of 15.
 */
const circle = (diameter: number) => ({
  width: pixelToDP(diameter),
  height: pixelToDP(diameter),
  borderRadius: pixelToDP(diameter / 2),
});

/**
 * The usual width of 34 is tied to the timeline's layout: after the entry's margin of 10 its
 * middle lies at 27, where the line runs. `iconCircle` is applied after `activeCircle`, so with
 * icons its background wins for active entries too.
 */
const markerStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    marker: {
      width: pixelToDP(34),
      height: pixelToDP(64),
      alignItems: 'center',
      paddingTop: pixelToDP(6),
      marginRight: pixelToDP(15),
      backgroundColor: palette.background,
    },
    wideMarker: { width: pixelToDP(46), paddingTop: pixelToDP(12) },
    onDialog: { backgroundColor: palette.surface1 },
    circle: {
      ...circle(30),
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: palette.background,
    },
    activeCircle: { backgroundColor: palette.primaryColor },
    iconCircle: { ...circle(42), backgroundColor: palette.iconCircle },
    icon: { width: pixelToDP(24), height: pixelToDP(24) },
    date: { ...typography.h3, color: palette.greyTextLabel },
    activeDay: { color: palette.fontIconBackgroundColor },
    activeMonth: { color: palette.fontIconColor },
  });
