/*
 * Presses each button of the location dialog and checks which callbacks run and in what order.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoGpsErrorModal } from './BrevanoGpsErrorModal';

describe('dialog for the location', () => {
  it.each([
    ['Continuar com permissão', ['settings', 'primary', 'close']],
    ['Continuar depois', ['secondary', 'close']],
  ])('on "%s" does %p, in this order', (button, expected) => {
    // All four callbacks write into this one list, so it records their order among each other, and
    // a callback that shouldn't run would show up as an extra entry.
    const calls: string[] = [];
    render(
      <BrevanoGpsErrorModal
        isVisible
        closeCallback={() => calls.push('close')}
        openPermissionsSettings={() => calls.push('settings')}
        onPressPrimaryButton={() => calls.push('primary')}
        onPressSecondaryButton={() => calls.push('secondary')}
      />,
      { wrapper: KitProviders },
    );
    fireEvent.press(screen.getByRole('button', { name: button }));
    expect(calls).toEqual(expected);
  });
});
