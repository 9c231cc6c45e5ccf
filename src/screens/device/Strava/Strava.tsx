import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { assets } from '@/assetsV2';
import { Checkbox, Loader, SuccessPopup } from '@/components';
import { StravaMsgs } from '@/components/messages';
import { GreyText2, H2, LinkText2 } from '@/components/screen/texts';
import { Analytics } from '@/core/Analytics';
import { run } from '@/core/async';
import { buildSettings } from '@/core/buildSettings';
import { IntegrationPage } from '../shared/IntegrationPage';
import { useStravaLink } from './useStravaLink';

/** Shares the user's exercises with Strava, until he ends that. */
export function Strava() {
  const { isConnected, isBusy, popup, connect, disconnect } = useStravaLink();
  const [isAgreed, setAgreed] = useState(false);

  function changeLink() {
    Analytics.joinGroup('ZQ-Strava');
    setAgreed(false);
    run(isConnected ? disconnect : connect);
  }

  return (
    <>
      <IntegrationPage
        title="Strava"
        picture={assets.integrations.strava}
        button={{
          label: isConnected ? StravaMsgs.disconnectButton : StravaMsgs.button,
          disabled: !isConnected && !isAgreed,
          onPress: changeLink,
        }}
      >
        {isConnected ? (
          <>
            <H2>{StravaMsgs.disconnectTitle}</H2>
            <GreyText2>{StravaMsgs.disconnectExplanation}</GreyText2>
            <GreyText2>{StravaMsgs.disconnectExplanation2}</GreyText2>
            <GreyText2>{StravaMsgs.disconnectExplanation3}</GreyText2>
          </>
        ) : (
          <>
            <GreyText2>{StravaMsgs.explanation}</GreyText2>
            <GreyText2>{StravaMsgs.explanation2}</GreyText2>
            <GreyText2>{StravaMsgs.explanation3}</GreyText2>
            <Consent isGiven={isAgreed} onPress={() => setAgreed(!isAgreed)} />
          </>
        )}
      </IntegrationPage>
      <Loader isVisible={isBusy} />
      <SuccessPopup {...popup} />
    </>
  );
}

function Consent({ isGiven, onPress }: { isGiven: boolean; onPress: () => void }) {
  const navigation = useNavigation();
  const openPolicies = () =>
    navigation.navigate('WebView', { uri: `${buildSettings.STRAVA_URL}/legal/privacy` });
  return (
    <View style={styles.consent}>
      <Checkbox
        aria-label="Estou ciente e concordo com as políticas de privacidade da Strava"
        checked={isGiven}
        onPress={onPress}
        style={styles.box}
      />
      <GreyText2 style={styles.sentence}>
        Estou ciente e concordo com os{' '}
        <LinkText2 onPress={openPolicies}>{StravaMsgs.privacyPolicies}</LinkText2> da Strava.
      </GreyText2>
    </View>
  );
}

const styles = StyleSheet.create({
  consent: { flexDirection: 'row' },
  // On the first line of the text.
  box: { marginTop: pixelToDP(4) },
  sentence: { flex: 1, marginLeft: pixelToDP(12) },
});
