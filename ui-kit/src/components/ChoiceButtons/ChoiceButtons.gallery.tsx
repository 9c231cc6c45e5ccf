/*
 * Shows the choice buttons with live state: the three segmented bars share one period and the two
 * chip rows share one domain, so a press in one example moves the mark in its siblings too. The
 * social buttons have no onPress and only show their looks.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { kitAssets } from '../../assets';
import { pixelToDP } from '../../base';
import { Example } from '../../gallery/Example';
import { BrevanoSegmentedButton } from './BrevanoSegmentedButton';
import { BrevanoSocialButton } from './BrevanoSocialButton';
import { BrevanoSuggestionButtons } from './BrevanoSuggestionButtons';

/**
 * The id equals the text, so setPeriod can be passed as onPress directly.
 */
const PERIODS = ['Diário', 'Semanal', 'Mensal', 'Anual'].map((text) => ({ id: text, text }));
const DOMAINS = ['exemplo.com.br', 'correio.com', 'mensagem.com.br', 'carta.net'];

export default function ChoiceButtonsGallery() {
  // The bar with two options has only Diário and Semanal, so it marks nothing while Mensal or
  // Anual is chosen.
  const [period, setPeriod] = useState('Diário');
  const [domain, setDomain] = useState('correio.com');
  // Spread into both rows, which then differ only in outlineStyled.
  const chips = {
    suggestions: DOMAINS,
    checkIsHighlighted: ({ suggestion }: { suggestion: string }) => suggestion === domain,
    onPress: ({ suggestion }: { suggestion: string }) => setDomain(suggestion),
  };
  return (
    <>
      <Example name="BrevanoSegmentedButton: four options, coloured, two options">
        <BrevanoSegmentedButton options={PERIODS} selectedId={period} onPress={setPeriod} />
        <BrevanoSegmentedButton
          options={PERIODS}
          selectedId={period}
          onPress={setPeriod}
          backgroundColor="heartRateDark"
          buttonBackgroundColor="heartRate"
        />
        <BrevanoSegmentedButton options={PERIODS.slice(0, 2)} selectedId={period} onPress={setPeriod} />
      </Example>
      <Example name="BrevanoSuggestionButtons: filled, outlined">
        <BrevanoSuggestionButtons {...chips} />
        <BrevanoSuggestionButtons {...chips} outlineStyled />
      </Example>
      <Example name="BrevanoSocialButton: plain, disabled">
        <View style={styles.row}>
          <BrevanoSocialButton image={kitAssets.general.notificationPhone} label="Entrar" />
          <BrevanoSocialButton image={kitAssets.general.notificationPhone} label="Entrar" disabled />
        </View>
      </Example>
    </>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: pixelToDP(12) } });
