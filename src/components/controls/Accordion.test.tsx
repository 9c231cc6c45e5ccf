/*
 * Presses an accordion open and closed again, checking after each press whether its content can be
 * reached.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'ui-kit/base';
import { KitProviders } from '../../../test/KitProviders';
import { Accordion } from './Accordion';

it('shows its content while it is open, and reports every press', () => {
  const onPress = jest.fn();
  render(
    <Accordion title="Android" onPress={onPress}>
      <Text>Abra as configurações</Text>
    </Accordion>,
    { wrapper: KitProviders },
  );
  // Asks for two ways in separately: whether a query finds the text, and whether no element is
  // `inert`. Closed content must be shut to both.
  const contentReach = () => ({
    screenReader: screen.queryByText('Abra as configurações') !== null,
    keyboard: screen.UNSAFE_queryAllByProps({ inert: true }).length === 0,
  });
  const pressTitle = () => fireEvent.press(screen.getByRole('button', { name: 'Android' }));

  expect(contentReach()).toEqual({ screenReader: false, keyboard: false });
  pressTitle();
  expect(contentReach()).toEqual({ screenReader: true, keyboard: true });
  pressTitle();
  expect(contentReach()).toEqual({ screenReader: false, keyboard: false });
  // The callback is told the state that the press leads to, not the one it leaves.
  expect(onPress.mock.calls).toEqual([[true], [false]]);
});
