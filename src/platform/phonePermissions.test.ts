import { PermissionsAndroid } from 'react-native';
import { phonePermissions } from './phonePermissions';

it('gets the place from an Android that ignores who asks for the exact one alone', async () => {
  jest.spyOn(PermissionsAndroid, 'requestMultiple').mockImplementation(async (names) => {
    const isHeard = names.includes('android.permission.ACCESS_COARSE_LOCATION');
    return Object.fromEntries(names.map((name) => [name, isHeard ? 'granted' : 'denied'])) as never;
  });
  expect(await phonePermissions.request(['LOCATION'])).toEqual({ LOCATION: 'granted' });
});
