/*
 * Draws the message of a success, an icon and a title in the frame of `InfoToast`, with a button
 * if there is a text for it. The app context chooses the icon and the colours.
 */
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { APP, pixelToDP, Text, Touchable, useBrevanoAppContext, useStyles, useTheme } from '../../base';
import { BrevanoSvgContainer } from '../Placeholders/BrevanoSvgContainer';
import { infoToastStyles } from './InfoToast';
import { pressToastButton, type ToastOptions } from './toastDisplay';

const { SuccessCheckSvg, SuccessCheckBrevanoSvg } = kitAssets.toast;

/**
 * The colours are keys of the palette, looked up at render so that they follow the theme; `as
 * const` keeps them literal enough to index it.
 */
const OWN_LOOK = { icon: SuccessCheckBrevanoSvg, iconColor: 'green', buttonColor: 'white' } as const;
const LOOK = { icon: SuccessCheckSvg, iconColor: 'primaryColor', buttonColor: 'primaryColor' } as const;

/**
 * A press goes to `pressToastButton`, not to a callback from the props, and so acts on the toast
 * that the store holds as shown.
 */
export function SuccessToast({ title, buttonText }: ToastOptions) {
  const frame = useStyles(infoToastStyles);
  const { palette, typography } = useTheme();
  const { icon, iconColor, buttonColor } = useBrevanoAppContext() === APP.BREVANO ? OWN_LOOK : LOOK;
  return (
    <View style={frame.toast}>
      <View style={styles.message}>
        <BrevanoSvgContainer
          SvgComponent={icon}
          width={pixelToDP(26)}
          height={pixelToDP(26)}
          color={palette[iconColor]}
          style={styles.icon}
        />
        <Text numberOfLines={2} style={frame.title}>
          {title}
        </Text>
      </View>
      {buttonText ? (
        <Touchable hitSlop={16} onPress={pressToastButton} style={styles.button}>
          <Text style={[styles.label, { fontFamily: typography.fontFamily, color: palette[buttonColor] }]}>
            {buttonText}
          </Text>
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The message shrinks and wraps so that a long title leaves room for the button, while the icon
 * keeps its size.
 */
const styles = StyleSheet.create({
  message: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  icon: { flexShrink: 0 },
  button: { paddingLeft: pixelToDP(12) },
  label: { fontSize: pixelToDP(16), textDecorationLine: 'underline' },
});
