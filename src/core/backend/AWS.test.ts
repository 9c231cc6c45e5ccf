import { controls as backend } from 'simulator/backend/faults';
import { Api } from './Api';

jest.mock('@/platform/files/filePart', () => ({
  appendFile: (form: FormData, field: string) => form.append(field, new Blob(['...'], { type: 'image/png' })),
}));
jest.mock('simulator/files', () => ({ pictureAddress: async () => 'https://pictures.example/eu.png' }));

const PICTURE = { uri: 'file:///eu.png', name: 'eu.png', type: 'image/png' };

it('waits for a picture that takes most of a minute, also when it has to go out again', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  Api.createResponseInterceptor(() => {});
  await Api.Login.signIn('demo@orvalen.example', 'Orvalen2026');
  await backend.expireTokens();
  jest.useFakeTimers();
  backend.disturb({ path: '/awsS3', delay: 50000, times: 2 });
  const address = Api.AWS.sendOrUpdateFileToS3(PICTURE, 'profiles');
  await Promise.all([address, jest.advanceTimersByTimeAsync(110000)]);
  expect(await address).toBe('https://pictures.example/eu.png');
});
