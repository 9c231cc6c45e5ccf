import { controls as backend } from 'simulator/backend/faults';
import { apiV4, createResponseInterceptor } from '@/core/backend/client';
import { Storage } from '@/core/storage';
import { freshPhone } from '../../test/freshPhone';
import { startSignedIn } from '../../test/startSignedIn';
import { answered, SECOND } from '../../test/time';
import { useAccountEnd } from './useAccountEnd';

it('leaves no records of an account whose deletion got no answer, once its user is thrown out', async () => {
  await freshPhone();
  const app = await startSignedIn('Orvalen Kova', useAccountEnd);
  await Storage.storeData('lastNight', '06:49');
  createResponseInterceptor(app.now().throwOut);
  backend.disturb({ path: '/users', method: 'DELETE', answerLost: true });
  backend.disturb({ path: '/user/exist', lost: true });
  await expect(answered(app.now().deleteAccount)).rejects.toBeUndefined();
  await answered(() => apiV4.get('/user/settings').catch(() => {}), 5 * SECOND);
  expect(await Storage.getData('lastNight')).toBeNull();
});
