/*
 * Checks when a dialog mounts, keeps and drops its content, and which presses reach its callbacks.
 * Each test mounts a dialog with `show`, hands it new properties with `change` and moves a fake
 * clock with `pass`. The times are chosen around the 300 milliseconds that a dialog takes to slide
 * away.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { KitProviders } from '../../../../test/KitProviders';
import { Modal, Text } from '../../base';
import { BrevanoBaseModal, type BrevanoBaseModalProps } from './BrevanoBaseModal';

/** Reads its first value only when it is mounted, as pickers do. */
function Picker({ value }: { value: string }) {
  // Later values are ignored, so the text tells whether this is still the same instance.
  const [first] = useState(value);
  return <Text>{`chosen ${first}`}</Text>;
}

type Props = Partial<BrevanoBaseModalProps> & { isVisible: boolean };

/**
 * The label stands after the spread, so a test can't override it, while it can override the footer
 * type.
 */
const dialog = (props: Props) => <BrevanoBaseModal footerType="vertical" {...props} aria-label="Pergunta" />;
const show = (props: Props) => render(dialog(props), { wrapper: KitProviders });
/**
 * Replaces all properties: what isn't repeated here is gone, as the title is after `change({
 * isVisible: false })`.
 */
const change = (props: Props) => screen.rerender(dialog(props));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

describe('dialog', () => {
  beforeEach(() => {
    // Must come before the first drawing, so that the dialog's timer runs on the fake clock.
    jest.useFakeTimers();
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  it('slides away with what it last showed, deaf to its button and the back action, then drops its content', () => {
    const answer = jest.fn();
    const handlers = { onPressPrimaryButton: answer, closeCallback: answer };
    show({ isVisible: true, title: 'Excluir?', primaryButtonLabel: 'Sim', ...handlers });
    change({ isVisible: false, title: '', primaryButtonLabel: '', ...handlers });
    // One millisecond short of the end: 299 + 1 = 300.
    pass(299);
    expect(screen.getByText('Excluir?')).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: 'Sim' }));
    // The handler is withdrawn while the dialog closes, hence the optional call.
    screen.UNSAFE_getByType(Modal).props.onRequestClose?.();
    expect(answer).not.toHaveBeenCalled();
    pass(1);
    expect(screen.toJSON()).toBeNull();
  });

  it('mounts its content anew at each opening', () => {
    show({ isVisible: true, children: <Picker value="7" /> });
    change({ isVisible: false });
    pass(300);
    change({ isVisible: true, children: <Picker value="8" /> });
    expect(screen.getByText('chosen 8')).toBeOnTheScreen();
  });

  it('stays when it is opened again while it closes, however often it is drawn meanwhile', () => {
    show({ isVisible: true, children: <Picker value="7" /> });
    change({ isVisible: false });
    pass(200);
    change({ isVisible: true, children: <Picker value="8" /> });
    // Far beyond the 100 milliseconds that were left, so a timer that survived the reopening would
    // show.
    pass(1000);
    expect(screen.getByText('chosen 7')).toBeOnTheScreen();
  });

  it('closes on time although it is drawn again while it closes', () => {
    show({ isVisible: true, title: 'Excluir?' });
    change({ isVisible: false });
    pass(200);
    change({ isVisible: false });
    // 200 + 100 = 300; had the second drawing restarted the timer, 200 would still be missing.
    pass(100);
    expect(screen.toJSON()).toBeNull();
  });

  it.each([
    ['the close icon', {}, 1],
    ['the backdrop', {}, 1],
    ['the backdrop', { shouldCloseBackDrop: false }, 0],
    ['the back action', { shouldCloseBackDrop: false }, 1],
  ])('only asks to be closed: %s %p', (way, props, calls) => {
    const closeCallback = jest.fn();
    show({ isVisible: true, title: 'Excluir?', closeCallback, ...props });
    if (way === 'the close icon') fireEvent.press(screen.getByRole('button', { name: 'Fechar' }));
    if (way === 'the backdrop') fireEvent.press(screen.getByTestId('brevano-base-modal-backdrop'));
    if (way === 'the back action') fireEvent(screen.getByTestId('brevano-base-modal'), 'requestClose');
    // The callback leaves `isVisible` alone, so the dialog has to outlast any slide.
    pass(1000);
    expect(closeCallback).toHaveBeenCalledTimes(calls);
    expect(screen.getByText('Excluir?')).toBeOnTheScreen();
  });

  it('offers no way to close it without a callback', () => {
    show({ isVisible: true, title: 'Atualizando' });
    expect(screen.queryByRole('button', { name: 'Fechar' })).toBeNull();
    fireEvent.press(screen.getByTestId('brevano-base-modal-backdrop'));
  });
});
