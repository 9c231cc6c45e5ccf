/*
 * Checks which banners appear for a given state of the phone, in what cases one hides another, and
 * when they come and go. Each test starts from a phone on which nothing is amiss and names just
 * what differs. Fake timers move the waiting times, and the banners on screen are read back as a
 * list of types.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { system } from '../../base';
import { BrevanoBanners, type BrevanoBannersProps } from './BrevanoBanners';
import { BANNERS } from './banners';
import { FINE_PHONE } from './finePhone';

const no = async () => false;

type Changes = Partial<BrevanoBannersProps>;
/**
 * Changes are laid over `FINE_PHONE` afresh each time and do not add up: `change({})` puts
 * everything right again.
 */
const banners = (changes: Changes) => <BrevanoBanners {...FINE_PHONE} {...changes} />;
/**
 * The async `act` also lets settled promises take effect, which is why `show` and `change` pass 0
 * milliseconds: the answers about access arrive that way.
 */
const pass = (milliseconds: number) => act(async () => jest.advanceTimersByTime(milliseconds));
const show = async (changes: Changes) => {
  render(banners(changes), { wrapper: KitProviders });
  await pass(0);
};
const change = async (changes: Changes) => {
  screen.rerender(banners(changes));
  await pass(0);
};
/**
 * The types come in the order of `BANNERS`, so the expected lists must follow it; the order on
 * screen is not checked.
 */
const shown = () => BANNERS.filter(({ text }) => screen.queryByText(text)).map(({ type }) => type);

describe('status banners', () => {
  beforeEach(() => {
    jest.useFakeTimers();
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  it.each<[string, Changes, string[]]>([
    ['nothing is amiss', {}, []],
    ['the adapter has not reported', { bluetoothStatus: undefined, pairStateIsDisconnected: true }, []],
    ['the watch is away', { pairStateIsDisconnected: true }, ['Disconnected']],
    [
      'Bluetooth is off and not permitted',
      { bluetoothStatus: 'off', hasBluetoothPermissions: false, pairStateIsDisconnected: true },
      ['BluetoothDisabled'],
    ],
    [
      'location is off and not permitted',
      { isLocationEnabled: false, hasLocationPermissions: false, pairStateIsDisconnected: true },
      ['LocationDisabled'],
    ],
    [
      'permissions are missing',
      {
        hasBluetoothPermissions: false,
        hasLocationPermissions: false,
        checkIsNotificationServiceEnabled: no,
        isIgnoringBatteryOptimizations: no,
      },
      ['BluetoothPermission', 'LocationPermission', 'NotificationPermission', 'BatteryPermission'],
    ],
  ])('when %s', async (_, changes, expected) => {
    await show(changes);
    expect(shown()).toEqual(expected);
  });

  it('keep to what the Bluetooth switch last said', async () => {
    await show({ bluetoothStatus: 'off' });
    // "unauthorized" says nothing about the switch, so the earlier "off" still holds and a second
    // banner joins the first. "on" then clears the first.
    await change({ bluetoothStatus: 'unauthorized' });
    expect(shown()).toEqual(['BluetoothDisabled', 'BluetoothPermission']);
    await change({ bluetoothStatus: 'on', hasBluetoothPermissions: false });
    expect(shown()).toEqual(['BluetoothPermission']);
  });

  it('tell of a lost network only when it stays away, and of its return a second later', async () => {
    // Each wait of 900 milliseconds is cut short by a change, and the time starts anew: the banner
    // appears after 1000 milliseconds without a break, not after 900 + 900. The return of the
    // network has to last just as long.
    await show({ netIsConnected: null });
    await pass(900);
    await change({ netIsConnected: true });
    await pass(900);
    await change({ netIsConnected: false });
    await pass(900);
    expect(shown()).toEqual([]);
    await pass(100);
    expect(shown()).toEqual(['Internet']);
    await change({ netIsConnected: true });
    await pass(900);
    expect(shown()).toEqual(['Internet']);
    await pass(100);
    expect(shown()).toEqual([]);
  });

  it('ask for access again when the user comes back to the app, and stay as they are when that fails', async () => {
    await show({ isIgnoringBatteryOptimizations: no });
    // A refused answer is neither yes nor no, so the banner from the first answer has to remain.
    await change({ appStateVisible: false, isIgnoringBatteryOptimizations: () => Promise.reject() });
    expect(shown()).toEqual(['BatteryPermission']);
    await change({});
    expect(shown()).toEqual([]);
  });

  it('ask for no access on iOS', async () => {
    // Set before the render so that the first look at the system already finds iOS. Elsewhere
    // these two answers bring up two banners.
    jest.replaceProperty(system, 'isIos', true);
    await show({ isIgnoringBatteryOptimizations: no, checkIsNotificationServiceEnabled: no });
    expect(shown()).toEqual([]);
  });

  it('stay closed until the user leaves the screen', async () => {
    const onPressDisconnectedBanner = jest.fn();
    const away = { pairStateIsDisconnected: true, onPressDisconnectedBanner };
    await show(away);
    fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
    // The cause goes away and comes back, yet the banner stays closed; losing the focus is what
    // lets it appear again. The press on its link text then shows that it also works again.
    await change({});
    await change(away);
    expect(shown()).toEqual([]);
    await change({ ...away, isFocused: false });
    await change(away);
    fireEvent.press(screen.getByText('Conectar'));
    expect(onPressDisconnectedBanner).toHaveBeenCalledTimes(1);
  });
});
