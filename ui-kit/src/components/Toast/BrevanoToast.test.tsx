import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoBaseModal } from '../BaseModal/BrevanoBaseModal';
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

describe('above a dialog', () => {
  const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  const app = (isAsking: boolean, isAskingMore = false) => (
    <>
      <BrevanoBaseModal isVisible={isAsking} title="Avaliar?" footerType="vertical" primaryButtonLabel="Sim">
        <BrevanoBaseModal isVisible={isAskingMore} title="Mesmo?" />
      </BrevanoBaseModal>
      <BrevanoToast />
    </>
  );

  beforeEach(() => {
    jest.useFakeTimers();
    render(app(false), { wrapper: KitProviders });
  });

  afterEach(() => {
    jest.useRealTimers();
  });

  it('a toast moves into the uppermost window and back, and ends once, on time', () => {
    const onHide = jest.fn();
    act(() => toastCustomSuccess({ title: 'Salvando...', visibilityTime: 3000, onHide }));
    pass(1000);
    screen.rerender(app(true, true));
    expect(within(screen.getByLabelText('Mesmo?')).getByText('Salvando...')).toBeOnTheScreen();
    expect(screen.getAllByText('Salvando...')).toHaveLength(1);
    screen.rerender(app(false));
    pass(1999);
    expect(screen.getByText('Salvando...')).toBeOnTheScreen();
    expect(onHide).not.toHaveBeenCalled();
    pass(1);
    expect(screen.queryByText('Salvando...')).toBeNull();
    pass(5000);
    expect(onHide).toHaveBeenCalledTimes(1);
  });

  it.each([
    ['its button is pressed and it stays', () => fireEvent.press(screen.getByText('Sim'))],
    ['the button of a toast is pressed', () => fireEvent.press(screen.getByText('Desfazer'))],
    [
      'it goes at once with its screen',
      () =>
        screen.rerender(
          <>
            {false}
            <BrevanoToast />
          </>,
        ),
    ],
  ])('taps are taken until the user pauses, when %s', (_, change) => {
    screen.rerender(app(true));
    act(() => toastCustomSuccess({ title: 'Salvando...', buttonText: 'Desfazer' }));
    pass(700);
    expect(screen.queryByTestId('tap-shield')).toBeNull();
    change();
    pass(400);
    act(() => screen.getByTestId('tap-shield').props.onResponderGrant());
    pass(400);
    expect(screen.getByTestId('tap-shield')).toBeOnTheScreen();
    pass(100);
    expect(screen.queryByTestId('tap-shield')).toBeNull();
    act(hideToast);
  });
});
