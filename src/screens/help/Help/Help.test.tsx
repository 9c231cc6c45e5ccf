/*
 * Opens the help centre for a signed-in user with a simulated watch and checks what it requests,
 * lists and opens. Backend answers are mocked where a test depends on their content. Such mocks
 * are set before openHelp, because the screen may load its data as soon as it appears.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { HelpCenter } from '@/core/backend/HelpCenter';
import { buildSettings } from '@/core/buildSettings';
import { freshPhone } from '../../../../test/freshPhone';
import { navigation, showSignedIn } from '../../../../test/showSignedIn';
import { pass, passInSteps, SECOND } from '../../../../test/time';
import { Help } from './Help';

const Stack = createNativeStackNavigator();

async function openHelp({ isConnected = true } = {}) {
  const { show } = await showSignedIn('Kova Vesk GPS', () => undefined);
  if (!isConnected) {
    // The connection must drop before the screen mounts, since Help reads the model just once, for
    // its initial state.
    await act(async () => simulator.watch.dropConnection());
    await passInSteps(SECOND);
  }
  // The empty Tutorials screen gives the navigation a target whose params can be read.
  await show(
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Help" component={Help} />
      <Stack.Screen name="Tutorials">{() => null}</Stack.Screen>
    </Stack.Navigator>,
  );
  await passInSteps(SECOND);
}

const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

beforeEach(async () => {
  await freshPhone();
  jest.replaceProperty(buildSettings, 'ENV', 'qa');
});

it('asks which watch it is about unless one is connected', async () => {
  await openHelp({ isConnected: false });
  expect(screen.queryByText('Fale com a gente')).toBeNull();
  // Watches from the moment before the choice, so the one recorded call comes from pressing
  // 'Tarn', whose slug is 'otarn'.
  const getFaq = jest.spyOn(HelpCenter, 'getFaq');
  await press('Tarn');
  await pass(SECOND);
  expect(getFaq.mock.calls).toEqual([['otarn']]);
  expect(screen.getByText('Como podemos te ajudar hoje, Marina?')).toBeOnTheScreen();
});

/**
 * With zero questions the theme is empty; the topics' contents do not matter here.
 */
const theme = (name: string, orderTheme: number, questions = 1) => ({
  theme: name,
  orderTheme,
  topics: Array.from({ length: questions }, () => ({
    idTopic: '1',
    topic: '',
    theme: name,
    tags: [],
    content: '',
  })),
});

// 'Nada' comes first by order but has no questions, so 2, 3 and 4 are shown. The 10 of 'Água'
// would precede them if orders were compared as text. With nothing but an empty theme the section
// is missing.
it.each([
  {
    themes: [theme('Sono', 4), theme('GPS', 3), theme('Nada', 1, 0), theme('Bateria', 2), theme('Água', 10)],
    shown: ['Bateria', 'GPS', 'Sono'],
  },
  { themes: [theme('Sono', 1, 0)], shown: undefined },
])('lists the first themes that have questions: $shown', async ({ themes, shown }) => {
  jest.spyOn(HelpCenter, 'getFaq').mockResolvedValue(themes);
  await openHelp();
  // Takes the texts in the order of rendering; those between the section's heading and its button
  // are the theme names. A missing heading gives -1 and so undefined.
  const texts = screen.getAllByText(/./).map(({ props }) => props.children);
  const start = texts.indexOf('Principais dúvidas');
  expect(start < 0 ? undefined : texts.slice(start + 1, texts.indexOf('Ver todas as dúvidas'))).toEqual(
    shown,
  );
});

it('opens the tutorials whose videos can be played', async () => {
  // The second link has the same last part but another host, so the host decides whether a
  // tutorial is kept. For the first, that last part becomes the video's id.
  jest.spyOn(HelpCenter, 'getTutorialsBySlug').mockResolvedValue([
    { name: 'Pulseira', link: 'https://youtu.be/SkVqJ1SGeL0' },
    { name: 'Bateria', link: 'https://videos.example/SkVqJ1SGeL0' },
  ]);
  await openHelp();
  await press('Vídeos tutoriais');
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'Tutorials',
    params: { tutorialsList: [{ name: 'Pulseira', id: 'SkVqJ1SGeL0' }] },
  });
});

// The '!' must arrive as %21, which encodeURIComponent would leave as it is. An empty number must
// open nothing.
it.each([
  [
    '5511900000000',
    'https://chat.example/send?phone=5511900000000&text=Oi%2C%20tudo%20bem%3F%20Preciso%20de%20ajuda%21',
  ],
  ['', undefined],
])('begins a chat with the number that the support has: "%s"', async (phone_number, address) => {
  jest.replaceProperty(buildSettings, 'WHATSAPP_URL', 'https://chat.example');
  jest.spyOn(HelpCenter, 'getContacts').mockResolvedValue({ phone_number });
  // Both Linking calls are replaced, so no real address is opened and the recorded calls tell the
  // result.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await openHelp();
  await press('Fale com a gente');
  await press('Whatsapp');
  await pass(SECOND);
  expect(openURL.mock.calls).toEqual(address ? [[address]] : []);
});
