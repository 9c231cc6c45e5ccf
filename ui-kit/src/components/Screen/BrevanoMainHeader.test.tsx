/*
 * Checks when the tooltip of the header's settings button comes and goes. Each test renders the
 * header through show, moves the fake clock with pass and, where props change, renders header
 * again into the same tree so that state and timers live on.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoMainHeader, type BrevanoMainHeaderProps } from './BrevanoMainHeader';

/**
 * The flag stands before the props, so a test can still turn the button off.
 */
const header = (props: BrevanoMainHeaderProps) => <BrevanoMainHeader showSettingsButton {...props} />;
const show = (props: BrevanoMainHeaderProps) => render(header(props), { wrapper: KitProviders });
/**
 * Inside act, so that state set by a timer is rendered before the next check.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

describe('tooltip of the settings button', () => {
  beforeEach(() => {
    jest.useFakeTimers();
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  it('shows for five seconds, also when the settings are opened meanwhile', () => {
    const openSettings = jest.fn();
    show({ labelTooltipSettings: 'Ajuste sua meta', onSettingsButtonPress: openSettings });
    pass(4999);
    fireEvent.press(screen.getByRole('button', { name: 'Configurações' }));
    expect(openSettings).toHaveBeenCalledTimes(1);
    expect(screen.getByText('Ajuste sua meta')).toBeOnTheScreen();
    pass(1);
    expect(screen.queryByText('Ajuste sua meta')).toBeNull();
  });

  it('hides at a press, and a new one then has five seconds of its own', () => {
    show({ labelTooltipSettings: 'Ajuste sua meta' });
    pass(3000);
    fireEvent.press(screen.getByText('Ajuste sua meta'));
    expect(screen.queryByText('Ajuste sua meta')).toBeNull();
    screen.rerender(header({ labelTooltipSettings: 'Ligue o monitoramento' }));
    // The first tooltip's timer had 2000 ms left when it was pressed away; if it still ran, it
    // would hide this one too early.
    pass(4999);
    expect(screen.getByText('Ligue o monitoramento')).toBeOnTheScreen();
    pass(1);
    expect(screen.queryByText('Ligue o monitoramento')).toBeNull();
  });

  it('does not show for a button that comes later', () => {
    show({ labelTooltipSettings: 'Ajuste sua meta', showSettingsButton: false });
    // The label is the same as before and only the button is new, which is no occasion for the
    // tooltip.
    screen.rerender(header({ labelTooltipSettings: 'Ajuste sua meta' }));
    expect(screen.getByRole('button', { name: 'Configurações' })).toBeOnTheScreen();
    expect(screen.queryByText('Ajuste sua meta')).toBeNull();
  });
});
