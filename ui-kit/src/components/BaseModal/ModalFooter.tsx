/*
 * Draws the buttons at the foot of a dialog, stacked in a vertical footer and in a row at the
 * right end otherwise. Presses of the main and the secondary button pass through one wrapper,
 * which drops them once the dialog has begun to close. `customFooterButtons` are drawn as they
 * are, without that wrapper.
 */
import { type ReactNode, useContext } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { type PaletteKey, pixelToDP, system, type VectorDrawing } from '../../base';
import { raiseShield } from '../../base/tapShield';
import { BrevanoIconButton } from '../Buttons/BrevanoIconButton';
import { BrevanoMainButton } from '../Buttons/BrevanoMainButton';
import { BrevanoSecondaryButton } from '../Buttons/BrevanoSecondaryButton';
import { IsDialogOpen } from './IsDialogOpen';

export type ModalFooterProps = {
  /**
   * With 'none', or without a type, `ModalSheet` draws no footer at all.
   */
  footerType?: 'vertical' | 'horizontal' | 'none';
  /**
   * An empty label counts as none.
   */
  primaryButtonLabel?: string;
  onPressPrimaryButton?: () => void;
  primaryButtonDisable?: boolean;
  primaryButtonBackgroundColor?: PaletteKey;
  /** A horizontal footer without a label shows one of these two. */
  primaryButtonIconSvg?: VectorDrawing;
  primaryButtonIconSource?: ImageSourcePropType;
  /** The rest is shown by a vertical footer only. */
  secondaryButtonLabel?: string;
  onPressSecondaryButton?: () => void;
  secondaryButtonDisable?: boolean;
  customFooterButtons?: ReactNode;
  /** Set while a text field of the dialog has the focus. */
  iosKeyboardVisible?: boolean;
};

export function ModalFooter({
  footerType,
  primaryButtonLabel,
  onPressPrimaryButton,
  primaryButtonDisable,
  primaryButtonBackgroundColor,
  primaryButtonIconSvg,
  primaryButtonIconSource,
  secondaryButtonLabel,
  onPressSecondaryButton,
  secondaryButtonDisable,
  customFooterButtons,
  iosKeyboardVisible = false,
}: ModalFooterProps) {
  const isVertical = footerType === 'vertical';
  const isOpen = useContext(IsDialogOpen);
  // A closing dialog keeps its last handlers, so the context has to tell that it is leaving.
  // Nothing here counts presses: while the dialog stays open, each one that gets through runs the
  // handler.
  const once = (onPress?: () => void) => () => {
    if (!isOpen) return;
    // The dialog may stay, with another button in this place.
    raiseShield();
    // Called after the shield is up, so whatever the handler changes is already covered.
    onPress?.();
  };
  const primaryButton = {
    onPress: once(onPressPrimaryButton),
    disabled: primaryButtonDisable,
    backgroundColor: primaryButtonBackgroundColor,
  };
  // A label wins over an icon. Horizontal with "Salvar" gives a medium main button, horizontal
  // with only an SVG gives the icon button, and with neither there is no main button. The empty
  // view at the end lifts the buttons on iOS while the keyboard is up.
  return (
    <View style={[styles.footer, !isVertical && styles.horizontal]}>
      {primaryButtonLabel && (
        <BrevanoMainButton
          {...primaryButton}
          label={primaryButtonLabel}
          buttonSize={isVertical ? 'large' : 'medium'}
        />
      )}
      {!isVertical && !primaryButtonLabel && (primaryButtonIconSvg || primaryButtonIconSource) && (
        <BrevanoIconButton
          {...primaryButton}
          aria-label="Confirmar"
          ImageSvg={primaryButtonIconSvg}
          image={primaryButtonIconSource}
        />
      )}
      {isVertical && secondaryButtonLabel && (
        <BrevanoSecondaryButton
          label={secondaryButtonLabel}
          onPress={once(onPressSecondaryButton)}
          disabled={secondaryButtonDisable}
          style={styles.secondaryButton}
        />
      )}
      {isVertical && customFooterButtons}
      {system.isIos && iosKeyboardVisible && <View style={{ height: pixelToDP(isVertical ? 200 : 350) }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { flexShrink: 1, marginHorizontal: pixelToDP(24), marginBottom: pixelToDP(24) },
  horizontal: { flexDirection: 'row', justifyContent: 'flex-end' },
  secondaryButton: { marginTop: pixelToDP(8) },
});
