/*
 * Collects the name and, if wanted, a picture of a new user, and stores both in the shared
 * `loginFlowData` before the password is asked for. A picture can come from `pickPicture` or
 * through `useReturnedPicture`, and both fill the same state. It is uploaded much later, by
 * `useCodeCheck`, once the code is confirmed and the user is signed in.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP } from 'ui-kit/base';
import { auth } from '@/assetsV2/auth';
import { AvatarPicker, MainTextInput } from '@/components';
import { useReturnedPicture } from '@/components/dialogs/useReturnedPicture';
import { useAuthContext } from '@/container';
import { pickPicture } from '@/platform/files/pickPicture';
import { AccountStep } from '../shared/AccountStep';
import { lastField } from '../shared/wayOn';

/**
 * Width and height alike, shared by both sources so that they ask for the same square.
 */
const PICTURE_SIZE = 300;

/** Who the new user is. Nothing is sent yet. */
export function SignUpNameIconEntry() {
  const navigation = useNavigation();
  const { loginFlowData } = useAuthContext().data;
  const [name, setName] = useState('');
  const [picture, setPicture] = useState<string>();

  useReturnedPicture(PICTURE_SIZE, PICTURE_SIZE, setPicture);

  // An empty result or a rejection leaves the picture that was chosen before in place.
  const choosePicture = () =>
    pickPicture(PICTURE_SIZE, PICTURE_SIZE).then(
      (chosen) => chosen && setPicture(chosen),
      () => {},
    );

  function leadOn() {
    // Without a picture too: one may be left from a sign-up that was given up.
    const avatarFile = picture ? { uri: picture, name: `${name}.jpg`, type: 'image/jpeg' } : null;
    // The shared object is changed in place, so the e-mail address stored by the earlier step
    // stays in it. "Ana" with a picture gives a file named "Ana.jpg"; without one, `avatarFile` is
    // null and the upload is skipped later on.
    Object.assign(loginFlowData.current, { name, avatarFile });
    navigation.navigate('NewPasswordEntry', { type: 'new-account' });
  }

  // The name alone is required, never the picture.
  const wayOn = { canContinue: name !== '', onContinue: leadOn };

  return (
    <AccountStep
      title="Como gostaria de ser chamado(a)?"
      text="Coloque seu nome abaixo para possa continuar com seu cadastro."
      {...wayOn}
    >
      <View style={styles.avatar}>
        <AvatarPicker
          size={pixelToDP(104)}
          withBorder
          backgroundColor="primaryColor"
          imageUrl={picture}
          name={name}
          onPress={choosePicture}
        />
      </View>
      <MainTextInput
        placeholder="Nome"
        iconSource={auth.userIconGreen}
        autoComplete="name"
        input={name}
        onChange={setName}
        {...lastField(wayOn)}
      />
    </AccountStep>
  );
}

const styles = StyleSheet.create({ avatar: { alignSelf: 'center' } });
