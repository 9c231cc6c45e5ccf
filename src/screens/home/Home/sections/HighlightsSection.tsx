import { useNavigation } from '@react-navigation/native';
import { Cards } from '../../shared/Cards';
import { HIGHLIGHT_CARDS } from '../../shared/cardGroups';
import { useCardOrder } from '../../shared/useCardOrder';
import { Section } from './Section';
import { useOpenEditor } from './useOpenEditor';

/** Today's health values. */
export function HighlightsSection() {
  const navigation = useNavigation();
  const { shown, hidesSome } = useCardOrder(HIGHLIGHT_CARDS);
  const edit = useOpenEditor('HighlightsSorter');
  const seeAll = () => navigation.navigate('HomeStack', { screen: 'SeeAllHighlights' });

  return (
    <Section title="Destaques" onEdit={edit} onSeeAll={hidesSome ? seeAll : undefined}>
      <Cards of={HIGHLIGHT_CARDS} entries={shown} />
    </Section>
  );
}
