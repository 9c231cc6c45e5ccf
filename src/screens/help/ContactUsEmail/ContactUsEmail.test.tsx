/*
 * Fills in the contact form as a signed-in user, sends it, and checks the path it was posted to
 * and the message shown. The first table varies the backend's status while the logs are there; the
 * second varies how the watch module fails to deliver them.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { controls as backend } from 'simulator/backend/faults';
import { BrevanoToast } from 'ui-kit';
import { apiV4 } from '@/core/backend/client';
import { writtenFile } from '@/platform/files/writtenFile';
import { Smartwatch } from '@/watch/Smartwatch';
import { freshPhone } from '../../../../test/freshPhone';
import { showSignedIn } from '../../../../test/showSignedIn';
import { pass, passUntil, SECOND } from '../../../../test/time';
import { ContactUsEmail } from './ContactUsEmail';

/**
 * Keyed by the label under which each field is found. There is no e-mail, as the form doesn't ask
 * a signed-in user for it.
 */
const FIELDS = {
  'Telefone para contato': '11987654321',
  'Assunto Ex. Conexão': 'Conexão',
  'Explique com detalhes seu problema': 'O relógio desconecta.',
};

/** Answers where the message went. */
async function write() {
  const { show } = await showSignedIn('Orvalen Kova', () => null);
  await show(
    <>
      <ContactUsEmail />
      <BrevanoToast />
    </>,
  );
  // Set up after signing in, so that only requests from the form are counted. It has no mock
  // implementation, so they still reach the simulated backend.
  const post = jest.spyOn(apiV4, 'post');
  for (const [name, text] of Object.entries(FIELDS)) fireEvent.changeText(screen.getByLabelText(name), text);
  fireEvent.press(screen.getByRole('button', { name: 'Enviar' }));
  await pass(SECOND);
  return post.mock.calls.map(([path]) => path);
}

const shows = (text: string) => screen.queryByText(text) !== null;

beforeEach(freshPhone);
afterEach(() => jest.useRealTimers());

it.each([
  [204, 'Enviado com sucesso!', ''],
  [200, 'Erro ao enviar email de suporte!', 'Conexão'],
  [500, 'Serviço indisponível no momento.', 'Conexão'],
])('sends the logs along, and deletes them whatever becomes of it (%i)', async (status, told, subject) => {
  // 204 is what the backend answers undisturbed. A 200 has to count as a failure too.
  if (status !== 204) backend.disturb({ path: '/supportWithLog', status });
  const share = jest.spyOn(Smartwatch, 'shareLogs');
  expect(await write()).toEqual(['/supportWithLog']);
  expect(shows(told)).toBe(true);
  // The form is emptied only on success; otherwise the text stays for another try.
  expect(screen.getByLabelText('Assunto Ex. Conexão')).toHaveDisplayValue(subject);
  // The spy recorded the promise, which has to be awaited to get the path.
  const path = await share.mock.results[0]?.value;
  expect(path).toMatch(/OrvalenLogs\.zip$/);
  expect(writtenFile(path).exists).toBe(false);
});

it.each([
  ['there are none', async () => ''],
  ['they cannot be found', async () => '/nowhere/OrvalenLogs.zip'],
  ['the watch module is silent', () => new Promise<never>(() => {})],
  ['the watch module fails', () => Promise.reject(new Error('No logs'))],
])('sends the message without logs when %s', async (_, shareLogs) => {
  jest.spyOn(Smartwatch, 'shareLogs').mockImplementation(shareLogs);
  await write();
  const { calls } = jest.mocked(apiV4.post).mock;
  // A silent module holds the message back until `writeLogArchive` loses patience after 10
  // seconds, so one second isn't enough here.
  await passUntil(() => calls.length > 0);
  expect(calls.map(([path]) => path)).toEqual(['/support']);
  await pass(SECOND);
  expect(shows('Enviado com sucesso!')).toBe(true);
});
