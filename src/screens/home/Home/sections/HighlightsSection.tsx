/*
 * Splits the shown highlight cards in two: the first five are rendered directly, the rest inside
 * OnceSeen. Seven entries give five and two, while five or fewer leave the second group empty.
 */
import { useNavigation } from '@react-navigation/native';
import { OnceSeen } from '@/components';
import { Cards } from '../../shared/Cards';
import { HIGHLIGHT_CARDS } from '../../shared/cardGroups';
import { useCardOrder } from '../../shared/useCardOrder';
import { Section } from './Section';
import { useOpenEditor } from './useOpenEditor';

/** So many cards fill the tallest phone. */
const FIRST_SEEN = 5;

/** Today's health values. */
export function HighlightsSection() {
  const navigation = useNavigation();
  // Both groups are cut from the same list, so their order runs on. hidesSome only decides whether
  // the button to all highlights appears.
  const { shown, hidesSome } = useCardOrder(HIGHLIGHT_CARDS);
  const edit = useOpenEditor('HighlightsSorter');
  const seeAll = () => navigation.navigate('HomeStack', { screen: 'SeeAllHighlights' });

  return (
    <Section title="Destaques" onEdit={edit} onSeeAll={hidesSome ? seeAll : undefined}>
      <Cards of={HIGHLIGHT_CARDS} entries={shown.slice(0, FIRST_SEEN)} />
      <OnceSeen>
        <Cards of={HIGHLIGHT_CARDS} entries={shown.slice(FIRST_SEEN)} />
      </OnceSeen>
    </Section>
  );
}
