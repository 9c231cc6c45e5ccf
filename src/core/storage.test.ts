import AsyncStorage from '@react-native-async-storage/async-storage';
import { system } from 'ui-kit/base';
import { crashReporting } from '@/platform/services/crashReporting';
import { sleep } from './async';
import { buildSettings } from './buildSettings';
import { CUT_EXERCISES, Storage } from './storage';

const setLimit = (limit?: string) => jest.replaceProperty(buildSettings, 'ANDROID_LIMIT_CODE_VERSION', limit);

beforeEach(() => AsyncStorage.clear());

describe('Storage', () => {
  it.each([
    ['12.9', '@stepsv12'],
    [' 7b', '@stepsv7'],
    ['', '@stepsvNaN'],
    [undefined, '@stepsvNaN'],
  ])('keeps a value under the code-version limit %p', async (limit, storedKey) => {
    setLimit(limit);
    await Storage.storeJsonData('steps', { today: 1200 });
    expect(await AsyncStorage.getAllKeys()).toEqual([storedKey]);
    expect(await Storage.getJsonData('steps')).toEqual({ today: 1200 });
  });

  it('starts empty with a new limit, and asks for that of the phone it runs on', async () => {
    setLimit('1');
    await Storage.storeData('loggedUser', 'Ana');
    jest.replaceProperty(buildSettings, 'IOS_LIMIT_CODE_VERSION', '2');
    jest.replaceProperty(system, 'isIos', true);
    expect(await Storage.getData('loggedUser')).toBeNull();
  });

  it('clears everything but what belongs to the phone, or waits for its user', async () => {
    setLimit('6');
    await Storage.storeData('lastEvaluationTime', 'old build');
    await Storage.storeData(`${CUT_EXERCISES}1`, 'old build');
    setLimit('7');
    await Storage.storeData('lastEvaluationTime', 'this build');
    await Storage.storeData(`${CUT_EXERCISES}1`, 'this build');
    await Storage.storeData('accessToken', 'secret');
    await Storage.storeData('useOrvalenThemeData-themeMode', '2');
    await Storage.clearStorage();
    expect([...(await AsyncStorage.getAllKeys())].sort()).toEqual([
      '@lastEvaluationTimev7',
      '@useExerciseContext-cutExercises-1v7',
      '@useOrvalenThemeData-themeModev7',
    ]);
  });

  it('reports a failing store once, and tells its caller', async () => {
    const report = jest.spyOn(crashReporting, 'recordError');
    const failure = new Error('disk full');
    jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(failure).mockRejectedValueOnce(failure);
    await expect(Storage.storeJsonData('steps', 1)).rejects.toBe(failure);
    expect(report.mock.calls).toEqual([[failure]]);
    await Storage.storeLoggedUser({ name: 'Ana' });
  });

  it('forgets the older value of what can not be written', async () => {
    await Storage.storeJsonData('steps', 1);
    for (const [steps, left] of [
      [1, 1],
      [2, null],
    ]) {
      jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('disk full'));
      await Storage.storeJsonData('steps', steps).catch(() => {});
      expect(await Storage.getJsonData('steps')).toBe(left);
    }
  });

  it('keeps the second of two quick writes when the first one fails', async () => {
    for (const [first, second] of [
      [1, 2],
      [3, 3],
    ]) {
      jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('disk full'));
      Storage.persist('steps', first);
      Storage.persist('steps', second);
      await sleep(10);
      expect(await Storage.getJsonData('steps')).toBe(second);
    }
  });

  it('moves a secret of an earlier build into the safe', async () => {
    await Storage.storeData('accessToken', 'secret');
    for (const _start of [1, 2]) expect(await Storage.getSecret('accessToken')).toBe('secret');
    expect(await AsyncStorage.getAllKeys()).toEqual([]);
    Storage.forgetSecret('accessToken');
    expect(await Storage.getSecret('accessToken')).toBeNull();
  });

  it('reads back a value that is too long for one row of an Android phone, and leaves nothing of it', async () => {
    const read = jest.mocked(AsyncStorage.getItem);
    const readAll = read.getMockImplementation();
    read.mockImplementation(async (key) => {
      const bytes = Buffer.from((await readAll?.(key)) ?? '');
      if (bytes.length > 2e6) throw new Error('Row too big to fit into CursorWindow');
      return bytes.toString() || null;
    });
    const route = ['', '🚲'.repeat(1_300_000)];
    for (const value of [route, ['short'], route, []]) {
      Storage.persistLong('ride', value);
      await sleep(10);
      expect(await Storage.getJsonData('ride')).toEqual(value);
    }
    expect(await AsyncStorage.getAllKeys()).toHaveLength(1);
    read.mockImplementation(readAll);
  });

  it('keeps a long value whole when only a part of the next one fits', async () => {
    const before = 'x'.repeat(1_100_000);
    Storage.persistLong('ride', before);
    await sleep(10);
    for (const fitting of [0, 1, 2]) {
      jest.mocked(AsyncStorage.multiSet).mockImplementationOnce(async (entries) => {
        for (const [key, value] of entries.slice(0, fitting)) await AsyncStorage.setItem(key, value);
        throw new Error('disk full');
      });
      Storage.persistLong('ride', 'y'.repeat(1_600_000));
      await sleep(10);
      expect(await Storage.getJsonData('ride')).toBe(before);
      expect(await AsyncStorage.getAllKeys()).toHaveLength(4);
    }
  });

  it('reads a value of an earlier build, and the last of several that are written at once', async () => {
    await Storage.storeJsonData('ride', ['old']);
    expect(await Storage.getJsonData('ride')).toEqual(['old']);
    for (const length of [900_000, 500_000, 3]) Storage.persistLong('ride', 'x'.repeat(length));
    await sleep(10);
    expect(await Storage.getJsonData('ride')).toBe('xxx');
    expect(await AsyncStorage.getAllKeys()).toHaveLength(1);
  });
});
