/*
 * Offers the way to the integrations screen.
 */
import { useNavigation } from '@react-navigation/native';
import { integrations } from '@/assetsV2/integrations';
import { ButtonCard, MainRow } from '@/components';
import { Section } from './SettingsSection';

/** Needs no watch. */
export function IntegrationsSection() {
  // A plain ButtonCard is used, not FeatureCard, so neither the option lock nor an analytics call
  // comes before the navigation.
  const navigation = useNavigation();
  return (
    <Section title="Integração">
      <MainRow>
        <ButtonCard
          label="Integrar com apps"
          iconSource={integrations.integration}
          imageSize="normal"
          spacingHorizontal="normal"
          onPress={() => navigation.navigate('DeviceStack', { screen: 'Integrations' })}
        />
      </MainRow>
    </Section>
  );
}
