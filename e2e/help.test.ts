/*
 * Walks through the help twice, once without an account and once signed in, with the outside pages
 * and videos answered by the test itself. The first walk ends in a support message that has to be
 * sent twice, the second in an answer to a topic that did not help. Both reach the help through
 * the same steps, in which the watch's model is picked by hand. Each walk builds on the screen
 * that the step before it left open, so the order of the steps matters.
 */
import type { Page } from 'playwright-core';
import { fill, openApp, press, shows } from './harness';
import { signIn } from './signIn';
import { answerVideos, isPlaying } from './videoPlayer';

/**
 * Given in place of the outside pages, so that no network is needed; its heading shows that the
 * page has been drawn.
 */
const PAGE = '<!doctype html><title>Página</title><h1>Privacidade</h1>';

const TOPIC = {
  idTopic: 'carga',
  topic: 'Quanto tempo dura a carga?',
  theme: 'Bateria',
  tags: ['bateria'],
  content: 'Um relógio novo dura dez dias.',
};

/**
 * Both topics ask the same question, as only the id and the content are replaced in the first. A
 * search must therefore leave just one of them, or the press on the question would find two
 * buttons and fail.
 */
const FAQ = [
  {
    theme: 'Conexão',
    orderTheme: 1,
    topics: [{ ...TOPIC, idTopic: 'celular', content: 'Ligue o celular.' }],
  },
  { theme: 'Bateria', orderTheme: 2, topics: [TOPIC] },
];

/** The help has no watch to go by. */
async function openHelp(page: Page, model: string) {
  await press(page, 'Ajuda');
  await shows(page, 'Central de ajuda');
  await press(page, model);
  await shows(page, 'Principais dúvidas');
}

describe('the help', () => {
  it('is there without an account, and so is the support, also when it got no message at first', async () => {
    const { page, forward, picture } = await openApp();
    await answerVideos(page);
    // The route is set on the context because the chat opens in a popup, which a route of the page
    // alone would not cover.
    await page
      .context()
      .route('https://api.whatsapp.com/**', (route) =>
        route.fulfill({ contentType: 'text/html', body: PAGE }),
      );
    await forward(3000);
    await press(page, 'Continuar com e-mail');
    await openHelp(page, 'Kova GPS');
    await picture('help');
    await press(page, 'Termos de uso');
    await shows(page, 'Termos de Uso');
    await press(page, 'Voltar');
    await press(page, 'Testador beta');
    await page.getByRole('link', { name: 'toque aqui', exact: true }).click();
    await shows(page, 'Como podemos te ajudar hoje?');

    await press(page, 'Fale com a gente');
    // The wait begins before the press, or a popup that opens quickly could be missed.
    const opening = page.waitForEvent('popup');
    await press(page, 'Whatsapp');
    const chat = await opening;
    expect(chat.url()).toMatch(/^https:\/\/api\.whatsapp\.com\/send\?phone=\d+&text=Oi/);
    await chat.close();

    await press(page, 'Fale com a gente');
    await press(page, 'E-mail');
    // While it slides away, the dialog holds the keyboard.
    await page.getByRole('dialog').waitFor({ state: 'detached' });
    await fill(page, 'Email', 'nina@orvalen.example');
    const phone = page.getByRole('textbox', { name: 'Telefone para contato' });
    // The mask must bear a correction: 1198765 loses its last 5, and 119876 followed by 54321
    // makes 11987654321, shown as (11) 98765-4321.
    await phone.pressSequentially('1198765');
    await phone.press('Backspace');
    await phone.pressSequentially('54321');
    expect(await phone.inputValue()).toBe('(11) 98765-4321');
    // From here the text goes to whatever holds the focus, so Enter has to lead on from each field
    // to the next.
    await phone.press('Enter');
    await page.keyboard.type('Conexão');
    await page.keyboard.press('Enter');
    await page.keyboard.type('O relógio desconecta.');
    await picture('contact-us');
    // The first message gets lost. The second press fills in nothing again, so the form must have
    // kept its text after the error; only success empties it.
    await page.evaluate(() => globalThis.simulator.backend.disturb({ path: '/support', lost: true }));
    await press(page, 'Enviar');
    await page.getByText('Erro ao enviar email de suporte!').waitFor();
    await forward(3000);
    await press(page, 'Enviar');
    await page.getByText('Enviado com sucesso!').waitFor();
    expect(await page.getByRole('textbox', { name: 'Email' }).inputValue()).toBe('');

    for (let steps = 0; steps < 3; steps += 1) await press(page, 'Voltar');
    await page.getByRole('button', { name: 'Continuar com e-mail' }).waitFor();
  });

  it('shows a signed-in user manual, videos and pages, and answers him when a topic did not help', async () => {
    const { page, forward, picture } = await openApp();
    await answerVideos(page);
    await page
      .context()
      .route('https://www.strava.com/**', (route) => route.fulfill({ contentType: 'text/html', body: PAGE }));
    await signIn(page, forward);
    await openHelp(page, 'Tarn');
    await shows(page, 'Como podemos te ajudar hoje, Marina?');
    await press(page, 'Manual do relógio');
    const manual = await page.getByTitle('Página').getAttribute('src');
    // The manual is a data URL: without its prefix the rest is base64, whose decoded text must
    // hold the title. A missing source becomes an empty text and fails.
    expect(atob(manual?.replace('data:application/pdf;base64,', '') ?? '')).toContain(
      'Manual do Orvalen Tarn',
    );
    await press(page, 'Voltar');

    // A locator looks anew at each use, so this one serves for whichever video is open.
    const video = page.getByTitle('Vídeo');
    await press(page, 'Vídeos tutoriais');
    await press(page, 'Trocando o mostrador');
    await video.waitFor();
    // Playing is asked for again after every half second of the app's time, as the player needs
    // that time to get going.
    while (!(await isPlaying(page))) await forward(500);
    await press(page, 'Medindo os batimentos');
    // As it closes, the video that was given up for another doesn't begin anew.
    await press(page, 'Trocando o mostrador');
    await picture('help-tutorials');
    expect(await video.getAttribute('srcdoc')).toContain('R6MlUcmOul8');
    await press(page, 'Medindo os batimentos');
    await video.waitFor({ state: 'detached' });
    await press(page, 'Voltar');

    await page.evaluate(() => globalThis.simulator.open('Strava'));
    await page.getByRole('link', { name: 'políticas de privacidade' }).click();
    await page.frameLocator('[title="Página"]').getByText('Privacidade').waitFor();
    await page.getByLabel('Carregando').waitFor({ state: 'detached' });
    await picture('web-page');
    await press(page, 'Voltar');
    await page.getByRole('checkbox').waitFor();

    await page.evaluate((faq) => globalThis.simulator.open('FaqThemes', { faq }), FAQ);
    // Capitals and no accent must still find "relógio". Only the second topic's content has that
    // word; the first says "Ligue o celular."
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
    // Nothing is typed into the dialog, so it must be ready to be sent as it opens.
    await press(page, 'Enviar');
    await page.getByText('Enviado com sucesso!').waitFor();
    // A count does not wait, so it comes after the message of success, by when the question has to
    // be gone.
    expect(await page.getByText('Isso foi útil?').count()).toBe(0);
  });
});
