/*
 * Checks the order in which windows open when `isIos` is set: a second window must wait until the
 * first has had time to go. Fake timers stand for that time.
 */
import { act, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../test/KitProviders';
import { Modal } from './Modal';
import { system } from './system';
import { Text } from './Text';

const windows = (isAsking: boolean, isDeleting: boolean) => (
  <>
    <Modal aria-label="Pergunta" visible={isAsking}>
      <Text>Excluir?</Text>
      <Modal aria-label="Lista">
        <Text>Escolha</Text>
      </Modal>
    </Modal>
    <Modal aria-label="Espera" visible={isDeleting}>
      <Text>Excluindo</Text>
    </Modal>
  </>
);

it.each([
  ['it was asked for before', true],
  ['it is asked for at the same moment', false],
])('opens a window on an iPhone when the one before it is gone, also when %s', (_, isAskedForBefore) => {
  jest.useFakeTimers();
  jest.replaceProperty(system, 'isIos', true);
  render(windows(true, isAskedForBefore), { wrapper: KitProviders });
  expect(screen.getByText('Excluir?')).toBeOnTheScreen();
  // The inner window shows at once, because the content of a window has a queue of its own; in the
  // outer one's queue it would wait for ever.
  expect(screen.getByText('Escolha')).toBeOnTheScreen();
  screen.rerender(windows(false, true));
  expect(screen.queryByText('Excluir?')).toBeNull();
  expect(screen.queryByText('Excluindo')).toBeNull();
  // Without an animation the first window holds its turn for 50 ms after closing, so 100 ms are
  // enough.
  act(() => jest.advanceTimersByTime(100));
  expect(screen.getByText('Excluindo')).toBeOnTheScreen();
});
