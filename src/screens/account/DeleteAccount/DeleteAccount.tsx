/*
 * Draws the screen on which a user can have the account deleted, and puts a second question before
 * the deletion. The button on the page only opens a dialog; the request starts from that dialog's
 * primary button. From then on useRequest drives the loader and the error dialog, while isAsking
 * alone decides whether the question is shown. The component itself navigates only for the answer
 * that keeps the account.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { pixelToDP, useTheme } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import {
  BaseModal,
  GenericErrorModal,
  Loader,
  MainBackgroundContainer,
  MainButton,
  MainHeader,
  useRequest,
} from '@/components';
import { DeleteAccountMsgs } from '@/components/messages';
import { GreyText2, H1 } from '@/components/screen/texts';
import { useAccountEnd } from '@/container/useAccountEnd';

export function DeleteAccount() {
  const navigation = useNavigation();
  // A theme type other than 'light' gets the dark picture.
  const isLight = useTheme().type === 'light';
  const {
    send: deleteAccount,
    isBusy,
    hasFailed,
    dismissFailure,
  } = useRequest(useAccountEnd().deleteAccount);
  const [isAsking, setAsking] = useState(false);

  // Builds the handler of a dialog button: the outer call takes the act, and the returned function
  // closes the question before running it. That way the question doesn't share the screen with the
  // loader or the error dialog. Closing the dialog through closeCallback runs no act, so the user
  // then stays on this screen.
  const answer = (act: () => void) => () => {
    setAsking(false);
    act();
  };

  return (
    <MainBackgroundContainer containerPadding={false}>
      <ScrollView alwaysBounceVertical={false}>
        <MainHeader showBackButton showHelpButton horizontalPadding />
        <Image
          source={isLight ? general.deleteAccountLight : general.deleteAccountDark}
          resizeMode="contain"
          style={styles.picture}
        />
        <View style={styles.content}>
          <H1>Excluir conta</H1>
          <GreyText2>{DeleteAccountMsgs.delete1}</GreyText2>
          <GreyText2>{DeleteAccountMsgs.delete2}</GreyText2>
          <GreyText2>{DeleteAccountMsgs.delete3}</GreyText2>
          <MainButton
            label="Sim, excluir minha conta"
            backgroundColor="sleepScore1"
            onPress={() => setAsking(true)}
          />
        </View>
      </ScrollView>
      <BaseModal
        isVisible={isAsking}
        closeCallback={() => setAsking(false)}
        title="Excluir conta"
        paragraphs={[
          'Essa ação apagará todos os dados salvos em sua conta e não será possível recuperá-los. Tem certeza que deseja continuar?',
        ]}
        footerType="vertical"
        primaryButtonLabel="Tenho certeza, excluir"
        primaryButtonBackgroundColor="sleepScore1"
        onPressPrimaryButton={answer(deleteAccount)}
        secondaryButtonLabel="Manter minha conta"
        onPressSecondaryButton={answer(() => navigation.goBack())}
      />
      <Loader isVisible={isBusy} />
      <GenericErrorModal isVisible={hasFailed} onPressPrimaryButton={dismissFailure} />
    </MainBackgroundContainer>
  );
}

/**
 * The negative margin pulls the text up: under a picture 406 high it begins at 366, both scaled by
 * pixelToDP.
 */
const styles = StyleSheet.create({
  picture: { width: pixelToDP(390), height: pixelToDP(406), alignSelf: 'center' },
  // The title lies over the picture's bottom edge.
  content: {
    gap: pixelToDP(16),
    marginTop: pixelToDP(-40),
    paddingHorizontal: pixelToDP(24),
    paddingBottom: pixelToDP(24),
  },
});
