/*
 * Offers e-mail and WhatsApp as two tiles under a line with the support hours. The dialog neither
 * sends nor opens anything itself; each tile hands its press to the owner's callback.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles } from 'ui-kit/base';
import { help } from '@/assetsV2/help';
import { BaseModal } from './BaseModal';

type ContactUsModalProps = {
  isVisible: boolean;
  /**
   * Choosing a tile does not call this, so an owner that wants the dialog gone after a choice has
   * to hide it in `emailContact` and `openWhatsapp` as well.
   */
  closeCallback: () => void;
  emailContact: () => void;
  openWhatsapp: () => void;
};

export function ContactUsModal({
  isVisible,
  closeCallback,
  emailContact,
  openWhatsapp,
}: ContactUsModalProps) {
  const styles = useStyles(contactStyles);
  return (
    <BaseModal
      isVisible={isVisible}
      closeCallback={closeCallback}
      title="Como você prefere conversar com a gente?"
    >
      <Text style={styles.text}>Atendimento de Segunda à Sexta das 9h às 17h</Text>
      <View style={styles.ways}>
        <Way icon={help.email} label="E-mail " onPress={emailContact} />
        <Way icon={help.whatsapp} label=" Whatsapp" onPress={openWhatsapp} />
      </View>
    </BaseModal>
  );
}

type WayProps = { icon: ImageSourcePropType; label: string; onPress: () => void };

/**
 * One tile, with its picture to the left of the label. It builds its styles from the same factory
 * as the dialog.
 */
function Way({ icon, label, onPress }: WayProps) {
  const styles = useStyles(contactStyles);
  return (
    <Touchable onPress={onPress} style={styles.way}>
      <Image source={icon} resizeMode="contain" style={styles.icon} />
      <Text style={styles.text}>{label}</Text>
    </Touchable>
  );
}

/**
 * `text` serves both the support hours and the tile labels, so a change to it shows in both
 * places. The gap between the tiles is whatever the row leaves over: two tiles of 163 in a row of
 * 342 stand 16 apart.
 */
const contactStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    text: { ...typography.text2, color: palette.greyTextLabel },
    ways: {
      flexDirection: 'row',
      justifyContent: 'space-between',
      marginTop: pixelToDP(28),
      marginBottom: pixelToDP(16),
    },
    way: {
      width: pixelToDP(163),
      height: pixelToDP(72),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface2,
    },
    icon: { width: pixelToDP(32), height: pixelToDP(32), marginRight: pixelToDP(8) },
  });
