import { MainBackgroundContainer, MainHeader } from '@/components';

/** The phone's health data on Android: nothing is shared with it yet. */
export const GoogleHealth = () => (
  <MainBackgroundContainer>
    <MainHeader title="Conexão saúde" showBackButton showHelpButton />
  </MainBackgroundContainer>
);
