import { Alert } from 'react-native';

const PERSON = 'bia.ramos@orvalen.example';

/** The e-mail address of whoever signs in, or how the attempt ends without anybody. */
export const askWho = (provider: string) =>
  new Promise<string>((resolve) => {
    const answer = (text: string, value: string) => ({ text, onPress: () => resolve(value) });
    Alert.alert(`Entrar com ${provider}`, `Simulação: quem entra é ${PERSON}.`, [
      answer('Cancelar', 'cancelled'),
      answer('Falhar', 'failed'),
      answer('Entrar', PERSON),
    ]);
  });
