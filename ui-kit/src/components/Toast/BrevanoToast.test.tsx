/*
 * Drives toasts as an app does: the helpers of `toastCustom` write to the store of `toastDisplay`,
 * and the mounted `BrevanoToast` draws what that store holds. The first suite checks what pressing
 * a toast's button sets off. The second adds dialogs and steps a fake clock by the millisecond, to
 * check when a toast ends and how long the tap shield stays. The shown toast is module state that
 * outlives an unmounted tree, so a test has to clear it or let its time run out.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { KitProviders } from '../../../../test/KitProviders';
import { GestureRoot, Text } from '../../base';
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
        // The new toast needs a button here: with one it replaces the pressed toast at once
        // instead of waiting behind it. `pressToastButton` then finds another toast shown than the
        // one pressed and skips `hideToast`, which would take "Restaurado" away.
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
    // Replaces the success at once, as that one has no button; behind a toast with a button the
    // error would wait.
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
    // The clock stands at 1000 + 1999 = 2999 ms, one short of `visibilityTime`. The timer belongs
    // to the store and not to the component, so moving between windows doesn't start it anew.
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
  ])('no touch reaches anything at first, when %s', (_, change) => {
    // Opening the dialog raises the shield too, so its 300 ms have to pass before `change` can be
    // seen to raise it again.
    screen.rerender(app(true));
    act(() => toastCustomSuccess({ title: 'Salvando...', buttonText: 'Desfazer' }));
    pass(300);
    expect(screen.queryByTestId('tap-shield')).toBeNull();
    change();
    pass(299);
    expect(screen.getByTestId('tap-shield')).toBeOnTheScreen();
    pass(1);
    expect(screen.queryByTestId('tap-shield')).toBeNull();
    // Two of the cases leave their toast standing, and the store would carry it into the next
    // test. After the press of its button there is none left, and this does nothing.
    act(hideToast);
  });

  // The columns are the milliseconds between taps, the distance of the later taps from the first,
  // and the time of the tap that gets through. At a pace of 280 the tap at 280 is lost and the one
  // at 560 counts; at 600 and 10 away, six are lost and the seventh counts, at 7 × 600 = 4200.
  it.each([
    ['elsewhere, as soon as the dialog stands', 300, 40, 300],
    ['elsewhere at the second try, however early the first', 280, 40, 560],
    ['on the spot after a pause', 700, 0, 700],
    ['on the spot without a pause, but not without end', 600, 10, 4200],
  ])('who has opened a dialog by a tap can press %s', (_, pace, distance, expected) => {
    function tap(text: string, pageY: number) {
      const touched = screen.getByText(text);
      // Tells the place of the touch before the press, which is sent without coordinates.
      fireEvent(touched, 'startShouldSetResponderCapture', { nativeEvent: { pageX: 200, pageY } });
      fireEvent.press(touched);
    }
    const answer = jest.fn();
    const dialog = (isVisible: boolean) => (
      <GestureRoot>
        <Text onPress={() => screen.rerender(dialog(true))}>Avaliar</Text>
        <BrevanoBaseModal
          isVisible={isVisible}
          title="Avaliar?"
          footerType="vertical"
          primaryButtonLabel="Sim"
          onPressPrimaryButton={answer}
        />
        <BrevanoToast />
      </GestureRoot>
    );
    screen.rerender(dialog(false));
    tap('Avaliar', 600);
    let time = 0;
    // The limit makes a dialog that never answers fail the expectation below instead of looping
    // forever.
    while (!answer.mock.calls.length && time < 10_000) {
      pass(pace);
      time += pace;
      tap('Sim', 600 + distance);
    }
    expect(time).toBe(expected);
  });
});
