import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { pixelToDP, Touchable, useTheme } from 'ui-kit/base';
import { help } from '@/assetsV2/help';
import { navigation as arrows } from '@/assetsV2/navigation';
import { MainPasswordInput, SingleLineCardWithButton } from '@/components';
import { GreyText2 } from '@/components/screen/texts';
import { useAuthContext, useUserContext } from '@/container';
import { useLogoutHelper } from '@/container/useLogoutHelper';
import { Analytics } from '@/core/Analytics';
import { SIGN_IN_PROVIDER } from '@/core/constants/account';
import type { PreAuthRoutesParams } from '@/navigation/params';
import { AccountStep } from '../shared/AccountStep';
import { useRequest } from '../shared/useRequest';

export function LoginPasswordEntry() {
  const { palette } = useTheme();
  const navigation = useNavigation<NativeStackNavigationProp<PreAuthRoutesParams>>();
  const { data, actions } = useAuthContext();
  const { getLatestLegalData } = useUserContext().actions;
  const { loginAfterLastUser } = useLogoutHelper();
  const [password, setPassword] = useState('');
  const [isWrong, setIsWrong] = useState(false);
  const request = useRequest();

  async function signIn() {
    data.loginFlowData.current.password = password;
    const user = await actions.signIn();
    loginAfterLastUser(user).catch(() => {});
    getLatestLegalData().catch(() => {});
    Analytics.Login(SIGN_IN_PROVIDER.EMAIL);
  }

  const submit = () => request.send(signIn, { 401: () => setIsWrong(true) });

  return (
    <AccountStep
      title="Agora, digite sua senha de acesso"
      text="Digite sua senha para continuar com o acesso ao Orvalen Smartwatches, caso não se lembre, toque em “Esqueci minha senha”"
      canContinue={password !== ''}
      onContinue={submit}
      request={request}
    >
      <SingleLineCardWithButton
        iconSource={help.email}
        email={data.loginFlowData.current.email}
        labelText="Trocar"
        buttonTextColor={palette.primaryColor}
        onPress={() => navigation.goBack()}
      />
      <MainPasswordInput
        placeholder="Senha"
        autoComplete="current-password"
        input={password}
        onChange={(typed) => {
          setPassword(typed);
          setIsWrong(false);
        }}
        hasError={isWrong}
        errorText="Senha incorreta."
        onSubmitEditing={() => password && submit()}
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
