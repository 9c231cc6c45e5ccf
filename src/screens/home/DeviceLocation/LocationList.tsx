/*
 * Renders one pressable card per location, in the order given, or a message when there are none.
 * Pressing a card hands the whole entry to `onSelect`, which makes the parent show its details.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import type { DeviceLocationEntry } from '@/bridge/records';
import { DeviceItem } from '@/components';
import { NO_LOCATIONS } from '@/components/messages';
import { GreyText2 } from '@/components/screen/texts';
import { placeAndTimeOf } from './locationTexts';

/**
 * The order of `locations` is kept as it comes; nothing is sorted here.
 */
type LocationListProps = { locations: DeviceLocationEntry[]; onSelect: (entry: DeviceLocationEntry) => void };

export const LocationList = ({ locations, onSelect }: LocationListProps) => (
  <ScrollView contentContainerStyle={styles.list}>
    {locations.length === 0 && <GreyText2 style={styles.empty}>{NO_LOCATIONS}</GreyText2>}
    {locations.map((entry, place) => (
      <DeviceItem
        // biome-ignore lint/suspicious/noArrayIndexKey: a link may name a watch twice
        key={place}
        name={entry.name}
        pairingInfo={placeAndTimeOf(entry)}
        frontImage
        isOverModal
        onPressCard={() => onSelect(entry)}
      />
    ))}
  </ScrollView>
);

/**
 * With `flexGrow` the content fills at least the panel's height, so a short list is centred in it
 * while a long one scrolls.
 */
const styles = StyleSheet.create({
  list: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: pixelToDP(16),
    padding: pixelToDP(16),
    paddingTop: pixelToDP(24),
  },
  empty: { textAlign: 'center' },
});
