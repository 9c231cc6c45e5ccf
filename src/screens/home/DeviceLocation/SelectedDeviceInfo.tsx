/*
 * Shows the details of one location and offers what can be done with that watch. The current watch
 * reads "Conectado" and may have a button for vibration; a former one shows its last date and the
 * link for deletion. Fields that a link may have filled with something other than text go through
 * the helpers of locationTexts, which turn such values into an empty string.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, Touchable, useStyles, useTheme } from 'ui-kit/base';
import { BackArrowVector } from '@/assetsV2/navigation/drawings';
import type { DeviceLocationEntry } from '@/bridge/records';
import { hasTrait } from '@/core/capabilities';
import { getFrontDeviceIcon } from '@/core/deviceLooks';
import { DeleteDeviceLink } from './DeleteDeviceLink';
import { formatLastSeen, textOf } from './locationTexts';
import { VibrateButton } from './VibrateButton';

type SelectedDeviceInfoProps = {
  /**
   * Its name and address are rendered as they are, so both must be texts.
   */
  selectedDevice: DeviceLocationEntry;
  /**
   * True while there is more than one location, as the list would otherwise repeat just this
   * watch.
   */
  showBackButton: boolean;
  /**
   * Clears the selection, which brings the list back.
   */
  onBackPress: () => void;
  /**
   * Called after the user has confirmed in the dialog of DeleteDeviceLink, not on pressing the
   * link.
   */
  onDelete: () => void;
};

/**
 * Takes both: the watch must be the current one and its model must have the trait. An entry that
 * lacks `isCurrentDevice` counts as a former watch, whatever its model.
 */
const canVibrate = ({ name, isCurrentDevice }: DeviceLocationEntry) =>
  !!isCurrentDevice && hasTrait(name, 'vibratesWhenSought');

/** Which watch it is, and when and where it was last seen. */
export function SelectedDeviceInfo({
  selectedDevice,
  showBackButton,
  onBackPress,
  onDelete,
}: SelectedDeviceInfoProps) {
  const styles = useStyles(infoStyles);
  const { palette } = useTheme();
  const { name, macAddress, isCurrentDevice, prettyAddress } = selectedDevice;
  // May be missing for a name without a picture; the image is then left out and the names take up
  // its room.
  const picture = getFrontDeviceIcon(name);
  return (
    <ScrollView contentContainerStyle={styles.content}>
      {showBackButton && (
        <Touchable aria-label="Voltar para a lista" onPress={onBackPress} style={styles.back}>
          <BackArrowVector
            width={pixelToDP(28)}
            height={pixelToDP(28)}
            color={palette.fontIconColor}
            opacity={0.5}
          />
        </Touchable>
      )}
      <View style={styles.watch}>
        {picture && <Image source={picture} resizeMode="contain" style={styles.picture} />}
        <View style={styles.names}>
          <Text role="heading" style={styles.name}>
            {name}
          </Text>
          <Text style={styles.macAddress}>{macAddress}</Text>
        </View>
        {canVibrate(selectedDevice) && <VibrateButton model={name} />}
      </View>
      <Text style={[styles.text, styles.lastSeen]}>
        Visto por último:{' '}
        <Text style={isCurrentDevice ? styles.connected : styles.text}>
          {isCurrentDevice ? 'Conectado' : formatLastSeen(selectedDevice, 'DD/MM/YYYY - HH:mm')}
        </Text>
      </Text>
      <Text style={[styles.text, styles.address]}>{textOf(prettyAddress)}</Text>
      {!isCurrentDevice && <DeleteDeviceLink onDelete={onDelete} />}
    </ScrollView>
  );
}

/**
 * The names take the remaining width, which keeps the vibration button at the right edge, and long
 * addresses wrap at 80% of the panel.
 */
const infoStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    content: { padding: pixelToDP(16) },
    back: { marginBottom: pixelToDP(16) },
    watch: { flexDirection: 'row', alignItems: 'center', gap: pixelToDP(16) },
    picture: { width: pixelToDP(44), height: pixelToDP(70) },
    names: { flex: 1, gap: pixelToDP(4) },
    name: { ...typography.h3, fontSize: pixelToDP(20), color: palette.primaryColor },
    macAddress: { ...typography.label1, color: palette.greyTextLabel },
    text: typography.text3,
    lastSeen: { marginTop: pixelToDP(16), color: palette.greyTextLabel },
    connected: { color: palette.primaryColor },
    address: { maxWidth: '80%', marginTop: pixelToDP(16) },
  });
