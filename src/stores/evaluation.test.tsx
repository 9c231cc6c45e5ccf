/*
 * Checks when the rating prompt is switched on, by running the hook against stored flags and times
 * and then counting uses.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { renderHook } from '@testing-library/react-native';
import { dayjs } from 'ui-kit/base';
import { Storage } from '@/core/storage';
import { Smartwatch } from '@/watch/Smartwatch';
import { __useEvaluationData } from './evaluation';

const MODEL = 'Kova Vesk';

// Each counter has to reach ten by itself, so five faces and five exercises don't ask. Twenty days
// is under a month and silences the prompt even after ten faces; forty days is over any month.
it.each<[string, { setUp: boolean; daysSinceAsked?: number; faces: number; exercises?: number }, boolean]>([
  ['a watch that was never set up', { setUp: false, faces: 0 }, true],
  ['a new user', { setUp: true, faces: 0 }, false],
  ['nine faces', { setUp: true, faces: 9 }, false],
  ['ten faces', { setUp: true, faces: 10 }, true],
  ['ten uses in all', { setUp: true, faces: 5, exercises: 5 }, false],
  ['ten faces, asked 20 days ago', { setUp: true, faces: 10, daysSinceAsked: 20 }, false],
  ['ten faces, asked 40 days ago', { setUp: true, faces: 10, daysSinceAsked: 40 }, true],
])('asks to rate the app after %s: %o → %s', async (_, use, asks) => {
  await AsyncStorage.clear();
  jest.spyOn(Smartwatch, 'getLastPairedDeviceModel').mockReturnValue(MODEL);
  await Storage.storeJsonData('useFirstTimeSettingsStore-hasBeenThroughFirstSettingsFlags', {
    [MODEL]: use.setUp,
  });
  // With nothing stored, the hook assumes that it last asked two months ago.
  if (use.daysSinceAsked)
    await Storage.storeJsonData(
      'lastEvaluationTime',
      dayjs().subtract(use.daysSinceAsked, 'days').format('DD/MM/YYYY HH:mm'),
    );
  const { data, actions } = renderHook(__useEvaluationData).result.current;
  // Has to come before the uses, because loading overwrites both counters.
  await actions.getCacheEvaluationData();
  for (let face = 0; face < use.faces; face += 1) actions.bumpDisplayCounter();
  for (let exercise = 0; exercise < (use.exercises ?? 0); exercise += 1) actions.bumpExerciseCounter();
  expect(data.enableEvaluationModal.current).toBe(asks);
});
