/*
 * Draws a code of five digits in cells, while one invisible text field over them takes the typing.
 * The owner keeps the code: an accepted edit goes out through `setValue` and is drawn once it
 * comes back as `value`. Five digits also close the keyboard and go to `onComplete`. A press on a
 * filled cell cuts the code off before it, and focus decides whether the next free cell shows a
 * blinking cursor.
 */
import { type ComponentProps, useRef, useState } from 'react';
import { type GestureResponderEvent, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import {
  APP,
  hideKeyboard,
  Pressable,
  pixelToDP,
  pixelToDPCeil,
  Text,
  TextInput,
  type Theme,
  useBrevanoAppContext,
  useStyles,
  useTheme,
} from '../../base';
import { BrevanoMainRow } from '../Screen/BrevanoMainRow';
import { BrevanoSimpleInputError } from './BrevanoSimpleInputError';

/**
 * Positions in `value`. Their count is also the length of a full code, in `edit` as in the field's
 * `maxLength`.
 */
const CELLS = [0, 1, 2, 3, 4];
const CELL_SIZE = 60;
const CELL_GAP = 8;

type BrevanoConfirmationCodeInputProps = Pick<
  ComponentProps<typeof TextInput>,
  'onSubmitEditing' | 'blurOnSubmit'
> & {
  value: string;
  setValue: (value: string) => void;
  /**
   * Gets the full text right after `setValue` got it, as the owner's `value` may still be the old
   * one at that moment.
   */
  onComplete?: (value: string) => void;
  hasError?: boolean;
  errorText?: string;
  errorIcon?: ImageSourcePropType;
};

/** One cell a digit. Over them lies an invisible text field, so that pasting and the phone's own suggestion work. */
export function BrevanoConfirmationCodeInput({
  value,
  setValue,
  onComplete,
  hasError = false,
  errorText = 'Código incorreto.',
  errorIcon,
  ...options
}: BrevanoConfirmationCodeInputProps) {
  const styles = useStyles(codeInputStyles);
  const { palette } = useTheme();
  const errorColor = useBrevanoAppContext() === APP.ORVALEN ? 'heartRate' : 'primaryColor';
  const row = useRef<View>(null);
  const [isFocused, setIsFocused] = useState(false);

  const edit = (text: string) => {
    // One wrong character refuses the whole edit: '12a4' doesn't become '124'. An empty text
    // passes, so that the last digit can be deleted.
    if (/\D/.test(text)) return;
    setValue(text);
    if (text.length < CELLS.length) return;
    hideKeyboard();
    onComplete?.(text);
  };

  // The press is placed on the page and the cells in the row, so the row's left edge is measured
  // and taken off first. With steps of 60 + 8, a press 150 from that edge falls in cell 2, as 150
  // / 68 is 2.2, and '12345' becomes '12'. A gap counts with the cell on its left.
  const clearFromPressedCell = ({ nativeEvent }: GestureResponderEvent) =>
    row.current?.measureInWindow((left) => {
      const cell = Math.floor((nativeEvent.pageX - left) / pixelToDP(CELL_SIZE + CELL_GAP));
      // Past the last digit there is nothing to clear, and the owner isn't called.
      if (cell < value.length) setValue(value.slice(0, cell));
    });

  return (
    <View testID="confirmation-code-input">
      {/* A phone's field takes presses itself, a browser's leaves them to what is around it. */}
      <Pressable ref={row} accessible={false} tabIndex={-1} onPress={clearFromPressedCell} style={styles.row}>
        {CELLS.map((cell) => (
          <View
            key={cell}
            aria-hidden
            style={[styles.cell, hasError && [styles.wrongCell, { borderColor: palette[errorColor] }]]}
          >
            {isFocused && cell === value.length ? (
              <Animated.View style={[styles.cursor, BLINKING]} />
            ) : (
              <Text style={styles.digit}>{value[cell]}</Text>
            )}
          </View>
        ))}
        <TextInput
          {...options}
          testID="confirmation-code-input-code-field"
          aria-label="Código de confirmação"
          aria-invalid={hasError}
          inputMode="numeric"
          autoComplete="one-time-code"
          maxLength={CELLS.length}
          caretHidden
          value={value}
          onChangeText={edit}
          onPress={clearFromPressedCell}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={styles.field}
        />
      </Pressable>
      {hasError && (
        <BrevanoMainRow spaceAbove spaceBelow={false}>
          <BrevanoSimpleInputError image={errorIcon} text={errorText} />
        </BrevanoMainRow>
      )}
    </View>
  );
}

/**
 * Every other run goes backwards, so the cursor fades out and in again without a jump, in one
 * second for both.
 */
const BLINKING = {
  animationName: { from: { opacity: 1 }, to: { opacity: 0 } },
  animationDuration: '0.5s',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const;

/**
 * The row is no wider than its cells, and the field is stretched over just that area. Sizes come
 * from the constants that `clearFromPressedCell` divides by, so that drawn and pressed cells
 * agree.
 */
const codeInputStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignSelf: 'flex-start', gap: pixelToDP(CELL_GAP) },
    cell: {
      width: pixelToDP(CELL_SIZE),
      height: pixelToDP(CELL_SIZE),
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: pixelToDP(8),
      backgroundColor: palette.surface1,
    },
    wrongCell: { borderWidth: pixelToDPCeil(1) },
    digit: { ...typography.h1, lineHeight: pixelToDP(56) },
    cursor: { width: 2, height: pixelToDP(32), backgroundColor: palette.primaryColor },
    // An iPhone gives no presses to what is fainter.
    field: { ...StyleSheet.absoluteFill, padding: 0, fontSize: 16, color: 'transparent', opacity: 0.015 },
  });
