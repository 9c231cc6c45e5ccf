/*
 * Drives the whole tab bar through its accessible roles and names: the tabs, the fan of the quick
 * activity, the return from the settings and the saving of a new choice. The props are mocks that
 * change nothing by themselves, so each test plays the parent and rerenders with other props. Fake
 * timers hold the animations and toasts in the test's hands.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { useShownToast } from '../Toast/toastDisplay';
import { BrevanoTabBar, type BrevanoTabBarProps } from './BrevanoTabBar';

const navigation = { emit: jest.fn(), navigate: jest.fn() };
const startActivity = jest.fn();
const saveNewQuickActivity = jest.fn();

/**
 * Home is the open tab. Only two of the screens have a route, which leaves the history tab without
 * one.
 */
const PROPS: BrevanoTabBarProps = {
  bottomTabBarProps: {
    state: {
      index: 0,
      routes: [
        { key: 'home-1', name: 'Home' },
        { key: 'device-1', name: 'Device' },
      ],
    },
    navigation,
  },
  deviceInfoModel: 'Moto G54',
  isMinimalMenuMode: false,
  appStateVisible: true,
  isFocused: true,
  currentQuickActivity: 'Corrida',
  exercisesList: [{ NAME: 'Bike' }, { NAME: 'Corrida' }],
  isGpsErrorVisible: false,
  setIsGpsErrorVisible: jest.fn(),
  openPermissionsSettings: jest.fn(),
  requestStartActivity: jest.fn(),
  startActivity,
  navigateToQuickActivityGoals: jest.fn(),
  saveNewQuickActivity,
  checkSyncIsOngoing: () => false,
};

const bar = (changes: Partial<BrevanoTabBarProps>) => <BrevanoTabBar {...PROPS} {...changes} />;
const show = (changes: Partial<BrevanoTabBarProps> = {}) => render(bar(changes), { wrapper: KitProviders });
/**
 * Starts from PROPS again and not from the last props, so change({}) brings the app back to the
 * foreground and takes back earlier changes.
 */
const change = (changes: Partial<BrevanoTabBarProps>) => screen.rerender(bar(changes));
/**
 * Finds no button that is hidden from accessibility, so a button of the fan can be pressed only
 * while the fan is open.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));

describe('tab bar', () => {
  beforeEach(() => {
    jest.useFakeTimers();
    // The tab reads defaultPrevented from the answer to emit, so the mock has to return an object.
    navigation.emit.mockReturnValue({ defaultPrevented: false });
  });

  afterEach(() => {
    // Lets what is still pending finish on the fake clock, before the real one returns.
    act(() => jest.runAllTimers());
    jest.useRealTimers();
  });

  // The columns are the behaviour, the tab's name, whether a listener prevents the default, the
  // route key that the event is sent to and the screen that is opened. Whole call lists are
  // compared, so a second event or navigation would fail too.
  it.each([
    ['opens a screen', 'Dispositivo', false, 'device-1', 'Device'],
    ['leaves the way to a listener that wants it', 'Dispositivo', true, 'device-1', undefined],
    ['only tells of a press on the open screen', 'Início', false, 'home-1', undefined],
    ['does nothing without its screen', 'Histórico', false, undefined, undefined],
  ])('%s: %s', (_, name, defaultPrevented, target, opened) => {
    navigation.emit.mockReturnValue({ defaultPrevented });
    show();
    fireEvent.press(screen.getByRole('tab', { name }));
    expect(navigation.emit.mock.calls.map(([event]) => event.target)).toEqual(target ? [target] : []);
    expect(navigation.navigate.mock.calls).toEqual(
      opened ? [['MainTab', { screen: opened }, { merge: true, pop: true }]] : [],
    );
  });

  it('has nothing to exercise with while there is no watch', () => {
    show({ isMinimalMenuMode: true });
    expect(screen.getAllByRole('tab')).toHaveLength(3);
    expect(screen.queryByRole('button')).toBeNull();
  });

  it.each([{ appStateVisible: false }, { isFocused: false }])('folds its fan up at %p', (away) => {
    show();
    press('Exercício rápido');
    // This press leaves the fan open, so it is the loss of the foreground or of the focus that
    // folds it up.
    press('Meta');
    expect(screen.getByRole('button', { name: 'Meta' })).toBeOnTheScreen();
    change(away);
    // The check comes after the return, since the fan must not spring open again by itself.
    change({});
    expect(screen.queryByRole('button', { name: 'Meta' })).toBeNull();
  });

  it('starts the exercise once when the user comes back from the settings', () => {
    show({ isGpsErrorVisible: true });
    press('Continuar com permissão');
    // The press only closes the dialog; nothing starts before the app has been away and come back.
    expect(PROPS.setIsGpsErrorVisible).toHaveBeenCalledWith(false);
    change({ appStateVisible: false });
    expect(startActivity).not.toHaveBeenCalled();
    change({});
    // A second round trip must not start the exercise again.
    change({ appStateVisible: false });
    change({});
    expect(startActivity).toHaveBeenCalledTimes(1);
  });

  it('lets the quick activity be changed only while no sync runs', () => {
    show({ checkSyncIsOngoing: () => true });
    press('Exercício rápido');
    press('Editar');
    expect(screen.queryByText('Editar exercício rápido')).toBeNull();
    // The refused press left the fan open, so "Editar" can be pressed again without opening it
    // first.
    change({});
    press('Editar');
    expect(screen.getByText('Editar exercício rápido')).toBeOnTheScreen();
  });

  it.each([
    ['Salvo com sucesso!', 'was saved', async () => true],
    ['Não foi possível salvar', 'was not saved', async () => false],
    ['Não foi possível salvar', 'failed to be saved', () => Promise.reject(new Error('offline'))],
  ])('says "%s" when the quick activity %s', async (title, _, save) => {
    saveNewQuickActivity.mockImplementation(save);
    show();
    press('Exercício rápido');
    press('Editar');
    fireEvent.press(screen.getByRole('radio', { name: 'Bike' }));
    press('Salvar');
    // A second press must not save twice.
    press('Salvar');
    // Lets the promise of the save settle, after which the toast is set.
    await pass(0);
    expect(saveNewQuickActivity.mock.calls).toEqual([['Bike']]);
    // The hook runs in a tree of its own, so it sees the toast only because that is kept outside
    // the rendered bar.
    expect(renderHook(useShownToast).result.current?.title).toBe(title);
  });
});
