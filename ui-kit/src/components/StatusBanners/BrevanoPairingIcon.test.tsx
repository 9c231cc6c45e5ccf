/*
 * Exercises BrevanoPairingIcon through what a user can press and read. One table presses the
 * button in each connection state and looks at which callback ran, and a second test moves fake
 * time forward to follow the tooltip.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoPairingIcon, type BrevanoPairingIconProps } from './BrevanoPairingIcon';

const actions = { openHoldingModal: jest.fn(), openDisconnectModal: jest.fn(), startPairing: jest.fn() };

const icon = (connectionType: BrevanoPairingIconProps['connectionType']) => (
  <BrevanoPairingIcon {...actions} connectionType={connectionType} isBluetoothOff={false} />
);
const show = (type: BrevanoPairingIconProps['connectionType']) =>
  render(icon(type), { wrapper: KitProviders });

describe('pairing icon', () => {
  it.each([
    ['connected', 'Conectado', actions.openDisconnectModal],
    ['connecting', 'Conectando', actions.openHoldingModal],
    ['disconnected', 'Desconectado', actions.startPairing],
    ['bluetoothOff', 'Bluetooth desconectado', undefined],
  ] as const)('%s offers what suits it', (type, name, action) => {
    show(type);
    fireEvent.press(screen.getByRole('button', { name }));
    // Lists each mock that was called, so both a wrong callback and an extra one fail. The mocks
    // are shared by the cases, so calls left from an earlier case would show up here too.
    const called = Object.values(actions).filter(({ mock }) => mock.calls.length > 0);
    expect(called).toEqual(action ? [action] : []);
  });

  it('tells each change for five seconds, also when the last one was pressed away', () => {
    jest.useFakeTimers();
    const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
    show('connecting');
    pass(3000);
    fireEvent.press(screen.getByText('Conectando'));
    expect(screen.queryByText('Conectando')).toBeNull();
    screen.rerender(icon('connected'));
    // The first timer was due 2000 ms after this change, so text still there at 4900 ms proves
    // that it was cancelled and a full 5000 ms began anew.
    pass(4900);
    expect(screen.getByText('Conectado')).toBeOnTheScreen();
    pass(100);
    expect(screen.queryByText('Conectado')).toBeNull();
    jest.useRealTimers();
  });
});
