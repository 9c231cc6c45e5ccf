/*
 * Draws a text field with optional icons, an underline, a counter and an error below. Text comes
 * from two sides: an edit must pass `accepts`, is kept in local state and then told to `onChange`,
 * while a changed `input` overwrites that state. So the field works both for owners that give back
 * each edit and for those that don't. Underline and counter go by `input`, not by the text shown.
 */
import { type ComponentProps, type ReactNode, type Ref, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import {
  APP,
  pixelToDP,
  Text,
  TextInput,
  type Theme,
  useBrevanoAppContext,
  useStyles,
  useTheme,
} from '../../base';
import { BrevanoSimpleInputError } from './BrevanoSimpleInputError';

/** What others can do with the field. */
export type FieldHandle = { focus: () => void; blur: () => void };

export type BrevanoMainTextInputProps = Pick<
  ComponentProps<typeof TextInput>,
  | 'aria-label'
  | 'placeholder'
  | 'maxLength'
  | 'onFocus'
  | 'onBlur'
  | 'onSubmitEditing'
  | 'multiline'
  | 'blurOnSubmit'
  | 'secureTextEntry'
  | 'keyboardType'
  | 'autoCapitalize'
  | 'autoCorrect'
  | 'spellCheck'
  | 'editable'
  | 'textContentType'
  | 'autoComplete'
> & {
  input: string;
  onChange?: (text: string) => void;
  /** An edit whose text it refuses isn't made. */
  accepts?: (text: string) => boolean;
  iconSource?: ImageSourcePropType;
  /**
   * Stands beside `iconSource`, not in its place, when both are given.
   */
  svgIconSource?: ReactNode;
  rightComponent?: ReactNode;
  showCounter?: 'always' | 'when-not-empty';
  hasError?: boolean;
  errorText?: string;
  errorIcon?: ImageSourcePropType;
  /**
   * Reaches the text field as its `ref`, so that a form can move the focus, for instance to its
   * next field.
   */
  forwardedRef?: Ref<FieldHandle>;
};

/** The underlined field of every form. */
export function BrevanoMainTextInput({
  input,
  onChange,
  accepts = () => true,
  iconSource,
  svgIconSource,
  rightComponent,
  showCounter,
  hasError = false,
  errorText = 'Erro.',
  errorIcon,
  forwardedRef,
  ...options
}: BrevanoMainTextInputProps) {
  const styles = useStyles(textInputStyles);
  const { palette } = useTheme();
  const underline = UNDERLINES[useBrevanoAppContext() === APP.BREVANO ? 'brevano' : 'others'];
  const [shownText, setShownText] = useShownText(input);
  // Order matters: an `aria-label` among the caller's options comes after the placeholder and
  // replaces it as the label.
  const field = {
    'aria-label': options.placeholder,
    'aria-invalid': hasError,
    ...options,
    ref: forwardedRef,
  };
  return (
    <View>
      <View
        style={[
          styles.line,
          { borderColor: palette[underline[hasError ? 'error' : input ? 'filled' : 'empty']] },
        ]}
      >
        {iconSource && <Image source={iconSource} resizeMode="contain" style={styles.image} />}
        {svgIconSource && <View style={styles.drawing}>{svgIconSource}</View>}
        <TextInput
          {...field}
          placeholderTextColor={palette.greyTextLabel}
          selectionColor={palette.primaryColor}
          value={shownText}
          onChangeText={(text) => {
            // Leaves before both calls, so a refused edit changes neither the shown text nor the
            // owner's.
            if (!accepts(text)) return;
            // Kept here whatever the owner does with it: with 'Ana' as a fixed `input`, a typed
            // 'Ana L' stays in the field.
            setShownText(text);
            onChange?.(text);
          }}
          style={[styles.field, field.multiline && styles.multilineField]}
        />
        {rightComponent && <View style={styles.rightComponent}>{rightComponent}</View>}
      </View>
      {(showCounter === 'always' || (showCounter === 'when-not-empty' && input !== '')) && (
        <Text style={styles.counter}>{`${input.length}/${field.maxLength ?? '∞'}`}</Text>
      )}
      {hasError && (
        <View style={styles.error}>
          <BrevanoSimpleInputError image={errorIcon} text={errorText} />
        </View>
      )}
    </View>
  );
}

/** The owner's text whenever that changes, and what was typed since: not every owner gives back each edit. */
function useShownText(input: string) {
  // Starts with the owner's text; from then on edits and new inputs both write here, and the later
  // one wins.
  const [shownText, setShownText] = useState(input);
  const [lastInput, setLastInput] = useState(input);
  // Compared while rendering, not in an effect, so that React starts again with the new text
  // before the old one reaches the screen. The comparison is with the last `input`, not with the
  // shown text: after 'Ana' was given and 'Ana L' typed, another 'Ana' changes nothing, but 'Bia'
  // replaces it.
  if (input !== lastInput) {
    // Without this the two would differ at each new render, and rendering would go on without end.
    setLastInput(input);
    setShownText(input);
  }
  return [shownText, setShownText] as const;
}

/**
 * Palette names by app and state. An error goes before the other two states; in `brevano` a filled
 * field looks like an empty one.
 */
const UNDERLINES = {
  brevano: { error: 'primaryColor', empty: 'greyTextLabel', filled: 'greyTextLabel' },
  others: { error: 'heartRate', empty: 'greyTextLabel', filled: 'primaryColor' },
} as const;

/** What a browser needs for a field of several lines to grow with its text, as on a phone. */
const GROWING = { fieldSizing: 'content' };

/**
 * `multilineField` has to follow `field` in the list of styles, as it puts back the line height
 * that `field` takes away. The line and the field share the limit of 150, where a growing text
 * stops making them taller.
 */
const textInputStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    line: {
      flexDirection: 'row',
      minHeight: pixelToDP(41),
      maxHeight: pixelToDP(150),
      borderBottomWidth: 1,
    },
    image: {
      width: pixelToDP(24),
      height: pixelToDP(24),
      marginRight: pixelToDP(8),
      marginTop: pixelToDP(10),
    },
    drawing: {
      width: pixelToDP(24),
      height: pixelToDP(24),
      alignItems: 'center',
      justifyContent: 'center',
      marginRight: pixelToDP(8),
      marginTop: pixelToDP(12),
    },
    field: {
      ...typography.text2,
      // An iPhone sets a single line too low when it has one.
      lineHeight: undefined,
      flex: 1,
      alignSelf: 'center',
      minWidth: 0,
      minHeight: pixelToDP(44),
      maxHeight: pixelToDP(150),
      paddingHorizontal: 0,
      paddingVertical: pixelToDP(8),
      outlineStyle: 'solid',
      outlineWidth: 0,
    },
    multilineField: { lineHeight: typography.text2.lineHeight, ...GROWING },
    rightComponent: { marginLeft: pixelToDP(8) },
    counter: { ...typography.h5, color: palette.greyTextLabel, textAlign: 'right' },
    error: { marginTop: pixelToDP(10) },
  });
