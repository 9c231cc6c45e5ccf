/*
 * Mounts several dialogs at once, emits the app's close event and counts whose callback runs.
 */
import { act, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../test/KitProviders';
import { appEventEmitter, CLOSE_MODAL_APP_EVENT } from './appEvents';
import { BaseModal } from './BaseModal';
import { ChoiceModal } from './ChoiceModal';

it('asks the owners of all open dialogs, and of no other, to close them when the app says so', () => {
  const [closeFirst, closeSecond, closeHidden] = [jest.fn(), jest.fn(), jest.fn()];
  // The flag swaps the roles: true shows the first two and hides the third, false does the
  // reverse. The callbacks are mocks, so the event itself closes nothing and only a rerender
  // changes what is visible.
  const dialogs = (isOpen: boolean) => (
    <>
      <BaseModal isVisible={isOpen} closeCallback={closeFirst} title="First" />
      <ChoiceModal isVisible={isOpen} closeCallback={closeSecond} title="Second" choices={[]} value={0} />
      <BaseModal isVisible={!isOpen} closeCallback={closeHidden} title="Hidden" />
      <BaseModal isVisible title="Can't be closed" />
    </>
  );
  const callClosers = () => act(() => appEventEmitter.emit(CLOSE_MODAL_APP_EVENT));
  const calls = () => [closeFirst, closeSecond, closeHidden].map(({ mock }) => mock.calls.length);

  render(dialogs(true), { wrapper: KitProviders });
  callClosers();
  expect(calls()).toEqual([1, 1, 0]);
  // Now only the third count may rise, from 0 to 1; the first two stay at 1 because a hidden
  // dialog no longer answers.
  screen.rerender(dialogs(false));
  callClosers();
  expect(calls()).toEqual([1, 1, 1]);
  // Without a closeCallback a dialog sits through both events and stays open.
  expect(screen.getByText("Can't be closed")).toBeOnTheScreen();
});
