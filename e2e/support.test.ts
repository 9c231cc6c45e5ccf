/*
 * Drives the app's help and its contact form in a browser page, each test in an app of its own.
 * Both jump straight to their screen through globalThis.simulator, and the first also hands it the
 * FAQ to show. They wait for the message of success before they check what is left on the screen.
 */
import type { Page } from 'playwright-core';
import { openApp, press, shows } from './harness';
import { signIn } from './signIn';

const TOPIC = {
  idTopic: 'carga',
  topic: 'Quanto tempo dura a carga?',
  theme: 'Bateria',
  tags: ['bateria'],
  content: 'Um relógio novo dura dez dias.',
};

/**
 * Both topics bear the same title, so a search can tell them apart only by content: 'relógio'
 * stands in the second alone, and has to be found without its accent.
 */
const FAQ = [
  {
    theme: 'Conexão',
    orderTheme: 1,
    topics: [{ ...TOPIC, idTopic: 'celular', content: 'Ligue o celular.' }],
  },
  { theme: 'Bateria', orderTheme: 2, topics: [TOPIC] },
];

const fill = (page: Page, field: string, text: string) =>
  page.getByRole('textbox', { name: field, exact: true }).fill(text);

describe('support', () => {
  it('answers a user whom a topic of the help did not help', async () => {
    const { page, forward, picture } = await openApp();
    await signIn(page, forward);
    await page.evaluate((faq) => globalThis.simulator.open('FaqThemes', { faq }), FAQ);
    await page.getByRole('searchbox').fill('RELOGIO');
    await press(page, TOPIC.topic);
    await shows(page, 'Bateria');
    await press(page, 'Não');
    await page.getByRole('radio', { name: 'A solução não funciona' }).click();
    await press(page, 'Confirmar');
    await fill(page, 'Escreva aqui sua avaliação', 'O meu dura um dia.');
    await picture('faq-comment');
    await press(page, 'Enviar');
    await press(page, 'Sim, desejo uma resposta');
    await page.getByRole('dialog', { name: 'Entraremos em contato' }).waitFor();
    await press(page, 'Enviar');
    await page.getByText('Enviado com sucesso!').waitFor();
    expect(await page.getByText('Isso foi útil?').count()).toBe(0);
  });

  it('is written to without an account, and again when it got no message', async () => {
    const { page, forward, picture } = await openApp();
    await forward(3000);
    await page.evaluate(() => globalThis.simulator.open('ContactUsEmail'));
    await fill(page, 'Email', 'nina@orvalen.example');
    const phone = page.getByRole('textbox', { name: 'Telefone para contato' });
    // Typed key by key, since the field formats as it goes: 1198765 loses its 5, and 119876 with
    // 54321 makes 11987654321.
    await phone.pressSequentially('1198765');
    await phone.press('Backspace');
    await phone.pressSequentially('54321');
    expect(await phone.inputValue()).toBe('(11) 98765-4321');
    await phone.press('Enter');
    // The keyboard types into whatever has the focus, so these texts arrive only if Enter moves on
    // from field to field.
    await page.keyboard.type('Conexão');
    await page.keyboard.press('Enter');
    await page.keyboard.type('O relógio desconecta.');
    await picture('contact-us');

    await page.evaluate(() => globalThis.simulator.backend.disturb({ path: '/support', lost: true }));
    await press(page, 'Enviar');
    await page.getByText('Erro ao enviar email de suporte!').waitFor();
    await forward(3000);
    // Nothing is filled in again, so the form has to keep its entries when sending fails.
    await press(page, 'Enviar');
    await page.getByText('Enviado com sucesso!').waitFor();
    expect(await page.getByRole('textbox', { name: 'Email' }).inputValue()).toBe('');
  });
});
