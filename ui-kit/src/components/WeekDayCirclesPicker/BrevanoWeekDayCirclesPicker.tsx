/*
 * Draws a row of round checkboxes, one for each day from Sunday on, and reports a press as a new
 * record of the whole week. It keeps no state: a circle changes colour only when the owner passes
 * the changed `selectedDays` back in.
 */
import { StyleSheet, View } from 'react-native';
import { type PaletteKey, pixelToDP, Text, Touchable, useTheme } from '../../base';

/**
 * `as const` keeps each `day` a literal, from which `RepeatDays` gets its keys; without it any
 * string would do as a key. The letters repeat, S three times and Q twice, so `day` identifies a
 * circle and `name` is what a screen reader says.
 */
const DAYS = [
  { day: 'sunday', letter: 'D', name: 'Domingo' },
  { day: 'monday', letter: 'S', name: 'Segunda' },
  { day: 'tuesday', letter: 'T', name: 'Terça' },
  { day: 'wednesday', letter: 'Q', name: 'Quarta' },
  { day: 'thursday', letter: 'Q', name: 'Quinta' },
  { day: 'friday', letter: 'S', name: 'Sexta' },
  { day: 'saturday', letter: 'S', name: 'Sábado' },
] as const;

/** On which days of the week something happens. */
export type RepeatDays = Record<(typeof DAYS)[number]['day'], boolean>;

export type BrevanoWeekDayCirclesPickerProps = {
  selectedDays: RepeatDays;
  /**
   * Gets a copy with one day turned over; the record in `selectedDays` is left unchanged.
   */
  setSelectedDays: (days: RepeatDays) => void;
  disabled?: boolean;
  /** The colour of the days that are off. */
  backgroundColor?: PaletteKey;
};

export function BrevanoWeekDayCirclesPicker({
  selectedDays,
  setSelectedDays,
  disabled = false,
  backgroundColor = 'surface2',
}: BrevanoWeekDayCirclesPickerProps) {
  const { palette, typography } = useTheme();
  return (
    <View testID="brevano-week-day-circles-picker" style={styles.row}>
      {DAYS.map(({ day, letter, name }) => {
        const isOn = selectedDays[day];
        return (
          <Touchable
            key={day}
            testID={day === 'sunday' ? 'brevano-week-day-circle-sunday' : undefined}
            role="checkbox"
            aria-checked={isOn}
            aria-label={name}
            disabled={disabled}
            onPress={() => setSelectedDays({ ...selectedDays, [day]: !isOn })}
            style={[styles.circle, { backgroundColor: palette[isOn ? 'primaryColor' : backgroundColor] }]}
          >
            <Text
              style={[typography.h3, { color: palette[isOn ? 'fontIconBackgroundColor' : 'fontIconColor'] }]}
            >
              {letter}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

/**
 * Half the width would be enough of a radius; a larger one is cut down to a full circle.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  circle: {
    width: pixelToDP(40),
    height: pixelToDP(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pixelToDP(40),
  },
});
