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
  const isContentReachable = () => screen.queryByText('Abra as configurações') !== null;
  const pressTitle = () => fireEvent.press(screen.getByRole('button', { name: 'Android' }));

  expect(isContentReachable()).toBe(false);
  pressTitle();
  expect(isContentReachable()).toBe(true);
  pressTitle();
  expect(isContentReachable()).toBe(false);
  expect(onPress).toHaveBeenCalledTimes(2);
});
