/*
 * Lays out the part of the card that stays visible whether it is open or closed: time, switch and,
 * if given, the summary of the days and the name. It keeps no state: the card decides what to
 * pass, and presses go back through the callbacks. The time must have two-digit hours, because the
 * summary compares it as text with the current time.
 */
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Toggle, Touchable, useStyles } from '../../base';
import { type Deletion, offerToScreenReader } from '../SwipeToDelete/Deletion';
import type { RepeatDays } from '../WeekDayCirclesPicker/BrevanoWeekDayCirclesPicker';
import { summarizeRepeatDays } from './summarizeRepeatDays';

type AlarmCardHeaderProps = {
  /** As "07:00". */
  time: string;
  isEnabled: boolean;
  /** Summed up above the time, unless the card shows them itself. */
  repeat?: RepeatDays;
  /**
   * Undefined leaves the line out, while an empty name still renders an empty line.
   */
  name?: string;
  /**
   * Spread onto the time button as an action for screen readers, which can't swipe. Absent while
   * the card is open.
   */
  deletion?: Deletion;
  onPressTime: () => void;
  onChangeEnable: (isEnabled: boolean) => void;
};

/**
 * The summary is worked out from the clock during rendering, so it moves on from 'Hoje' only when
 * the header renders again.
 */
export function AlarmCardHeader({
  time,
  isEnabled,
  repeat,
  name,
  deletion,
  onPressTime,
  onChangeEnable,
}: AlarmCardHeaderProps) {
  const styles = useStyles(headerStyles);
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        {repeat && (
          <View style={styles.summary}>
            {summarizeRepeatDays(repeat, isEnabled, time).map((text) => (
              <Text key={text} style={styles.text}>
                {text}
              </Text>
            ))}
          </View>
        )}
        <Touchable {...offerToScreenReader(deletion)} onPress={onPressTime} style={styles.timeButton}>
          <Text style={styles.time}>{time}</Text>
        </Touchable>
        {name !== undefined && (
          <Text numberOfLines={1} style={[styles.text, styles.name]}>
            {name}
          </Text>
        )}
      </View>
      <Toggle aria-label={`Alarme das ${time}`} isOn={isEnabled} onChange={onChangeEnable} />
    </View>
  );
}

/**
 * The left column may shrink, so a long name is cut to one line instead of pushing the switch out
 * of the row.
 */
const headerStyles = ({ typography }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    left: { flexShrink: 1 },
    summary: { flexDirection: 'row', gap: pixelToDP(8) },
    text: typography.text3,
    // A long name ends above the arrow that opens the card.
    name: { marginBottom: pixelToDP(8) },
    timeButton: { alignSelf: 'flex-start', marginVertical: pixelToDP(8) },
    time: typography.h1,
  });
