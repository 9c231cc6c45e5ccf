/*
 * Draws a pressable card with a map preview behind a title row. One list from useDeviceLocations
 * feeds the preview, decides whether a press may navigate, and travels as a param to the
 * DeviceLocation screen. The large map therefore opens with the entries that the preview had at
 * the press.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles, useTheme } from 'ui-kit/base';
import { assets } from '@/assetsV2';
import { RightArrowVector } from '@/assetsV2/navigation/drawings';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { mapPaddingOf, OrvalenNativeMap, PressableShadowing } from '@/components';
import { NO_LOCATIONS } from '@/components/messages';
import { touchFeedback } from '@/platform/alerts/touchFeedback';
import { useDeviceLocations } from './useDeviceLocations';

/**
 * Both the visible title and the card's accessible name, so the two can't drift apart.
 */
const TITLE = 'Encontrar relógio';

/** A small map of where the watches were last seen; it opens the large one. */
export function DeviceLocationCard() {
  const styles = useStyles(cardStyles);
  const { palette } = useTheme();
  const navigation = useNavigation();
  // Empty until a first read has succeeded, and still empty if that read fails. A press in that
  // time is answered like one without any locations.
  const deviceLocationList = useDeviceLocations();

  function open() {
    touchFeedback('impactMedium');
    // Without entries the user stays here and gets a toast. With one or more, the current array
    // becomes a route param, which later reads on this screen don't replace.
    if (deviceLocationList.length === 0) BrevanoCore.showToast({ message: NO_LOCATIONS });
    else navigation.navigate('HomeStack', { screen: 'DeviceLocation', params: { deviceLocationList } });
  }

  // The map is hidden from screen readers and its style lets no touches in, so a tap or drag over
  // it belongs to the card and doesn't move the map.
  return (
    <PressableShadowing aria-label={TITLE} onPress={open} style={styles.card}>
      <View aria-hidden style={styles.map}>
        <OrvalenNativeMap
          foundDeviceList={deviceLocationList}
          mapPadding={mapPaddingOf({ top: pixelToDP(28) })}
        />
      </View>
      <View style={styles.header}>
        <View style={styles.label}>
          <Image source={assets.general.searchYellow} resizeMode="contain" style={styles.icon} />
          <Text style={styles.title}>{TITLE}</Text>
        </View>
        <RightArrowVector width={pixelToDP(16)} height={pixelToDP(16)} color={palette.fontIconColor} />
      </View>
    </PressableShadowing>
  );
}

/**
 * The map fills the card absolutely and comes before the header, which is therefore drawn over it.
 * The card's hidden overflow cuts the map to the rounded corners.
 */
const cardStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    card: {
      height: pixelToDP(124),
      marginBottom: pixelToDP(48),
      padding: pixelToDP(8),
      borderRadius: pixelToDP(16),
      overflow: 'hidden',
      backgroundColor: palette.surface1,
    },
    map: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    label: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: pixelToDP(5),
      paddingVertical: pixelToDP(2),
      paddingHorizontal: pixelToDP(8),
      borderRadius: pixelToDP(16),
      // Dark in both themes: the pale title can't be read on a light map.
      backgroundColor: '#000000B3',
    },
    icon: { width: pixelToDP(18), height: pixelToDP(18) },
    title: { ...typography.h5, color: palette.tertiaryColor },
  });
