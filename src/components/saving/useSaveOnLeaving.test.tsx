/*
 * Leaves a small settings screen with a changed draft, once for each way of saving in `WAYS`, with
 * real navigation, the real toast and fake timers. Pressing "Back" calls the function from
 * `useSaveOnLeaving`, which raises the toast; `set` stands in for the store and is reached only
 * once the toast has gone without an undo. The tests move the clock with `pass`, then compare the
 * route, the draft, the calls of `set` and the text on screen. The later tests cover the wording
 * of outcomes, signing out, slow uploads, leaving the app and leaving without changes.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AppState, type AppStateStatus, DeviceEventEmitter } from 'react-native';
import { BrevanoToast, hideToast } from 'ui-kit';
import { Text } from 'ui-kit/base';
import { sleep } from '@/core/async';
import { forgetToken } from '@/core/backend/client';
import { KitProviders } from '../../../test/KitProviders';
import { pass } from '../../../test/time';
import { useBlockBackButtonOnFocus } from '../leaving/useBlockBackButtonOnFocus';
import { useCloseScreen } from '../leaving/useCloseScreen';
import { useSaveOnLeaving } from './useSaveOnLeaving';

const set = jest.fn();
const onError = jest.fn();

interface Editor {
  restore: () => void;
  closeScreen: () => void;
}
/**
 * Partial, so that a way names just what differs from the `getChanges` and `save` that `Settings`
 * passes first.
 */
type Options = Partial<Parameters<typeof useSaveOnLeaving<string>>[0]>;

/** The ways in which the app's screens save. */
const WAYS = {
  'most watch settings': () => ({}),
  'do not disturb, sedentarism': () => ({ title: 'Salvando', onUndo: () => set('old') }),
  'order of the home cards': ({ restore, closeScreen }) => ({
    staysOpen: true,
    // Closes only after `set` has resolved: a rejection skips `closeScreen`, and the user keeps
    // the screen with his new order.
    save: async (order) => {
      await set(order);
      closeScreen();
    },
    onUndo: restore,
  }),
  goals: ({ closeScreen }) => ({
    staysOpen: true,
    // Closes as soon as saving has begun, yet returns the promise, without which a later failure
    // would go untold.
    save: (goals) => {
      const saving = set(goals);
      closeScreen();
      return saving;
    },
  }),
  profile: ({ closeScreen }) => ({
    staysOpen: true,
    isWithoutWatch: true,
    // `finally` closes the screen on success and failure alike, and still passes a rejection on to
    // be told.
    save: (profile) => set(profile).finally(closeScreen),
    onUndo: closeScreen,
  }),
  'name of an exercise': ({ restore, closeScreen }) => ({
    staysOpen: true,
    // Ends like the profile, but its `onError` hears of the failure instead of a toast telling it.
    save: (name) => set(name).finally(closeScreen),
    onUndo: restore,
    onError,
  }),
} satisfies Record<string, (editor: Editor) => Options>;

type Way = keyof typeof WAYS;

function Settings({ way }: { way: Way }) {
  const [draft, setDraft] = useState('old');
  const closeScreen = useCloseScreen();
  const leave = useSaveOnLeaving({
    getChanges: () => (draft === 'old' ? undefined : draft),
    save: set,
    ...WAYS[way]({ restore: () => setDraft('old'), closeScreen }),
  });
  // The phone's back button takes the same way out as the one on screen.
  useBlockBackButtonOnFocus(leave);
  return (
    <>
      <Text testID="draft">{draft}</Text>
      <Text role="button" onPress={() => setDraft('new')}>
        Change
      </Text>
      <Text role="button" onPress={leave}>
        Back
      </Text>
    </>
  );
}

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

function openSettings(way: Way) {
  render(
    <KitProviders>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Home">{() => null}</Stack.Screen>
          <Stack.Screen name="Device">{() => null}</Stack.Screen>
          <Stack.Screen name="Settings">{() => <Settings way={way} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
      <BrevanoToast />
    </KitProviders>,
  );
  // Puts two screens below the settings: going back once ends on "Device", and once too often on
  // "Home", which `seen` answers with false.
  act(() =>
    navigation.reset({ index: 2, routes: [{ name: 'Home' }, { name: 'Device' }, { name: 'Settings' }] }),
  );
}

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pressPhonesBack = () => act(() => DeviceEventEmitter.emit('hardwareBackPress'));

/** The value in the open screen, or "closed" once it has gone back, by one screen only. */
function seen() {
  const route = navigation.getCurrentRoute()?.name;
  return route === 'Settings' ? screen.getByTestId('draft').props.children : route === 'Device' && 'closed';
}

async function leaveWithChanges(way: Way) {
  openSettings(way);
  press('Change');
  press('Back');
  await pass();
}

beforeEach(() => {
  jest.useFakeTimers();
});

afterEach(async () => {
  act(hideToast);
  // Runs out the timers of toasts and unfinished saves, so that none reaches the next test.
  await pass(60000);
  jest.useRealTimers();
});

const DIFFERENCES: {
  way: Way;
  title: string;
  /** What the user sees beside the toast, after its "Desfazer", while it is saved, and when that has failed. */
  seenThen: [string, string, string, string];
  sentByUndo?: string;
  /**
   * Set where `onError` takes the failure, so that no toast with the reason is expected.
   */
  failureIsTold?: 'to the screen below';
}[] = [
  { way: 'most watch settings', title: 'Salvando...', seenThen: ['closed', 'closed', 'closed', 'closed'] },
  {
    way: 'do not disturb, sedentarism',
    title: 'Salvando',
    seenThen: ['closed', 'closed', 'closed', 'closed'],
    sentByUndo: 'old',
  },
  { way: 'order of the home cards', title: 'Salvando...', seenThen: ['new', 'old', 'new', 'new'] },
  { way: 'goals', title: 'Salvando...', seenThen: ['new', 'new', 'closed', 'closed'] },
  { way: 'profile', title: 'Salvando...', seenThen: ['new', 'closed', 'new', 'closed'] },
  {
    way: 'name of an exercise',
    title: 'Salvando...',
    seenThen: ['new', 'old', 'new', 'closed'],
    failureIsTold: 'to the screen below',
  },
];

describe.each(DIFFERENCES)(
  'leaving with changes: $way',
  ({ way, title, seenThen, sentByUndo, failureIsTold }) => {
    const [besideToast, undone, saving, failed] = seenThen;

    it('can be undone', async () => {
      await leaveWithChanges(way);
      expect(screen.getByText(title)).toBeOnTheScreen();
      expect(seen()).toBe(besideToast);
      press('Desfazer');
      await pass(5000);
      expect(seen()).toBe(undone);
      // An undo may itself send something: one way writes the old value back, while the others
      // must leave `set` uncalled.
      expect(set.mock.calls.flat()).toEqual(sentByUndo ? [sentByUndo] : []);
      expect(screen.queryByText(/salv/i)).toBeNull();
    });

    it('saves what was there on leaving, once', async () => {
      // The promise's executor runs synchronously, so `fail` is assigned before anything can call
      // it.
      let fail!: (reason: string) => void;
      set.mockReturnValueOnce(
        new Promise((_, reject) => {
          fail = reject;
        }),
      );
      await leaveWithChanges(way);
      // A second way out while the toast shows must be ignored. Where the screen has closed
      // already, this press would act on the screen below instead.
      if (besideToast !== 'closed') pressPhonesBack();
      // The toast lasts 3000 ms: at 2999 nothing may have been sent, and the one millisecond more
      // sends it.
      await pass(2999);
      expect(set).not.toHaveBeenCalled();
      await pass(1);
      expect(seen()).toBe(saving);
      // A rejection with a text is shown as it stands, in place of the general failure message.
      fail('Sem conexão');
      await pass();
      expect(seen()).toBe(failed);
      // One call, though back may have been pressed twice.
      expect(set.mock.calls).toEqual([['new']]);
      expect(Boolean(screen.queryByText('Sem conexão'))).toBe(!failureIsTold);
      expect(onError).toHaveBeenCalledTimes(failureIsTold ? 1 : 0);
    });
  },
);

it.each([
  ['it is saved', async () => {}, 'Salvo com sucesso!'],
  ['the store says that it is not', async () => false, 'Não foi possível salvar. Tente novamente.'],
  ['the backend says why it is not', () => Promise.reject('Horário inválido'), 'Horário inválido'],
  ['it fails without a reason', () => Promise.reject(), 'Não foi possível salvar. Tente novamente.'],
  [
    'the watch module fails',
    () => Promise.reject(new Error('GATT 133')),
    'Não foi possível salvar. Tente novamente.',
  ],
  [
    'the watch never answers',
    () => new Promise(() => {}),
    'O relógio ainda não confirmou a alteração. Verifique se ele está conectado.',
  ],
])('says so when %s', async (_, answer, text) => {
  set.mockImplementationOnce(answer);
  await leaveWithChanges('most watch settings');
  await pass(3000);
  // Just the answer that never comes needs this: its text appears when the 15000 ms for confirming
  // run out, counted from the end of the toast.
  if (!screen.queryByText(text)) await pass(15000);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

it.each([
  ['saved', async () => forgetToken()],
  ['refused', () => Promise.reject(forgetToken())],
])('tells nobody that it was %s once its user has signed out', async (_, answer) => {
  // The token is forgotten while saving is under way, so the session has ended before the outcome
  // could be told.
  set.mockImplementationOnce(answer);
  await leaveWithChanges('most watch settings');
  await pass(3000);
  expect(set).toHaveBeenCalled();
  expect(screen.queryByText(/salv/i)).toBeNull();
});

it('blames no watch for an upload that takes its time', async () => {
  set.mockImplementationOnce(() => sleep(30000));
  await leaveWithChanges('profile');
  await pass(3000);
  // Stops one millisecond short of the 30000 ms upload, well past the 15000 ms after which a save
  // that involves the watch counts as unconfirmed.
  await pass(29999);
  expect(seen()).toBe('new');
  expect(screen.queryByText(/relógio/)).toBeNull();
  await pass(1);
  expect(screen.getByText('Salvo com sucesso!')).toBeOnTheScreen();
});

it('saves at once when the user leaves the app', async () => {
  // Spied on before the screen opens, so that listeners added from then on are collected.
  const listen = jest.spyOn(AppState, 'addEventListener');
  await leaveWithChanges('most watch settings');
  const tell = (state: AppStateStatus) =>
    act(() => {
      for (const [, hear] of listen.mock.calls) hear(state);
    });
  // "inactive" isn't leaving yet, so the toast keeps waiting; "background" ends the wait.
  tell('inactive');
  expect(set).not.toHaveBeenCalled();
  tell('background');
  await pass();
  // Sent without the toast's 3000 ms having passed.
  expect(set.mock.calls).toEqual([['new']]);
});

it('closes one screen, silently, when nothing has changed, however often back is pressed', async () => {
  openSettings('most watch settings');
  // One `act` around both presses keeps a render from coming between them, as with a quick double
  // press.
  act(() => {
    press('Back');
    press('Back');
  });
  await pass();
  expect(seen()).toBe('closed');
  expect(screen.queryByText(/salv/i)).toBeNull();
});
