/*
 * Asks for the password of the account whose address was entered before, and signs in with it. The
 * typed text and its refusal live in `entry`, the request comes from `usePasswordSignIn`, and
 * `wayOn` joins the two for the arrow and the field. After a success nothing here navigates, since
 * the hook hands the user to `loginAfterLastUser`. The other ways out are back, to change the
 * address, and the code screen, for a forgotten password.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import type { FieldHandle } from 'ui-kit';
import { pixelToDP, Touchable, useTheme } from 'ui-kit/base';
import { help } from '@/assetsV2/help';
import { navigation as arrows } from '@/assetsV2/navigation';
import { MainPasswordInput, SingleLineCardWithButton } from '@/components';
import { GreyText2 } from '@/components/screen/texts';
import { useAuthContext } from '@/container';
import type { PreAuthRoutesParams } from '@/navigation/params';
import { AccountStep } from '../shared/AccountStep';
import { useEntry } from '../shared/useEntry';
import { lastField } from '../shared/wayOn';
import { usePasswordSignIn } from './usePasswordSignIn';

export function LoginPasswordEntry() {
  const { palette } = useTheme();
  // "Trocar" goes back one screen, whereas a forgotten password replaces this one, so that going
  // back from the code screen doesn't lead here again.
  const navigation = useNavigation<NativeStackNavigationProp<PreAuthRoutesParams>>();
  // The e-mail step stored the address here before it led on, and it is read afresh at each
  // render.
  const { loginFlowData } = useAuthContext().data;
  const entry = useEntry();
  // Lets the refusal below put the cursor back into the field.
  const field = useRef<FieldHandle>(null);
  // Called on a 401 only. Other failures don't mark the password as wrong; they are left to the
  // modal that `AccountStep` shows for the request.
  const request = usePasswordSignIn(() => {
    entry.refuse();
    field.current?.focus();
  });
  // Whatever isn't empty may be sent. The rules on length and digits are for choosing a new
  // password and aren't applied here, so the backend alone judges this one.
  const wayOn = { canContinue: entry.typed !== '', onContinue: () => request.send(entry.typed) };

  return (
    <AccountStep
      title="Agora, digite sua senha de acesso"
      text="Digite sua senha para continuar com o acesso ao Orvalen Smartwatches, caso não se lembre, toque em “Esqueci minha senha”"
      {...wayOn}
      request={request}
    >
      <SingleLineCardWithButton
        iconSource={help.email}
        email={loginFlowData.current.email}
        labelText="Trocar"
        buttonTextColor={palette.primaryColor}
        onPress={() => navigation.goBack()}
      />
      <MainPasswordInput
        placeholder="Senha"
        autoComplete="current-password"
        input={entry.typed}
        onChange={entry.enter}
        hasError={entry.isRefused}
        errorText="Senha incorreta."
        forwardedRef={field}
        {...lastField(wayOn)}
      />
      <Touchable
        onPress={() => navigation.replace('LoginCodeConfirmationEntry', { type: 'recover-password' })}
        style={styles.forgotten}
      >
        <GreyText2>Esqueci minha senha</GreyText2>
        <Image source={arrows.forwardArrowGreen} resizeMode="contain" style={styles.arrow} />
      </Touchable>
    </AccountStep>
  );
}

const styles = StyleSheet.create({
  forgotten: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: pixelToDP(8),
    paddingVertical: pixelToDP(8),
  },
  arrow: { width: pixelToDP(16), height: pixelToDP(16) },
});
