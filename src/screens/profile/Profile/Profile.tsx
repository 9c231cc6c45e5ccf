/*
 * Shows the account page: the user's data, the menu, and the buttons for signing out and deleting
 * the account. The dialogs and the loader lie beside the scrolled content, and their visibility is
 * held here, so the menu only gets callbacks that open them. Signing out goes through its
 * confirmation dialog, while deletion navigates to a screen of its own.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { pixelToDP, Text, type Theme, useStyles } from 'ui-kit/base';
import {
  AppearanceModal,
  LoaderOverlay,
  MainBackgroundContainer,
  MainButton,
  MainHeader,
  SecondaryButton,
} from '@/components';
import { endUndoOffer } from '@/components/saving/offerUndo';
import { useUserContext } from '@/container';
import { appVersion } from '@/platform/appVersion';
import { HeaderUserInfo } from './HeaderUserInfo';
import { ProfileMenu } from './ProfileMenu';
import { SignOutModal } from './SignOutModal';
import { useEmailChange } from './useEmailChange';

/** The signed-in user, and what he can do with his account. */
export function Profile() {
  const styles = useStyles(profileStyles);
  const navigation = useNavigation();
  const { loggedUser } = useUserContext().data;
  // The menu gets changeEmail, but the loader for it is shown here, over the page. It goes a
  // moment after the account check has ended, also when the check failed.
  const { changeEmail, isCheckingAccount } = useEmailChange();
  const [isSignOutVisible, setSignOutVisible] = useState(false);
  const [isAppearanceVisible, setAppearanceVisible] = useState(false);

  // Nothing is signed out yet, as that waits for the dialog's confirmation. The undo offer ends
  // already here, so it is gone even if the user then chooses to stay.
  function askToSignOut() {
    // What he has just changed or deleted can be sent only while he is signed in.
    endUndoOffer();
    setSignOutVisible(true);
  }

  return (
    <MainBackgroundContainer>
      <MainHeader title="Perfil" showBackButton showHelpButton />
      <ScrollView
        alwaysBounceVertical={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <HeaderUserInfo {...loggedUser} />
        <ProfileMenu changeEmail={changeEmail} chooseAppearance={() => setAppearanceVisible(true)} />
        <View>
          <MainButton label="Sair do Aplicativo" onPress={askToSignOut} />
          <SecondaryButton
            label="Excluir Conta"
            onPress={() => navigation.navigate('ProfileStack', { screen: 'DeleteAccount' })}
          />
          <Text style={styles.version}>V. {appVersion}</Text>
        </View>
      </ScrollView>
      <SignOutModal isVisible={isSignOutVisible} closeCallback={() => setSignOutVisible(false)} />
      <AppearanceModal isVisible={isAppearanceVisible} closeCallback={() => setAppearanceVisible(false)} />
      <LoaderOverlay isVisible={isCheckingAccount} />
    </MainBackgroundContainer>
  );
}

/**
 * The colour and alignment of the version come after the spread, so they win over whatever text3
 * sets.
 */
const profileStyles = ({ palette, typography }: Theme) =>
  StyleSheet.create({
    content: { gap: pixelToDP(16), paddingBottom: pixelToDP(8) },
    version: { ...typography.text3, color: palette.greyTextLabel, textAlign: 'center' },
  });
