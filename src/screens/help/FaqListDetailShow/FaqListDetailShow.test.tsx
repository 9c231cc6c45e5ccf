/*
 * Mounts the topic's screen with the store, navigation and toasts, and presses its way through the
 * feedback dialogs. The assertions look at what is posted and at which texts are on screen. A test
 * calls openTopic first, then signIn, which needs the context caught during that render, and then
 * press for each button.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import { BrevanoToast, hideToast } from 'ui-kit';
import { Store, useUserContext } from '@/container';
import { apiV4 } from '@/core/backend/client';
import { Login } from '@/core/backend/Login';
import { freshPhone } from '../../../../test/freshPhone';
import { KitProviders } from '../../../../test/KitProviders';
import { pass, passInSteps, SECOND } from '../../../../test/time';
import { FaqListDetailShow } from './FaqListDetailShow';

const Stack = createNativeStackNavigator();

const TOPIC = { idTopic: '7', topic: 'Quanto dura?', theme: 'Bateria', tags: [], content: 'Dez dias.' };
const QUESTION = 'Isso foi útil?';
const SENT = 'Enviado com sucesso!';

/**
 * Filled by the User component at each render, which lets code outside the tree call the store's
 * actions.
 */
let user: ReturnType<typeof useUserContext>;

function User() {
  user = useUserContext();
  return null;
}

async function openTopic() {
  render(
    <KitProviders>
      <Store>
        <User />
        <NavigationContainer>
          <Stack.Navigator screenOptions={{ headerShown: false }}>
            <Stack.Screen
              name="FaqListDetailShow"
              component={FaqListDetailShow}
              initialParams={{ title: 'Bateria', topic: TOPIC }}
            />
          </Stack.Navigator>
        </NavigationContainer>
        <BrevanoToast />
      </Store>
    </KitProviders>,
  );
  await pass();
}

const signIn = () =>
  act(async () => user.actions.login(await Login.signIn('demo@orvalen.example', 'Orvalen2026')));

/**
 * queryByText gives null for a missing text where getByText would throw, so absence can be checked
 * too.
 */
const shows = (text: string) => screen.queryByText(text) !== null;

/** Presses, and waits for the next dialog. */
async function press(name: string) {
  // 'Outra razão' is the one choice pressed here that is a radio button; the other names belong to
  // plain buttons.
  fireEvent.press(screen.getByRole(name.startsWith('Outra') ? 'radio' : 'button', { name }));
  // One second is more than the 500 ms that the flow leaves between two dialogs.
  await passInSteps(SECOND);
}

beforeEach(freshPhone);

afterEach(() => {
  act(hideToast);
  jest.useRealTimers();
});

// Each row holds the buttons, the posted fields besides the topic's id, and the toast. In the
// third row no radio button is pressed, so the preselected first problem is sent.
it.each([
  [['Sim'], { is_useful: true }, 'Agradecemos pela sua opinião!'],
  [['Não', 'Fechar'], { is_useful: false }, SENT],
  [['Não', 'Confirmar', 'Talvez depois'], { is_useful: false, problem: 'A informação não é clara' }, SENT],
  [
    ['Não', 'Outra razão', 'Confirmar', 'Enviar', 'Não desejo uma resposta'],
    { is_useful: false, problem: 'Outra razão', comment: '' },
    SENT,
  ],
])('sends what a user tells by %j, once, and asks him no more', async (buttons, told, thanks) => {
  await openTopic();
  expect(shows(QUESTION)).toBe(false);
  await signIn();
  // Set after signing in, so the recorded calls are those that the buttons cause.
  const post = jest.spyOn(apiV4, 'post');
  for (const button of buttons) await press(button);
  // One call in the whole list proves that the rating is not sent twice. toEqual ignores undefined
  // fields, so a missing problem or comment need not be listed.
  expect(post.mock.calls).toEqual([['/feedback/faq', { topic_id: '7', ...told }]]);
  expect([shows(thanks), shows(QUESTION)]).toEqual([true, false]);
});

it('says that a question to the support did not go out, and keeps it for another try', async () => {
  await openTopic();
  await signIn();
  const post = jest.spyOn(apiV4, 'post');
  await press('Não');
  await press('Confirmar');
  fireEvent.changeText(screen.getByPlaceholderText('Escreva aqui sua avaliação'), 'Dez dias de quê?');
  await press('Enviar');

  // An answer, but not the one that means it was sent.
  backend.disturb({ path: '/support', status: 200 });
  await press('Sim, desejo uma resposta');
  await press('Enviar');
  expect([shows('Erro ao enviar email de suporte!'), shows(SENT)]).toEqual([true, false]);

  backend.disturb({ path: '/support', delay: 20 * SECOND });
  // The failed try led back to the offer of a reply, so the same two buttons are pressed again
  // without retyping the comment.
  await press('Sim, desejo uma resposta');
  await press('Enviar');
  // The answer takes 20 seconds and press waits just one, so success must not be announced yet.
  expect(shows(SENT)).toBe(false);
  await pass(20 * SECOND);
  expect(shows(SENT)).toBe(true);
  // The rating and the failed try were posted before, hence the look at the last call. Its body
  // still ends with the comment typed before the failure.
  expect(post).toHaveBeenLastCalledWith(
    '/support',
    {
      subject: 'Avaliação do FAQ',
      body: 'Tema: Bateria\nTópico: Quanto dura?\n\nO que ocorreu: A informação não é clara\n\nDez dias de quê?',
      reply_to: 'demo@orvalen.example',
      metadata: expect.stringMatching(
        /^Usuário: Marina Duarte\nEmail: demo@orvalen\.example\nBundle: .*\n.*\n.*\n.*\nFirmware: 0\.0\.0\nVersão do Aplicativo: [\d.]+$/,
      ),
    },
    expect.anything(),
  );
});
