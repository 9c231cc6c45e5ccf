/*
 * Tests of the device tab for a signed-in user, run against a simulated watch and backend. A table
 * says which cards each model shows, and the tests compare it with the texts on the screen.
 * Further groups press cards, switches and choosers while the watch is connected, away, syncing or
 * in a firmware update, and follow what is opened, said or sent to the watch. The last ones cover
 * the notice of a lost watch, the battery and the copied support details.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { BrevanoToast, hideToast } from 'ui-kit';
import { system } from 'ui-kit/base';
import { general } from '@/assetsV2/general';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import { deviceConnectStates } from '@/bridge/codes';
import { usePairingContext, useSyncHandlerContext, useUserContext } from '@/container';
import { DEVICE } from '@/core/capabilities';
import { DEVICE_MODEL, DEVICE_MODELS, type DeviceModel } from '@/core/constants/deviceModels';
import type { LoggedUser } from '@/core/loggedUser';
import { copyText } from '@/platform/copyText';
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { Permission } from '@/watch/PermissionChecks';
import { freshPhone } from '../../../../test/freshPhone';
import { flip, navigation, showSignedIn, switchNames } from '../../../../test/showSignedIn';
import { pass, passInSteps, SECOND } from '../../../../test/time';
import { Device } from './Device';

jest.mock('@/platform/copyText');

const { watch } = globalThis.simulator;
const { SELA_SPORT, KOVA, KOVA_VESK_GPS, TARN, KOVA_VESK_PIRO, NONE } = DEVICE_MODEL;

const Stack = createNativeStackNavigator();

/**
 * Prepares the state first and shows the tab last. Signing in needs a model, so for no watch KOVA
 * is paired and then disconnected; as this happens before Device mounts, the tab starts without a
 * watch instead of losing one. The user is logged in again to set the gender. The two other routes
 * are blank and exist just so that navigation has a target.
 */
async function open(model: DeviceModel | null, gender: LoggedUser['gender'] = 'Feminino') {
  const app = await showSignedIn(model ?? KOVA, () => ({
    pairing: usePairingContext(),
    user: useUserContext(),
    sync: useSyncHandlerContext(),
  }));
  // Handed to the tests as well, for losing the watch while the tab is in view. It lets no time
  // pass by itself, so a test can look at the moment right after.
  const unpair = () => act(async () => app.now().pairing.actions.disconnectDevice());
  if (!model) await unpair();
  await act(async () =>
    app.now().user.actions.login({ ...(app.now().user.data.loggedUser as LoggedUser), gender }),
  );
  await app.show(
    <>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Device" component={Device} />
        {['DeviceStack', 'FirstPermissionsStack'].map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => null}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
      <BrevanoToast />
    </>,
  );
  await pass(SECOND);
  return { ...app, unpair };
}

/** The screen that covers the tab. */
const opened = () => navigation.getCurrentRoute()?.params;

/** Presses, and lets a dialog slide. */
async function press(name: string, role = 'button') {
  // The name is matched in full, and a role other than button is needed for the options of a
  // chooser.
  await act(async () => fireEvent.press(screen.getByRole(role, { name })));
  await passInSteps(SECOND);
}

const shows = (text: string) => screen.queryByText(text) !== null;

/** Titles and cards, from the top. A blank at the end of a card's name makes it another one. */
function shown(): string[] {
  // Reads each non-empty text in the order of rendering and drops what comes before the first
  // title, so the header doesn't count. A card must therefore hold no text besides its name, or
  // the lists differ.
  const texts = screen.getAllByText(/./).map(({ props }) => props.children);
  return texts.slice(texts.indexOf('Integração'));
}

/**
 * The order matters: a model's place in this list is its column in the table below, with no watch
 * as the last one.
 */
const MODELS = [...DEVICE_MODELS, NONE];

/** Who shows it: the models in their order, and last who has no watch. */
const TAB = {
  Integração: 'x x x x x x x x x',
  'Integrar com apps': 'x x x x x x x x x',
  Preferências: 'x x x x x x x x x',
  Notificações: 'x x x x x x x x x',
  'Levantar o pulso para ligar a tela': 'x x x - - x x - -',
  'Controle de música': '- - x x x x - x -',
  'Localizar telefone': '- - x x x x - - -',
  'Localizar telefone ': '- - - - - - - x -',
  'Não perturbe': '- x x - - x - - -',
  'Não perturbe ': '- - - x x - x - -',
  'Formato de hora': 'x x x x x x x x x',
  'Unidade de distância': '- x x x x x x x -',
  'Tempo de tela': '- - - - - - x - -',
  'Brilho de tela': '- x - - - - - - -',
  'Destaques do relógio': '- - - x x - - - -',
  Funções: 'x x x x x x x x x',
  'Troca de mostradores': '- x - - - - - - -',
  'Alerta de sedentarismo ': 'x x x - - - - x -',
  'Alerta de sedentarismo': '- - - x x x x - -',
  Alarme: 'x x x x x x x - -',
  'Controle de câmera': 'x x - - - - x x -',
  'Lembrete de água': '- - - x x - x - -',
  'Bem estar': '- - x x x x x x -',
  'Batimento automático': '- - - x x - x - -',
  'Alerta de lavar as mãos': '- - - x x - - - -',
  'Oxigenação automática': '- - - x - - - - -',
  'Estresse automático': '- - - x x - - x -',
  'Ciclo menstrual': '- - x x x x - x -',
  'Configurações de exercícios': '- x x x x x - - -',
  'Início automático de exercício': '- - - x x x - - -',
  'Configurar exercício automático': '- - - x x - - - -',
  'Exercícios no relógio': '- x x x x x - - -',
  'Definir métricas': '- - - x x - - - -',
  'Atualizar A-GPS': '- - - - - x - - -',
  'Atualizar GPS': '- - - - x - - - -',
  'Batimento máximo': '- - - x x - - - -',
  Dispositivo: 'x x x x x x x x x',
  'Atualizar relógio': 'x x x x x x x x x',
  'Resetar relógio': 'x x x x x x x x x',
  'Configuração de sincronização': 'x x x x x x x x x',
  'Desconectar relógio': 'x x x x x x x x x',
};

/**
 * The marks are separated by blanks, so column i stands at character 2 * i: the third model, index
 * 2, reads character 4. A name without an x adds nothing. The rows keep the order they are written
 * in, which is the order expected on the screen.
 */
const tabOf = (model: DeviceModel | null) =>
  Object.entries(TAB).flatMap(([name, models]) => (models[2 * MODELS.indexOf(model)] === 'x' ? name : []));

beforeEach(freshPhone);
// A toast left over would otherwise still be up when the next test begins. Hiding it updates the
// interface, hence act.
afterEach(() => act(hideToast));

// Arrays are compared in order, so a card that is missing, added or moved makes this fail. The
// user is a woman by default, and the table holds what she sees.
it.each(MODELS)('shows what belongs to the model %p', async (model) => {
  await open(model);
  expect(shown()).toEqual(tabOf(model));
});

/** The gallery has a card with its faces, the brightness is no model's, and the search has a button elsewhere. */
const WITHOUT_ROW = ['Galeria de Mostradores', 'Brilho Automático', 'Procurar relógio'];

// Guards the table itself: a feature that gains a picture must get a row or be named as an
// exception. Labels are compared exactly, including a blank at their end, and the exceptions have
// to appear in the order of DEVICE.
it('has a card for every feature with a picture', () => {
  const names = Object.values(DEVICE).flatMap(({ LABEL, ICON }) => (ICON ? LABEL : []));
  expect(names.filter((name) => !(name in TAB))).toEqual(WITHOUT_ROW);
});

// An empty list says that the gender changes nothing for that model.
it.each([
  { model: KOVA_VESK_PIRO, hidden: ['Ciclo menstrual'] },
  { model: KOVA, hidden: [] as string[] },
])('hides $hidden from a man with a $model', async ({ model, hidden }) => {
  await open(model, 'Masculino');
  expect(shown()).toEqual(tabOf(model).filter((name) => !hidden.includes(name)));
});

// The platform is switched before the tab opens. One card alone may disappear, the one whose name
// ends in a blank; its namesake without the blank belongs to other models.
it('asks nobody on iOS for the right to draw over other apps', async () => {
  jest.replaceProperty(system, 'isIos', true);
  await open(KOVA_VESK_PIRO);
  expect(shown()).toEqual(tabOf(KOVA_VESK_PIRO).filter((name) => name !== 'Localizar telefone '));
});

// A case without opens expects that nothing covers the tab, and one without says expects no
// message. While the watch is away just some cards still open; a running sync refuses with a
// message, and a firmware update refuses silently, except for the card that leads to the update.
it.each([
  { card: 'Alarme', when: 'connected', opens: { screen: 'Reminder' } },
  { card: 'Alarme', when: 'away' },
  { card: 'Integrar com apps', when: 'away', opens: { screen: 'Integrations' } },
  { card: 'Alarme', when: 'syncing', says: 'Sincronizando seus dados, aguarde um momento' },
  { card: 'Atualizar GPS', when: 'syncing', opens: { screen: 'AgpsUpdate' } },
  { card: 'Alarme', when: 'waiting for firmware' },
  {
    card: 'Atualizar relógio',
    when: 'waiting for firmware',
    opens: expect.objectContaining({ screen: 'FirmwareUpdate' }),
  },
])('takes or refuses a press: %j', async ({ card, when, opens, says }) => {
  const app = await open(KOVA_VESK_GPS);
  // This is the message of the native bridge, not the BrevanoToast that is rendered next to the
  // navigator.
  const showToast = jest.spyOn(BrevanoCore, 'showToast').mockImplementation();
  if (when === 'away') await act(async () => watch.dropConnection());
  // The update is announced by an event, as the native side would do it, and not by a change of
  // the store.
  if (when === 'waiting for firmware')
    await act(async () =>
      DeviceEventEmitter.emit('connect-state-changed', { state: deviceConnectStates.inDFU }),
    );
  // The promise is dropped on purpose: awaiting it would let act wait for the sync, which must
  // still be running when the card is pressed.
  if (when === 'syncing') await act(async () => void app.now().sync.actions.startSync());
  // Pressed directly, without the second that press lets pass, so the state just set up still
  // holds.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: card })));
  expect(opened()).toEqual(opens);
  // Compares the whole list of calls, so a message too many fails as much as a missing one.
  expect(showToast.mock.calls).toEqual(says ? [[{ message: says }]] : []);
});

it('asks for the camera before it opens it', async () => {
  await open(TARN);
  // Denied after the tab has opened and before the press, which shows that the permission is
  // checked when the card is pressed.
  jest.spyOn(Permission, 'checkCameraAndLibraryPermission').mockResolvedValue(PermissionResult.DENIED);
  await press('Controle de câmera');
  // The permission screen opens in place of the camera and receives the camera's route as its
  // params.
  expect(opened()).toEqual({
    screen: 'CameraPermission',
    params: { stackToNavigate: 'DeviceStack', screenToNavigate: 'Camera' },
  });
});

describe('a switch', () => {
  it('silences the watch for the whole day, unless the watch is away', async () => {
    await open(KOVA);
    await flip('Não perturbe');
    await pass(SECOND);
    // The simulator keeps what each setting was sent. One entry means one command, and the whole
    // day runs from 00:00 to 23:59.
    expect(watch.settings.setNotDisturb).toEqual([{ enabled: true, startHour: '00:00', endHour: '23:59' }]);

    await act(async () => watch.dropConnection());
    // This press would switch it off. That the switch is still on afterwards shows that it was
    // refused.
    await flip('Não perturbe');
    await pass(SECOND);
    expect(switchNames(true)).toContain('Não perturbe');
  });

  it('goes back when the backend refuses, and says so', async () => {
    await open(KOVA);
    // The switch may move at first. After the refused request it must be off again, with the
    // reason on the screen.
    simulator.backend.disturb({ path: '/user/settings', status: 400 });
    await flip('Não perturbe');
    await passInSteps(SECOND);
    expect(switchNames(true)).not.toContain('Não perturbe');
    expect(shows('Serviço indisponível no momento.')).toBe(true);
  });
});

describe('a chosen value', () => {
  // Goes the whole way of a user: opens the chooser, marks an option and confirms it. Nothing is
  // expected to be sent before the confirmation.
  async function choose(card: string, value: string) {
    await press(card);
    await press(value, 'radio');
    await press('Salvar');
  }

  it('reaches the watch, unless the backend refuses it', async () => {
    await open(TARN);
    await choose('Tempo de tela', '20 segundos');
    expect(shows('Salvo com sucesso!')).toBe(true);
    expect(watch.settings.setScreenTime).toEqual([20]);

    // Clears the message of the first save, so that its absence below speaks for the second one.
    await act(async () => hideToast());
    simulator.backend.disturb({ path: '/user/settings', status: 400 });
    await choose('Tempo de tela', '30 segundos');
    expect(shows('Salvo com sucesso!')).toBe(false);
    expect(shows('Serviço indisponível no momento.')).toBe(true);
    // Still the single entry from the first save: a value that the backend refuses doesn't get to
    // the watch.
    expect(watch.settings.setScreenTime).toEqual([20]);
  });

  it('is refused when no watch is there to take its brightness', async () => {
    await open(SELA_SPORT);
    await press('Brilho de tela');
    await press('25%', 'radio');
    // The connection drops while the chooser is open and the option is already marked, so the
    // check has to happen on saving.
    await act(async () => watch.dropConnection());
    await press('Salvar');
    expect(shows('O relógio não está conectado.')).toBe(true);
    // Undefined means that no brightness was ever sent, in contrast to a list with entries.
    expect(watch.settings.screenBrightness).toBeUndefined();
  });
});

describe('a watch that is no longer paired', () => {
  const LOST = 'Relógio desconectado';

  // Two dialogs must not overlap. Right after the loss the notice is held back, and once time has
  // passed the chooser is gone and the notice is there.
  it('is told of when the chooser that was open has closed', async () => {
    const { unpair } = await open(KOVA);
    await press('Formato de hora');
    await unpair();
    expect(shows(LOST)).toBe(false);
    await passInSteps(SECOND);
    expect(shows(LOST)).toBe(true);
    expect(shows('Formato 12h')).toBe(false);
  });

  // The tab is covered before the notice could appear. It must not show above the other screen,
  // nor be forgotten: it comes within half a second of returning.
  it('is told of after the tab was left at once, and seen again', async () => {
    const { unpair } = await open(KOVA);
    await unpair();
    await press('Integrar com apps');
    expect(shows(LOST)).toBe(false);
    await act(async () => navigation.goBack());
    await pass(500);
    expect(shows(LOST)).toBe(true);
  });

  it("isn't told of to the user who disconnects it himself", async () => {
    await open(KOVA);
    await press('Desconectar relógio');
    await press('Desconectar');
    // Waits longer than the other tests, so that a notice that comes late would be noticed too.
    await passInSteps(2 * SECOND);
    expect(shows('Seu relógio foi desconectado com sucesso!')).toBe(true);
    expect(shows(LOST)).toBe(false);
  });
});

// Covers both dialogs, an open chooser and the notice of a lost watch. Navigation happens from
// outside, without the dialog being closed first.
it("leaves no dialog above the screen to which a browser's step leads", async () => {
  const { unpair } = await open(KOVA);
  // Hidden elements are included, since a dialog that is still mounted but hidden from the usual
  // query would otherwise pass as gone.
  const isAbove = (text: string) => screen.queryByText(text, { includeHiddenElements: true }) !== null;
  const step = async () => {
    // The navigator's routes aren't typed here, so the name is cast to satisfy navigate.
    await act(async () => navigation.navigate('DeviceStack' as never));
    await passInSteps(SECOND);
  };
  await press('Formato de hora');
  expect(isAbove('Formato 12h')).toBe(true);
  await step();
  expect(isAbove('Formato 12h')).toBe(false);

  await act(async () => navigation.goBack());
  await unpair();
  await passInSteps(SECOND);
  expect(isAbove('Relógio desconectado')).toBe(true);
  await step();
  expect(isAbove('Relógio desconectado')).toBe(false);
});

// The values sit on the borders: 10 still has the lowest drawing and 11 the next, 100 is the last
// one shown as a percentage, and 101 stands for charging.
it.each([
  { battery: 10, Drawing: general.Battery0_10Vector, text: '10%' },
  { battery: 11, Drawing: general.Battery11_25Vector, text: '11%' },
  { battery: 100, Drawing: general.Battery76_100Vector, text: '100%' },
  { battery: 101, Drawing: general.BatteryChargingVector, text: 'Carregando...' },
])('shows a battery at $battery as $text', async ({ battery, Drawing, text }) => {
  await open(KOVA);
  await act(async () => watch.setBattery(battery));
  // Exactly one, so that the drawings of two levels can't be shown together unnoticed for the one
  // expected.
  expect(screen.UNSAFE_queryAllByType(Drawing)).toHaveLength(1);
  expect(shows(text)).toBe(true);
});

it('copies what support asks for, and tells when it could not', async () => {
  await open(KOVA);
  await press('Sobre o relógio');
  // Fails just the first copy. The button can be pressed again afterwards, which shows that the
  // dialog stays open after a failure.
  jest.mocked(copyText).mockRejectedValueOnce(new Error());
  await press('Copiar informações');
  expect(shows('Copiado com sucesso!')).toBe(false);
  expect(shows('Não foi possível copiar. Tente novamente.')).toBe(true);

  await act(async () => hideToast());
  await press('Copiar informações');
  const [text = ''] = jest.mocked(copyText).mock.lastCall ?? [];
  // Entries are compared instead of the object, because toEqual ignores the order of keys and the
  // order matters in the pasted text. The app's version must be present as null: undefined would
  // have been dropped when the text was made.
  expect(Object.entries(JSON.parse(text))).toEqual([
    ['Relógio', KOVA],
    ['Pareado em', expect.stringMatching(/^\d\d\/\d\d\/\d{4} \d\d:\d\d$/)],
    ['Versão do Firmware', '1.2.6'],
    ['Versão do APP', null],
    ['Modelo do Aparelho', 'mock'],
    ['Sistema Operacional', 'mock mock'],
  ]);
  expect(shows('Copiado com sucesso!')).toBe(true);
  // After a successful copy the dialog closes by itself.
  expect(shows('Sobre o relógio')).toBe(false);
});
