/*
 * Shows one list that holds either theme cards or search hits. The themes arrive in the route's
 * params and are indexed once; each keystroke then filters that index during render. With fewer
 * than three characters, or without a hit, the theme cards stay on screen, so the list does not
 * turn empty because of a search.
 */
import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { ButtonCard, MainBackgroundContainer, MainHeader, SearchInput } from '@/components';
import type { HelpStackParams } from '@/navigation/params';
import { FaqThemeCard } from '../shared/FaqThemeCard';
import { searchListOf, searchTopics } from './searchTopics';

/** The frequently asked questions by theme, or those that the user searches for. */
export function Faq() {
  const { faq } = useRoute<RouteProp<HelpStackParams, 'FaqThemes'>>().params;
  const navigation = useNavigation();
  const list = useRef<FlatList>(null);
  // Built on the first render and kept, so accents are not stripped from all texts again at each
  // keystroke.
  const [searchList] = useState(() => searchListOf(faq));
  const [search, setSearch] = useState('');
  const results = searchTopics(searchList, search);

  function handleSearch(text: string) {
    setSearch(text);
    // The rows change with the text, so the list goes back to its top, where the first hit stands.
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }

  // The theme is part of the key because an id may recur under another theme. FlatList reads the
  // key from these elements, as they are its data.
  const resultCards = results.map((topic) => (
    <ButtonCard
      key={`${topic.theme}${topic.idTopic}`}
      label={topic.topic}
      IconSvg={general.HelpVector}
      iconColor="primaryColor"
      onPress={() => navigation.navigate('FaqListDetailShow', { topic, title: topic.theme })}
    />
  ));
  const themeCards = faq.map((theme) => <FaqThemeCard key={theme.theme} {...theme} />);

  return (
    <MainBackgroundContainer>
      <MainHeader title="Dúvidas Frequentes" showBackButton />
      <SearchInput placeholder="Digite sua dúvida" value={search} setValue={handleSearch} />
      <FlatList
        ref={list}
        data={results.length > 0 ? resultCards : themeCards}
        renderItem={({ item }) => item}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.list}
      />
    </MainBackgroundContainer>
  );
}

const styles = StyleSheet.create({ list: { gap: pixelToDP(16), paddingBottom: pixelToDP(16) } });
