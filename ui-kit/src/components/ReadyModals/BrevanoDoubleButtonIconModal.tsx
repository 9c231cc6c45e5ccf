/*
 * Puts two equal cards into the slot below the footer of a BrevanoBaseModal whose own footer is
 * turned off. The frame props go to that dialog untouched, while the left and right props each
 * feed one Card. A press raises the tap shield and then runs the caller's handler. Nothing here
 * closes the dialog after a press, so a handler that should end it has to do so itself.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from '../../base';
import { raiseShield } from '../../base/tapShield';
import { BrevanoBaseModal, type BrevanoBaseModalProps } from '../BaseModal/BrevanoBaseModal';

/**
 * Picked from the base dialog's props, so their types follow it; footerType and
 * componentBelowFooter are left out because this dialog sets them itself.
 */
type FrameProps = Pick<
  BrevanoBaseModalProps,
  'isVisible' | 'closeCallback' | 'hideCloseButton' | 'shouldCloseBackDrop' | 'paragraphs' | 'children'
>;

type BrevanoDoubleButtonIconModalProps = FrameProps & {
  title: string;
  leftButtonLabel: string;
  leftButtonIcon?: ImageSourcePropType;
  onPressLeftButton: () => void;
  rightButtonLabel: string;
  rightButtonIcon?: ImageSourcePropType;
  onPressRightButton: () => void;
};

/** Offers two ways to go on, side by side. */
export function BrevanoDoubleButtonIconModal({
  leftButtonLabel,
  leftButtonIcon,
  onPressLeftButton,
  rightButtonLabel,
  rightButtonIcon,
  onPressRightButton,
  ...frame
}: BrevanoDoubleButtonIconModalProps) {
  const styles = useStyles(doubleButtonStyles);
  return (
    <BrevanoBaseModal
      {...frame}
      footerType="none"
      componentBelowFooter={
        <View style={styles.cards}>
          <Card label={leftButtonLabel} icon={leftButtonIcon} onPress={onPressLeftButton} />
          <Card label={rightButtonLabel} icon={rightButtonIcon} onPress={onPressRightButton} />
        </View>
      }
    />
  );
}

type CardProps = { label: string; icon?: ImageSourcePropType; onPress: () => void };

function Card({ label, icon, onPress }: CardProps) {
  const styles = useStyles(doubleButtonStyles);
  function press() {
    // Comes before onPress, so the shield has been raised by the time the handler closes this
    // dialog or opens something else.
    raiseShield();
    onPress();
  }
  return (
    <Touchable onPress={press} style={styles.card}>
      {icon && <Image source={icon} resizeMode="contain" style={styles.icon} />}
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

/**
 * Both cards have flex 1 and so share the row's width equally whatever their labels. The label may
 * shrink, which lets a long one wrap beside the icon instead of running out of the card.
 */
const doubleButtonStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    cards: { flexDirection: 'row', gap: pixelToDP(16) },
    card: {
      flex: 1,
      height: pixelToDP(72),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      padding: pixelToDP(16),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface2,
    },
    icon: { width: pixelToDP(28), height: pixelToDP(22), marginRight: pixelToDP(8) },
    label: { ...typography.h3, flexShrink: 1 },
  });
