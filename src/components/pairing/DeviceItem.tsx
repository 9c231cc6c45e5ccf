/*
 * Draws one pressable row for a watch, with its picture on the left, its texts in the middle and
 * an arrow on the right. It keeps no state. The name chooses both the picture and the title, and a
 * press just calls onPressCard, so the parent decides what choosing a watch leads to.
 */
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles, useTheme } from 'ui-kit/base';
import { RightArrowVector } from '@/assetsV2/navigation/drawings';
import { getDeviceIcon, getFrontDeviceIcon, getPrettyName } from '@/core/deviceLooks';
import { formatMacAddress } from '@/watch/formatMacAddress';

type DeviceItemProps = {
  /** The watch's model. */
  name: string;
  /**
   * Goes through formatMacAddress before it is shown; when it is missing or empty, the row has no
   * address line.
   */
  deviceId?: string;
  /** One more line, above the address. */
  pairingInfo?: string;
  /** Shows the watch from the front, not from the side. */
  frontImage?: boolean;
  /** The row lies in a dialog. */
  isOverModal?: boolean;
  onPressCard: () => void;
};

/** One watch in a list of those that can be chosen. */
export function DeviceItem({
  name,
  deviceId,
  pairingInfo,
  frontImage = false,
  isOverModal = false,
  onPressCard,
}: DeviceItemProps) {
  const styles = useStyles(itemStyles);
  const { palette } = useTheme();
  // Both lookups get the name as it was passed in. Only the title goes through getPrettyName, so a
  // caller must not prettify the name beforehand.
  const picture = frontImage ? getFrontDeviceIcon(name) : getDeviceIcon(name);
  return (
    <Touchable onPress={onPressCard} style={[styles.row, isOverModal && styles.overModal]}>
      <Image source={picture} resizeMode="contain" style={styles.picture} />
      <View style={styles.texts}>
        <Text style={styles.name}>{getPrettyName(name)}</Text>
        {!!pairingInfo && <Text style={styles.detail}>{pairingInfo}</Text>}
        {!!deviceId && <Text style={styles.detail}>{formatMacAddress(deviceId)}</Text>}
      </View>
      <RightArrowVector width={pixelToDP(24)} height={pixelToDP(24)} color={palette.fontIconColor} />
    </Touchable>
  );
}

/**
 * The height is a minimum, so that the row can grow with the optional lines. The texts take the
 * free width, which pushes the arrow to the right edge.
 */
const itemStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: pixelToDP(80),
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(16),
      paddingHorizontal: pixelToDP(16),
      borderRadius: pixelToDP(16),
      backgroundColor: palette.surface1,
    },
    overModal: { backgroundColor: palette.surface2 },
    picture: { width: pixelToDP(49), height: pixelToDP(56) },
    texts: { flex: 1 },
    name: { ...typography.h2, color: palette.primaryColor },
    detail: { ...typography.label1, color: palette.greyTextLabel },
  });
