/*
 * Lets the user choose the exercises on the watch, and hands the choice to the watch display store
 * on leaving. The list under edit lives in the `Editor` and is read through its ref. `leave` takes
 * the initial and the final list from there, and a difference goes to `save`, together with the
 * last paired model.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import {
  ActivitiesOnTheWatch as Editor,
  SettingsScreen,
  useCloseScreen,
  useGoBackIfDisconnected,
  useLeadOn,
  useSaveOnLeaving,
} from '@/components';
import type { ActivitiesOnTheWatchHandle } from '@/components/device/ActivitiesOnTheWatch';
import { areSameExercises, explanationOf } from '@/components/device/exercisesOnWatch';
import { endUndoOffer } from '@/components/saving/offerUndo';
import { usePairingContext, useWatchDisplayContext } from '@/container';
import { DEVICE } from '@/core/capabilities';
import { actionsOf } from '@/core/store';
import type { DeviceStackParams } from '@/navigation/params';

export function ActivitiesOnTheWatch() {
  const { params } = useRoute<RouteProp<DeviceStackParams, 'ActivitiesOnTheWatch'>>();
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const { setWatchSport } = useWatchDisplayContext(actionsOf);
  const editor = useRef<ActivitiesOnTheWatchHandle>(null);
  const [isHandedOver, setIsHandedOver] = useState(false);
  useLeadOn(isHandedOver, 0, useCloseScreen());
  useGoBackIfDisconnected();
  // Without dependencies it runs once, as the screen opens: an undo still on offer from before
  // ends here.
  useEffect(endUndoOffer, []);

  const leave = useSaveOnLeaving({
    // The screen below then lists what was chosen here.
    staysOpen: params?.fromDefineMetrics,
    getChanges() {
      if (!editor.current) return undefined;
      const { initialWatchExerciceList: initial, finalWatchExerciceList: final } =
        editor.current.getWatchExerciseListData();
      // `undefined` stands for nothing to save, as it does above while the editor isn't mounted.
      return areSameExercises(initial, final) ? undefined : final;
    },
    save(plates) {
      // Set before the store is called, so that the way out doesn't wait for the watch.
      setIsHandedOver(true);
      return setWatchSport({ plates, paired_model: model });
    },
    // Once the screen is gone the ref is null, and there is no list left to reset.
    onUndo: () => editor.current?.resetWatchExerciseList(),
  });

  return (
    <SettingsScreen
      title={DEVICE.ACTIVITIES_ON_WATCH.LABEL}
      hasLargeTitle
      text={explanationOf(model)}
      onLeave={leave}
    >
      <Editor ref={editor} />
    </SettingsScreen>
  );
}
