/*
 * Draws a place's name beside its time, with the day there and its distance from the device's own
 * clock. readClock works out both texts anew at each drawing. Nothing here ticks, so the time
 * stands still until the card is drawn again. The offset is a plain number of minutes: a change to
 * summer time there has to come in through the prop.
 */
import { StyleSheet, View } from 'react-native';
import { dayjs, pixelToDP, Text, type Theme, useStyles } from '../../base';
import { separateMinutesIntoHourMinutes } from '../../base/dates';

type BrevanoWorldClockCardProps = {
  location: string;
  /** More than nothing east of Greenwich. */
  utcOffsetMinutes: number;
};

/** The time at another place, as of when the card was drawn. */
export function BrevanoWorldClockCard({ location, utcOffsetMinutes }: BrevanoWorldClockCardProps) {
  const styles = useStyles(clockCardStyles);
  const { time, info } = readClock(utcOffsetMinutes);
  return (
    <View testID="brevano-world-clock-card" style={styles.card}>
      <View style={styles.texts}>
        <Text style={styles.info}>{info}</Text>
        <Text numberOfLines={1} style={styles.location}>
          {location}
        </Text>
      </View>
      <Text style={styles.time}>{time}</Text>
    </View>
  );
}

function readClock(utcOffsetMinutes: number) {
  const here = dayjs();
  // Moves the UTC time by the offset so that its clock face reads as it does there. The result is
  // no longer the true moment and is fit for formatting only.
  const there = here.utc().add(utcOffsetMinutes, 'minutes');
  // Dates written year first sort as text in the order of time, so plain comparison finds the day.
  // At 23:00 with 90 minutes ahead, the date there is the larger one: "Amanhã".
  const [today, dayThere] = [here, there].map((moment) => moment.format('YYYY-MM-DD')) as [string, string];
  const day = dayThere < today ? 'Ontem' : dayThere > today ? 'Amanhã' : 'Hoje';

  const minutesAhead = utcOffsetMinutes - here.utcOffset();
  // Split without the sign, which is put back below: 30 minutes behind have 0 whole hours, and a 0
  // couldn't carry the minus.
  const { hours, minutes, formattedMinutes } = separateMinutesIntoHourMinutes(Math.abs(minutesAhead));
  const sign = minutesAhead < 0 ? '-' : '+';
  // Minutes appear only if there are some: 240 gives "4", 90 gives "1:30".
  const distance = minutes ? `${hours}:${formattedMinutes}` : hours;
  // The plural begins at two whole hours, so 0, 0:30 and 1:30 all take "hora".
  return { time: there.format('HH:mm'), info: `${day}, ${sign}${distance} ${hours > 1 ? 'horas' : 'hora'}` };
}

const clockCardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      height: pixelToDP(77),
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(16),
      paddingHorizontal: pixelToDP(16),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    texts: { flex: 1, gap: pixelToDP(8) },
    info: typography.label1,
    location: typography.text2,
    time: typography.h1,
  });
