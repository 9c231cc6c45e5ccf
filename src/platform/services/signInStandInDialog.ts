import { Alert } from 'react-native';

const PERSON = 'bia.ramos@orvalen.example';

const answerTo = (title: string, message: string, answers: Record<string, string>) =>
  new Promise<string>((resolve) => {
    const buttons = Object.entries(answers).map(([text, value]) => ({ text, onPress: () => resolve(value) }));
    Alert.alert(title, message, buttons);
  });

/** The e-mail address of whoever signs in, or how the attempt ends without anybody. */
export const askWho = (provider: string) =>
  answerTo(`Entrar com ${provider}`, `Simulação: quem entra é ${PERSON}.`, {
    Cancelar: 'cancelled',
    Falhar: 'failed',
    Entrar: PERSON,
  });

/** "allowed", "refused", or "cancelled" of whoever turns back without an answer. */
export const askConsent = () =>
  answerTo('Conectar ao Strava', 'Simulação: o aplicativo pede para enviar suas atividades.', {
    Voltar: 'cancelled',
    Recusar: 'refused',
    Autorizar: 'allowed',
  });
