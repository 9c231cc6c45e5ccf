/*
 * Walks the way to a watch under two awkward answers from the browser: a question about
 * notifications that is never answered, and one about the location that is closed without a
 * choice. The browser's functions are replaced before the sign-in, so they are in place when the
 * app first calls them.
 */
import { PermissionResult } from '@/platform/permissions/permissionResult';
import { openApp, press, shows } from './harness';
import { signIn } from './signIn';

it('leads to a watch on a computer that has no camera and hides its question about notifications', async () => {
  const { page, forward } = await openApp();
  await page.evaluate(() => {
    // This promise never settles, so the app can only go on by itself; the 8000 ms further down
    // give it the time to do so.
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

it('asks again for the location when its user has closed the question', async () => {
  const { page, forward } = await openApp({
    phone: { permissions: { NOTIFICATIONS: PermissionResult.GRANTED } },
  });
  await page.evaluate(() => {
    // The error has no code, so it doesn't say that the permission was denied.
    navigator.geolocation.getCurrentPosition = (_found, failed) => failed?.({} as GeolocationPositionError);
  });
  await signIn(page, forward);
  await press(page, 'Iniciar conexão');
  await shows(page, 'Permissão de Localização');
  await press(page, 'Continuar');

  const banner = page.getByRole('button', { name: /permissão de localização/ });
  await banner.click();
  await shows(page, 'Permissão de Localização');
  await page.context().grantPermissions(['geolocation']);
  await press(page, 'Continuar');
  // The banner has changed its subject from the permission to the missing watch, which shows that
  // the grant was noticed.
  await page.getByRole('button', { name: /Seu relógio não está conectado/ }).click();
  await shows(page, 'Selecionar dispositivo');
});
