/*
 * Drives `useDeleteWithUndo` through a two-item list and the real toast, on fake timers, once for
 * each way of deleting in `WAYS`. A press on an item raises the toast, `pass` moves the clock, and
 * the tests then compare what is still listed with what `onServer` was asked to delete.
 * `DIFFERENCES` holds what sets the ways apart, above all the moment from which a second deletion
 * is accepted.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { BrevanoToast, hideToast } from 'ui-kit';
import { Text } from 'ui-kit/base';
import { sleep } from '@/core/async';
import { KitProviders } from '../../../test/KitProviders';
import { pass } from '../../../test/time';
import { useDeleteWithUndo } from './useDeleteWithUndo';

const onServer = jest.fn();

/** The ways in which the app's lists delete. */
const WAYS = {
  exercises: { title: 'Excluindo', deletedTitle: 'Excluido com sucesso' },
  messages: { title: 'Excluído com sucesso!' },
  alarms: { title: 'Excluido com sucesso!', dropsAtOnce: true },
};
type Way = keyof typeof WAYS;

function List({ way }: { way: Way }) {
  // The wider type lets both optional fields be read, though no entry of `WAYS` has the two
  // together.
  const { dropsAtOnce = false, ...titles }: { title: string; deletedTitle?: string; dropsAtOnce?: boolean } =
    WAYS[way];
  const [items, setItems] = useState(['A', 'B']);
  const { deleteWithUndo } = useDeleteWithUndo();

  function onDelete(item: string) {
    // Filters the list as it is at that moment, since two deletions may overlap and neither may
    // bring back the other's item.
    const drop = () => setItems((all) => all.filter((own) => own !== item));
    if (dropsAtOnce) drop();
    deleteWithUndo({
      ...titles,
      remove: async () => {
        // A rejection skips the `drop` below, so the item stays listed and can be pressed again.
        await onServer(item);
        drop();
      },
      onUndo: dropsAtOnce ? () => setItems(items) : undefined,
    });
  }

  return items.map((item) => (
    <Text key={item} role="button" onPress={() => onDelete(item)}>
      {item}
    </Text>
  ));
}

const show = (way: Way) =>
  render(
    <KitProviders>
      <List way={way} />
      <BrevanoToast />
    </KitProviders>,
  );

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const listed = () => screen.queryAllByText(/^[AB]$/).map((item) => item.props.children);

beforeEach(() => {
  jest.useFakeTimers();
});

afterEach(async () => {
  act(hideToast);
  // Lets timers that a test left pending run out before the real clock returns.
  await pass(60000);
  jest.useRealTimers();
});

const DIFFERENCES: {
  way: Way;
  listedBesideToast: string[];
  saidWhenDeleted?: string;
  nextMayBegin: string;
}[] = [
  {
    way: 'exercises',
    listedBesideToast: ['A', 'B'],
    saidWhenDeleted: 'Excluido com sucesso',
    nextMayBegin: 'when deleted',
  },
  { way: 'messages', listedBesideToast: ['A', 'B'], nextMayBegin: 'when the toast has gone' },
  { way: 'alarms', listedBesideToast: ['B'], nextMayBegin: 'at once' },
];

describe.each(DIFFERENCES)(
  'deleting from a list: $way',
  ({ way, listedBesideToast, nextMayBegin, saidWhenDeleted }) => {
    it('can be undone, and done again', async () => {
      show(way);
      press('A');
      await pass();
      expect(screen.getByText(WAYS[way].title)).toBeOnTheScreen();
      expect(listed()).toEqual(listedBesideToast);
      press('Desfazer');
      await pass(5000);
      expect(listed()).toEqual(['A', 'B']);
      // Five seconds have passed since the undo, longer than the toast's three, so a late deletion
      // would have shown up here.
      expect(onServer).not.toHaveBeenCalled();

      press('A');
      await pass(3000);
      expect(onServer.mock.calls).toEqual([['A']]);
      expect(listed()).toEqual(['B']);
      expect(screen.queryByText(/exclu/i)?.props.children).toBe(saidWhenDeleted);
    });

    it.each([
      ['the toast shows', 1000, ['at once']],
      ['the first is being deleted', 4000, ['at once', 'when the toast has gone']],
      ['the first is deleted', 6000, ['at once', 'when the toast has gone', 'when deleted']],
    ])('heeds a second one in its time: while %s', async (_, moment, begins) => {
      // With 3000 ms of toast before these 2000 ms, A is deleted at 5000: the moments 1000, 4000
      // and 6000 fall beside the toast, during the deletion and after it.
      onServer.mockImplementationOnce(() => sleep(2000));
      show(way);
      press('A');
      await pass(moment);
      press('B');
      await pass(10000);
      expect(onServer.mock.calls.flat()).toEqual(begins.includes(nextMayBegin) ? ['A', 'B'] : ['A']);
    });
  },
);

it('says so when it fails, and can be tried again', async () => {
  // Rejecting without a reason brings up the hook's own failure text; the second attempt succeeds,
  // as only one rejection is queued.
  onServer.mockRejectedValueOnce(undefined);
  show('exercises');
  press('A');
  await pass(3000);
  expect(screen.getByText('Não foi possível excluir. Tente novamente.')).toBeOnTheScreen();
  press('A');
  await pass(3000);
  expect(listed()).toEqual(['B']);
});
