import { controls as backend } from 'simulator/backend/faults';
import { Login } from './backend/Login';
import { StravaService } from './StravaService';

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await Login.signIn('demo@orvalen.example', 'Orvalen2026');
  await StravaService.saveUserStravaTokens('refresh', 'access', 1900000000);
});

it('tells when the backend may still publish exercises after the user ended the link', async () => {
  backend.disturb({ path: '/stravaToken', status: 500 });
  await expect(StravaService.deauthorization()).rejects.toBeDefined();
  expect(await StravaService.getUserStravaTokens()).toMatchObject({ accessToken: 'access' });
});

it('ends the link, and has nothing to do where there is none', async () => {
  await StravaService.deauthorization();
  await expect(StravaService.getUserStravaTokens()).rejects.toBeDefined();
  await StravaService.deauthorization();
});
