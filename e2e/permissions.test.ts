import { openApp, press, shows } from './harness';
import { signIn } from './signIn';

it('leads to a watch on a computer that has no camera and hides its question about notifications', async () => {
  const { page, forward } = await openApp();
  await page.evaluate(() => {
    Notification.requestPermission = () => new Promise(() => {});
    navigator.mediaDevices.enumerateDevices = () => Promise.resolve([]);
  });
  await signIn(page, forward);

  await press(page, 'Iniciar conexão');
  await shows(page, 'Permissão de notificação');
  await press(page, 'Continuar');
  await forward(8000);
  await shows(page, 'Permissão de Localização');
  await page.context().grantPermissions(['geolocation']);
  await press(page, 'Continuar');

  await press(page, 'Vesk');
  await press(page, 'Conectar manualmente');
  await page.waitForURL(/SearchingDevices/);
  await forward(21000);
  await shows(page, 'Relógios encontrados');
});
