/*
 * Renders the list cards inside the kit's providers and checks their text, accessibility roles and
 * callbacks. A press or a switch only reports through `onPress`; what the card shows as on or
 * chosen changes when its owner passes new props, which `rerender` stands for here. The simple
 * card is tested the other way round, by a press that must not arrive.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoCardWithButton } from './BrevanoCardWithButton';
import { BrevanoCardWithRadioBtn } from './BrevanoCardWithRadioBtn';
import { BrevanoCardWithToggle } from './BrevanoCardWithToggle';
import { BrevanoSimpleCard } from './BrevanoSimpleCard';

const show = (card: React.ReactElement) => render(card, { wrapper: KitProviders });

describe('card with a button', () => {
  // Only undefined, null and false count as "not set" and give "Definir". The cases 0 and '' guard
  // against a plain truthiness test, which would turn both into "Definir".
  it.each([
    [undefined, 'Definir'],
    [null, 'Definir'],
    [false, 'Definir'],
    [0, '0'],
    ['', ''],
    ['5 km', '5 km'],
  ] as const)('shows the value %p as "%s"', (value, text) => {
    const onPress = jest.fn();
    show(<BrevanoCardWithButton label="Passos" value={value} onPress={onPress} />);
    // The button's accessible name joins label and shown text, so the value 0 is found as "Passos:
    // 0".
    fireEvent.press(screen.getByRole('button', { name: `Passos: ${text}` }));
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(screen.getByText(text)).toBeOnTheScreen();
  });
});

describe('card with a toggle', () => {
  it('leaves the switching to its owner, also while it is dimmed', () => {
    const onPress = jest.fn();
    show(<BrevanoCardWithToggle label="Sono" isOn={false} onPress={onPress} darkenCard darkenToggle />);
    const toggle = screen.getByRole('switch', { name: 'Sono' });
    fireEvent(toggle, 'valueChange', true);
    expect(onPress).toHaveBeenCalledTimes(1);
    // The press was reported, yet `isOn` is still false, so the switch must not have moved by
    // itself.
    expect(toggle).not.toBeChecked();
    // The same card without `onPress`: it shows the new state, but nobody can be told of a change,
    // so the switch is disabled.
    screen.rerender(<BrevanoCardWithToggle label="Sono" isOn />);
    expect(toggle).toBeChecked();
    expect(toggle).toBeDisabled();
  });
});

describe('card with a radio button', () => {
  it('is chosen by its owner only', () => {
    const onPress = jest.fn();
    show(<BrevanoCardWithRadioBtn label="15 minutos" onPress={onPress} />);
    const card = screen.getByRole('radio', { name: '15 minutos' });
    fireEvent.press(card);
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(card).not.toBeChecked();
    screen.rerender(<BrevanoCardWithRadioBtn label="15 minutos" selected />);
    expect(card).toBeChecked();
  });
});

describe('simple card', () => {
  it('lets no touch through to its second row', () => {
    const onPress = jest.fn();
    const button = <BrevanoCardWithButton value="Sim" onPress={onPress} />;
    show(<BrevanoSimpleCard componentBottom={button} />);
    fireEvent.press(screen.getByText('Sim'));
    expect(onPress).not.toHaveBeenCalled();
  });
});
