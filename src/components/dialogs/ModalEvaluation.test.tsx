/*
 * Takes the rating dialog from one star to a written complaint, against the simulated backend and
 * under fake timers. Each case first sets how `/evaluation` behaves, then lets `complain` fill in
 * and send the form, and finally moves time on to look at the request, the thanks and the toast.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import { BrevanoToast, hideToast } from 'ui-kit';
import { Store, useUserContext } from '@/container';
import { apiV4 } from '@/core/backend/client';
import { Login } from '@/core/backend/Login';
import { crashReporting } from '@/platform/services/crashReporting';
import { KitProviders } from '../../../test/KitProviders';
import { pass } from '../../../test/time';
import { ModalEvaluation } from './ModalEvaluation';

const EMAIL = 'demo@orvalen.example';
const THANKS = 'Obrigado pela sua avaliação!';

/**
 * Set whenever `User` renders, which lets a test call the store's actions from outside the
 * component tree.
 */
let user: ReturnType<typeof useUserContext>;

function User() {
  user = useUserContext();
  return null;
}

async function complain() {
  // `visible` is false, so it is `forceShowModal` alone that brings the dialog up.
  render(
    <KitProviders>
      <Store>
        <User />
        <ModalEvaluation visible={false} forceShowModal onClose={() => {}} />
        <BrevanoToast />
      </Store>
    </KitProviders>,
  );
  // Has to come after `render`, since `user` is unset until `User` has rendered. Inside `act` the
  // login reaches the dialog before the first press.
  await act(async () => user.actions.login(await Login.signIn(EMAIL, 'Orvalen2026')));
  fireEvent.press(screen.getByRole('radio', { name: '1 estrela' }));
  fireEvent.press(screen.getByRole('button', { name: 'Confirmar' }));
  fireEvent.changeText(screen.getByPlaceholderText('Escreva aqui sua avaliação'), 'O relógio desconecta');
  fireEvent.press(screen.getByRole('button', { name: 'Enviar' }));
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation(() => {});
  backend.recover();
});

afterEach(() => {
  hideToast();
  jest.useRealTimers();
});

it('sends an unhappy user’s message with what support needs to know, and thanks once it has arrived', async () => {
  const post = jest.spyOn(apiV4, 'post');
  // The answer takes 20 seconds: after 10 there must be no thanks yet, and after 25 it has
  // arrived, with time to spare for the toast's own delay of 500 ms.
  backend.disturb({ path: '/evaluation', delay: 20000 });
  await complain();
  await pass(10000);
  expect(screen.queryByText(THANKS)).toBeNull();
  await pass(15000);
  // No watch is paired in this test, hence the model `null` in the metadata, and a single star
  // must be written in the singular.
  expect(post).toHaveBeenCalledWith(
    '/evaluation',
    {
      subject: expect.stringMatching(/^Popup de avaliação do aplicativo - /),
      body: 'O relógio desconecta',
      reply_to: EMAIL,
      metadata: expect.stringMatching(
        /^Usuário: .*\nEmail: demo@orvalen\.example\nBundle: .*\nModelo Celular: .*\nSistema Operacional: .*\nModelo de Relógio: null\nFirmware: .*\nVersão do Aplicativo: [\d.]+\nPontuação da Avaliação: 1 estrela$/,
      ),
    },
    expect.anything(),
  );
  expect(screen.getByText(THANKS)).toBeOnTheScreen();
  expect(screen.getByText('Comentário enviado com sucesso!')).toBeOnTheScreen();
});

it('thanks nobody for a message that was not sent', async () => {
  const report = jest.spyOn(crashReporting, 'recordError');
  backend.disturb({ path: '/evaluation', status: 500 });
  await complain();
  await pass(10000);
  expect(screen.queryByText(THANKS)).toBeNull();
  expect(screen.queryByText('Comentário enviado com sucesso!')).toBeNull();
  // The text has to survive the failure, so that the user can send it again without retyping.
  expect(screen.getByDisplayValue('O relógio desconecta')).toBeOnTheScreen();
  expect(report).toHaveBeenCalledTimes(1);
});
