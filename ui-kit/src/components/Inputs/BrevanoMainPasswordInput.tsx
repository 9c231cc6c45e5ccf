/*
 * Wraps the main text input for passwords and adds a button that hides or shows the text. Whether
 * it is shown is the only state here; the text and its edits pass straight through to the wrapped
 * input. The caller's props are spread between the defaults and the fixed ones: `autoCapitalize`
 * can be changed, but `secureTextEntry`, the two correction settings and the button can't.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP, Touchable, useTheme } from '../../base';
import { BrevanoMainTextInput, type BrevanoMainTextInputProps } from './BrevanoMainTextInput';

const { EyeClosedVector, EyeOpenedVector, lockSvgIcon: LockVector } = kitAssets.general;

type BrevanoMainPasswordInputProps = BrevanoMainTextInputProps & {
  /** Takes the place of both eyes; it fades while the password is shown. */
  svgEyePasswordIcon?: ReactNode;
};

export function BrevanoMainPasswordInput({ svgEyePasswordIcon, ...props }: BrevanoMainPasswordInputProps) {
  const [isShown, setIsShown] = useState(false);
  const { palette } = useTheme();
  const color = palette[props.hasError ? 'heartRate' : 'primaryColor'];
  // Goes with what a press will do, like the button's label: the closed eye stands there while the
  // text is readable.
  const Eye = isShown ? EyeClosedVector : EyeOpenedVector;
  // Used if the caller gives neither kind of icon. The text input draws both kinds side by side,
  // so a lock next to an `iconSource` would be one too many.
  const lock = <LockVector width={pixelToDP(15)} height={pixelToDP(20)} color={color} />;
  return (
    <BrevanoMainTextInput
      autoCapitalize="none"
      {...props}
      secureTextEntry={!isShown}
      // Once shown it is a text like any other: it would be changed, and sent to a spelling service.
      autoCorrect={false}
      spellCheck={false}
      svgIconSource={props.svgIconSource ?? (props.iconSource ? undefined : lock)}
      rightComponent={
        <Touchable
          aria-label={isShown ? 'Ocultar senha' : 'Mostrar senha'}
          onPress={() => setIsShown(!isShown)}
          style={styles.button}
        >
          {svgEyePasswordIcon ? (
            <View style={[styles.ownEye, isShown && styles.faded]}>{svgEyePasswordIcon}</View>
          ) : (
            <Eye width={pixelToDP(24)} height={pixelToDP(45)} color={color} />
          )}
        </Touchable>
      }
    />
  );
}

const styles = StyleSheet.create({
  button: { width: pixelToDP(32), alignItems: 'center', justifyContent: 'center' },
  ownEye: { width: '100%', height: pixelToDP(45), alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.4 },
});
