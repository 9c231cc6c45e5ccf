/*
 * Walks through the rating dialog as a user would: being asked, giving stars, then going to the
 * store or sending a message. Owner holds the score and the message, which the dialog takes as
 * pairs of a value and its setter. Sending goes through a promise that stays open until the test
 * settles it, so the time in between can be checked too. A table at the end covers the masking of
 * e-mail addresses.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { KitProviders } from '../../../../test/KitProviders';
import { BrevanoModalEvaluation, type BrevanoModalEvaluationProps } from './BrevanoModalEvaluation';
import { maskEmail } from './maskEmail';

const FAILURE = /Não foi possível enviar sua mensagem/;

/**
 * One mock serves the whole file. Only the first test counts its calls; a count in a later test
 * would include earlier ones unless Jest is set to clear mocks.
 */
const recordShowing = jest.fn();

/** Holds what the dialog's owner holds. */
function Owner(props: Partial<BrevanoModalEvaluationProps>) {
  // The props come last, so a test can replace any of these defaults.
  return (
    <BrevanoModalEvaluation
      visible
      onClose={() => {}}
      scoreState={useState(0)}
      messageState={useState('')}
      handleContact={async () => {}}
      redirectToStore={() => {}}
      email="mariana@example.com"
      evaluationStoreEnableEvaluationModal
      evaluationStoreSetShownEvaluationModal={recordShowing}
      evaluationStoreGetCacheEvaluationData={async () => {}}
      {...props}
    />
  );
}

const show = (props: Partial<BrevanoModalEvaluationProps> = {}) =>
  render(<Owner {...props} />, { wrapper: KitProviders });
const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.press(button(name));

function rate(stars: string) {
  fireEvent.press(screen.getByRole('radio', { name: stars }));
  press('Confirmar');
}

const write = (message: string) =>
  fireEvent.changeText(screen.getByPlaceholderText('Escreva aqui sua avaliação'), message);

/** A message on its way, whose end the test decides. */
function delivery() {
  // The promise runs its function at once, so this empty one is replaced before arrive or fail can
  // call it.
  let settle: (error?: Error) => void = () => {};
  const answer = new Promise<void>((resolve, reject) => {
    settle = (error) => (error ? reject(error) : resolve());
  });
  return {
    handleContact: jest.fn(() => answer),
    // Settling inside act lets the dialog draw its answer before the test goes on.
    arrive: () => act(async () => settle()),
    fail: () => act(async () => settle(new Error('No connection'))),
  };
}

describe('rating dialog', () => {
  it('shows, and records that it does, only when the user may be asked', () => {
    const onClose = jest.fn();
    // Although visible is true, nothing is drawn when asking isn't allowed, and the dialog itself
    // asks its owner to close it.
    show({ onClose, evaluationStoreEnableEvaluationModal: false });
    expect(screen.toJSON()).toBeNull();
    expect(onClose).toHaveBeenCalledTimes(1);
    expect(recordShowing).not.toHaveBeenCalled();

    // From here on, screen looks at this second render, no longer at the first.
    show();
    expect(screen.getByText('Como está sua experiência com o Orvalen Smartwatches?')).toBeOnTheScreen();
    expect(recordShowing).toHaveBeenCalledTimes(1);
    expect(button('Confirmar')).toBeDisabled();
  });

  it('leads a happy user to the store and closes', () => {
    const [redirectToStore, onClose] = [jest.fn(), jest.fn()];
    show({ redirectToStore, onClose });
    // Four stars lead to the store, while three, in the next test, lead to a message: together
    // they fix the border between the two ways.
    rate('4 estrelas');
    expect(screen.queryByPlaceholderText('Escreva aqui sua avaliação')).toBeNull();
    press('Avaliar na loja');
    expect(redirectToStore).toHaveBeenCalledTimes(1);
    expect(onClose).toHaveBeenCalledTimes(1);
  });

  it('thanks for a message once it has arrived', async () => {
    const { handleContact, arrive } = delivery();
    show({ handleContact });
    rate('3 estrelas');
    expect(button('Enviar')).toBeDisabled();
    write('O relógio desconecta');
    press('Enviar');
    // The button is disabled while the message is on its way, so a second press can't send it
    // again. The thanks have to wait for the promise.
    expect(button('Enviar')).toBeDisabled();
    expect(screen.queryByText('Obrigado pela sua avaliação!')).toBeNull();
    await arrive();
    expect(screen.getByText('Obrigado pela sua avaliação!')).toBeOnTheScreen();
    expect(handleContact).toHaveBeenCalledTimes(1);
  });

  it('says that a message could not be sent and keeps it', async () => {
    const { handleContact, fail } = delivery();
    show({ handleContact });
    rate('1 estrela');
    write('O relógio desconecta');
    press('Enviar');
    await fail();
    expect(screen.getByText(FAILURE)).toBeOnTheScreen();
    expect(screen.getByDisplayValue('O relógio desconecta')).toBeOnTheScreen();
    expect(button('Enviar')).toBeEnabled();
  });

  // The first message settles only after the dialog was closed, opened again and given a new
  // rating and text. Neither thanks nor a failure from the first round may then disturb the
  // second.
  it.each(['arrive', 'fail'] as const)(
    'starts anew after it was closed, whatever becomes of its message (%s)',
    async (end) => {
      const message = delivery();
      show({ handleContact: message.handleContact });
      rate('1 estrela');
      write('O relógio desconecta');
      press('Enviar');
      press('talvez depois');
      // The same Owner is drawn again, not a new one, so its state outlives the closing and the
      // fresh start has to come from the dialog. The props given to show are gone, so
      // handleContact is the default from here on.
      screen.rerender(<Owner visible={false} />);
      screen.rerender(<Owner />);
      rate('2 estrelas');
      write('Outra mensagem');
      await message[end]();
      expect(screen.getByDisplayValue('Outra mensagem')).toBeOnTheScreen();
      expect(screen.queryByText(FAILURE)).toBeNull();
    },
  );
});

// Of the eight letters of "carolina" three stay and five become stars. A name of just three
// letters is hidden whole, as keeping three would show all of it.
it.each([
  ['carolina@example.com', 'car*****@example.com'],
  ['ana@example.com', '***@example.com'],
])('hides the end of the name in %s', (email, expected) => {
  expect(maskEmail(email)).toBe(expected);
});
