/*
 * Previews up to three themes and leads to the complete list. The themes are shown in the order in
 * which they come, so the caller must have sorted them. Opening one is reported under its own
 * name, such as 'duvidasFrequentes_Bateria'.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { MainButton } from '@/components';
import { Analytics } from '@/core/Analytics';
import type { FaqTheme } from '@/core/backend/HelpCenter';
import { FaqThemeCard } from '../shared/FaqThemeCard';
import { HelpSection } from './HelpSection';

type FaqSectionProps = {
  faq: FaqTheme[];
  /** What analytics calls the way to all of them. */
  content: string;
};

/** The first themes of the questions, and the way to all of them. */
export function FaqSection({ faq, content }: FaqSectionProps) {
  const navigation = useNavigation();

  // Hands over the whole list and not just the three on show, so the next screen needs no request.
  function seeAll() {
    Analytics.selectContent(content);
    navigation.navigate('FaqThemes', { faq });
  }

  return (
    <HelpSection title="Principais dúvidas">
      {faq.slice(0, 3).map((theme) => (
        <FaqThemeCard
          key={theme.theme}
          {...theme}
          onOpen={() => Analytics.selectContent(`duvidasFrequentes_${theme.theme}`)}
        />
      ))}
      <MainButton label="Ver todas as dúvidas" buttonSize="small" onPress={seeAll} style={styles.all} />
    </HelpSection>
  );
}

const styles = StyleSheet.create({ all: { alignSelf: 'center' } });
