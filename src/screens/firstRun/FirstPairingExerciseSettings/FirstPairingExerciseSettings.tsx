/*
 * Lets the user arrange the exercises on the watch as the third step of the first pairing. The
 * editor keeps the list itself; on confirmation this screen fetches it through the ref and puts it
 * in the first-time settings, from where useHandOver passes it to the watch and the account.
 */
import { useRef } from 'react';
import { ActivitiesOnTheWatch } from '@/components';
import type { ActivitiesOnTheWatchHandle } from '@/components/device/ActivitiesOnTheWatch';
import { areSameExercises, explanationOf } from '@/components/device/exercisesOnWatch';
import { useFirstTimeSettingsContext, usePairingContext, useWatchDisplayContext } from '@/container';
import { actionsOf } from '@/core/store';
import { SettingsStep } from '../shared/SettingsStep';
import { useOwnSettings } from '../shared/useOwnSettings';

export function FirstPairingExerciseSettings() {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const { setFirstTimeExerciseSettingsData } = useFirstTimeSettingsContext(actionsOf);
  const ownSettings = useOwnSettings(useWatchDisplayContext(actionsOf).setWatchSportFromUserSettings);
  const editor = useRef<ActivitiesOnTheWatchHandle>(null);

  function handOver() {
    // The ref is null while the editor isn't mounted; the store then keeps what it had.
    if (!editor.current) return;
    const { initialWatchExerciceList: initial, finalWatchExerciceList: plates } =
      editor.current.getWatchExerciseListData();
    // An edited list is wanted in any case, an untouched one only if ownSettings is 'read'.
    // Otherwise undefined is stored, and useHandOver leaves exercise_change out of what the
    // account gets.
    const isWanted = ownSettings === 'read' || !areSameExercises(initial, plates);
    // An empty list would leave the watch without any exercise.
    setFirstTimeExerciseSettingsData(
      isWanted && plates.length > 0 ? { plates, paired_model: model } : undefined,
    );
  }

  return (
    <SettingsStep
      step={3}
      title="Configurações de exercícios"
      explanation={explanationOf(model)}
      onConfirm={handOver}
    >
      <ActivitiesOnTheWatch ref={editor} />
    </SettingsStep>
  );
}
