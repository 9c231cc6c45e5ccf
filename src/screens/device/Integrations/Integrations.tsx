/*
 * Lists the services to connect and opens the screen of the one pressed. Strava opens directly,
 * while the health app, offered on iOS only, first asks the native side whether its permissions
 * were requested before.
 */
import { useNavigation } from '@react-navigation/native';
import { system } from 'ui-kit/base';
import { assets } from '@/assetsV2';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { ButtonCard, MainBackgroundContainer, MainHeader, StyledScrollView, useRequest } from '@/components';
import { GreyText2 } from '@/components/screen/texts';
import { Analytics } from '@/core/Analytics';

/** The services that the user can connect to the app. */
export function Integrations() {
  const navigation = useNavigation();
  // The press only sends the question. The screen opens once the answer is there, because it takes
  // the answer as a param.
  const appleHealth = useRequest(BrevanoCore.haveHCpermissionsBeenRequested, {
    onAnswer: (permissionsRequested) => navigation.navigate('AppleHealth', { permissionsRequested }),
  });

  // Counts the choice before leading on, so a press is counted even if the question behind it gets
  // no answer.
  function open(service: string, lead: () => void) {
    Analytics.selectContent(`integration_${service}`);
    lead();
  }

  return (
    <MainBackgroundContainer>
      <MainHeader title="Integrar com apps" showBackButton showHelpButton />
      <StyledScrollView gap={16} paddingBottom={16}>
        <GreyText2>Integre, abaixo, os sistemas que você deseja conectar ao Orvalen Smartwatches.</GreyText2>
        <ButtonCard
          label="Strava"
          iconSource={assets.integrations.strava}
          onPress={() => open('Strava', () => navigation.navigate('Strava'))}
        />
        {system.isIos && (
          <ButtonCard
            label="App Saúde"
            iconSource={assets.integrations.appleHealth}
            onPress={() => open('AppSaúde', appleHealth.send)}
          />
        )}
      </StyledScrollView>
    </MainBackgroundContainer>
  );
}
