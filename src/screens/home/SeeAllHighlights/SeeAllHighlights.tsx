/*
 * Lists highlight cards in a scrolling page, in the order that the user has given them. The order
 * comes from the home store through useCardOrder, and Cards turns its entries into components.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { MainBackgroundContainer, MainHeader } from '@/components';
import { Cards } from '../shared/Cards';
import { HIGHLIGHT_CARDS } from '../shared/cardGroups';
import { useCardOrder } from '../shared/useCardOrder';

/** Every highlight that the watch offers, also those hidden on the home screen. */
export function SeeAllHighlights() {
  // Takes offered and not shown: shown lacks the cards that the user has switched off.
  const { offered } = useCardOrder(HIGHLIGHT_CARDS);
  return (
    <MainBackgroundContainer>
      <MainHeader title="Destaques" showBackButton showHelpButton />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <Cards of={HIGHLIGHT_CARDS} entries={offered} />
      </ScrollView>
    </MainBackgroundContainer>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: pixelToDP(24) } });
