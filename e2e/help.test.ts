import type { Page } from 'playwright-core';
import { openApp, press, shows } from './harness';
import { signIn } from './signIn';
import { answerVideos, isPlaying } from './videoPlayer';

const PAGE = '<!doctype html><title>Página</title><h1>Privacidade</h1>';

/** The help has no watch to go by. */
async function openHelp(page: Page, model: string) {
  await press(page, 'Ajuda');
  await shows(page, 'Central de ajuda');
  await press(page, model);
  await shows(page, 'Principais dúvidas');
}

it('helps those who are signed in, and those who are not', async () => {
  const { page, forward, picture } = await openApp();
  await answerVideos(page);
  await page
    .context()
    .route(/^https:\/\/(api\.whatsapp|www\.strava)\.com\//, (route) =>
      route.fulfill({ contentType: 'text/html', body: PAGE }),
    );

  await forward(3000);
  await press(page, 'Continuar com e-mail');
  await openHelp(page, 'Kova GPS');
  await picture('help');
  await press(page, 'Termos de uso');
  await shows(page, 'Termos de Uso');
  await press(page, 'Voltar');
  await press(page, 'Fale com a gente');
  const opening = page.waitForEvent('popup');
  await press(page, 'Whatsapp');
  const chat = await opening;
  expect(chat.url()).toMatch(/^https:\/\/api\.whatsapp\.com\/send\?phone=\d+&text=Oi/);
  await chat.close();

  await press(page, 'Testador beta');
  await page.getByRole('link', { name: 'toque aqui', exact: true }).click();
  await shows(page, 'Como podemos te ajudar hoje?');
  await press(page, 'Voltar');
  await press(page, 'Voltar');

  await signIn(page, forward);
  await openHelp(page, 'Tarn');
  await shows(page, 'Como podemos te ajudar hoje, Marina?');
  await press(page, 'Manual do relógio');
  const manual = await page.getByTitle('Página').getAttribute('src');
  expect(atob(manual?.replace('data:application/pdf;base64,', '') ?? '')).toContain('Manual do Orvalen Tarn');
  await press(page, 'Voltar');

  const video = page.getByTitle('Vídeo');
  await press(page, 'Vídeos tutoriais');
  await press(page, 'Trocando o mostrador');
  await video.waitFor();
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
});
