import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import type { CardOrderEntry } from '@/core/constants/homeCards';
import type { CardGroup } from './cardGroups';

/** One below the other. Each reads its values itself. Without any it takes no room. */
export const Cards = ({ of, entries }: { of: CardGroup; entries: CardOrderEntry[] }) =>
  entries.length > 0 && (
    <View style={styles.cards}>
      {entries.map(({ id }) => {
        const Card = of.cards[id];
        return Card && <Card key={id} />;
      })}
    </View>
  );

const styles = StyleSheet.create({ cards: { gap: pixelToDP(16), marginBottom: pixelToDP(16) } });
