/*
 * Draws a single card with an icon and a message over a veil that fills the window. It has no
 * button, timer or callback, so `visible` alone decides when it comes and goes. The message is
 * also the modal's accessible name, and the card has the role of an alert.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Modal, pixelToDP } from 'ui-kit/base';
import { errorModal, okModal } from '@/assets';
import { MainText } from '../screen/MainText';

/**
 * `success` changes only the icon. The message is shown as given, so the caller has to word it to
 * match the outcome.
 */
type SuccessPopupProps = { message: string; visible: boolean; success: boolean };

/** Tells how something ended, in the middle of the screen, until its owner takes it away. */
export const SuccessPopup = ({ message, visible, success }: SuccessPopupProps) => (
  <Modal aria-label={message} visible={visible} transparent statusBarTranslucent animationType="fade">
    <View style={styles.veil}>
      <View role="alert" style={styles.card}>
        <Image source={success ? okModal : errorModal} resizeMode="contain" style={styles.icon} />
        <MainText size={16} fontType="Bold" style={styles.message}>
          {message}
        </MainText>
      </View>
    </View>
  </Modal>
);

// Dark in both themes.
const styles = StyleSheet.create({
  veil: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000000CC' },
  card: {
    width: '80%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: '8%',
    paddingBottom: pixelToDP(12),
    borderRadius: pixelToDP(14),
    backgroundColor: '#060606',
  },
  icon: { width: pixelToDP(32), height: pixelToDP(32), borderRadius: pixelToDP(47) },
  message: { flexShrink: 1, marginLeft: pixelToDP(10), lineHeight: pixelToDP(24), textAlign: 'center' },
});
