/*
 * Shows the carousel in two settings built from the same size, pages and renderer. One turns its
 * pages every two seconds and starts again after the last; the other moves only under a finger and
 * stops at both ends.
 */
import { StyleSheet, View } from 'react-native';
import { type PaletteKey, pixelToDP, Text, useTheme } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoTimedCarousel } from './BrevanoTimedCarousel';

/**
 * Colours are palette keys, not values, so they are looked up in the current theme at render.
 */
const PAGES: { text: string; color: PaletteKey }[] = [
  { text: 'Conheça seu relógio', color: 'sleep1' },
  { text: 'Acompanhe seu sono', color: 'sleep3' },
  { text: 'Mexa-se todos os dias', color: 'exerciseLevel2' },
];

export default function TimedCarouselGallery() {
  const { palette, typography } = useTheme();
  // Spread into both examples, which then differ only in playing and looping.
  const carousel = {
    width: pixelToDP(342),
    height: pixelToDP(160),
    data: PAGES,
    renderItem: ({ item: { text, color } }: { item: (typeof PAGES)[number] }) => (
      <View style={[styles.page, { backgroundColor: palette[color] }]}>
        <Text style={[typography.h3, { color: palette.white }]}>{text}</Text>
      </View>
    ),
  };
  return (
    <>
      <Example name="By itself, round and round">
        <BrevanoTimedCarousel {...carousel} autoPlay autoPlayInterval={2000} />
      </Example>
      <Example name="Only by swipes, with two ends">
        <BrevanoTimedCarousel {...carousel} loop={false} />
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
