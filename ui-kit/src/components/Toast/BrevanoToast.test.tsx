import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoToast } from './BrevanoToast';
import { toastCustomError, toastCustomSuccess } from './toastCustom';
import { hideToast } from './toastDisplay';

describe('toast', () => {
  beforeEach(() => {
    render(<BrevanoToast />, { wrapper: KitProviders });
  });

  afterEach(() => act(hideToast));

  it('tells of the press of its button before it tells of its end', async () => {
    const calls: string[] = [];
    act(() =>
      toastCustomSuccess({
        title: 'Salvando...',
        buttonText: 'Desfazer',
        onPressButton: () => calls.push('undo'),
        onHide: () => calls.push('hide'),
      }),
    );
    fireEvent.press(await screen.findByRole('button', { name: 'Desfazer' }));
    expect(calls).toEqual(['undo', 'hide']);
    expect(screen.queryByText('Salvando...')).toBeNull();
  });

  it('leaves alone what the press of its button shows', async () => {
    act(() =>
      toastCustomSuccess({
        title: 'Excluindo...',
        buttonText: 'Desfazer',
        onPressButton: () => toastCustomSuccess({ title: 'Restaurado', buttonText: 'Refazer' }),
      }),
    );
    fireEvent.press(await screen.findByRole('button', { name: 'Desfazer' }));
    expect(screen.getByText('Restaurado')).toBeOnTheScreen();
  });

  it('has no button without a text for it', async () => {
    act(() => toastCustomSuccess({ title: 'Salvo com sucesso!', buttonText: '' }));
    expect(await screen.findByText('Salvo com sucesso!')).toBeOnTheScreen();
    expect(screen.queryByRole('button')).toBeNull();
    act(() => toastCustomError({ title: 'Não foi possível salvar' }));
    expect(screen.getByText('Não foi possível salvar')).toBeOnTheScreen();
  });
});
