import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { KitProviders } from '../../../../test/KitProviders';
import { Text } from '../../base';
import { BrevanoBaseModal, type BrevanoBaseModalProps } from './BrevanoBaseModal';

/** Reads its first value only when it is mounted, as pickers do. */
function Picker({ value }: { value: string }) {
  const [first] = useState(value);
  return <Text>{`chosen ${first}`}</Text>;
}

const dialog = (props: BrevanoBaseModalProps) => <BrevanoBaseModal footerType="vertical" {...props} />;
const show = (props: BrevanoBaseModalProps) => render(dialog(props), { wrapper: KitProviders });
const change = (props: BrevanoBaseModalProps) => screen.rerender(dialog(props));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

describe('dialog', () => {
  beforeEach(() => {
    jest.useFakeTimers();
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  it('slides away with what it last showed and its handlers, then drops its content', () => {
    const [save, saveNothing] = [jest.fn(), jest.fn()];
    show({ isVisible: true, title: 'Excluir?', primaryButtonLabel: 'Sim', onPressPrimaryButton: save });
    change({ isVisible: false, title: '', primaryButtonLabel: '', onPressPrimaryButton: saveNothing });
    pass(299);
    expect(screen.getByText('Excluir?')).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: 'Sim' }));
    expect(save).toHaveBeenCalledTimes(1);
    expect(saveNothing).not.toHaveBeenCalled();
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
    pass(1000);
    expect(screen.getByText('chosen 7')).toBeOnTheScreen();
  });

  it('closes on time although it is drawn again while it closes', () => {
    show({ isVisible: true, title: 'Excluir?' });
    change({ isVisible: false });
    pass(200);
    change({ isVisible: false });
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
