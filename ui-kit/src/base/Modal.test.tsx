import { act, render, screen } from '@testing-library/react-native';
import { Modal } from './Modal';
import { system } from './system';
import { Text } from './Text';

it('opens a window on an iPhone when the one before it is gone, and one of its own at once', () => {
  jest.useFakeTimers();
  jest.replaceProperty(system, 'isIos', true);
  const windows = (isAsking: boolean) => (
    <>
      <Modal visible={isAsking}>
        <Text>Excluir?</Text>
        <Modal>
          <Text>Escolha</Text>
        </Modal>
      </Modal>
      <Modal visible>
        <Text>Excluindo</Text>
      </Modal>
    </>
  );
  render(windows(true));
  expect(screen.getByText('Excluir?')).toBeOnTheScreen();
  expect(screen.getByText('Escolha')).toBeOnTheScreen();
  expect(screen.queryByText('Excluindo')).toBeNull();
  screen.rerender(windows(false));
  act(() => jest.advanceTimersByTime(100));
  expect(screen.queryByText('Excluir?')).toBeNull();
  expect(screen.getByText('Excluindo')).toBeOnTheScreen();
});
