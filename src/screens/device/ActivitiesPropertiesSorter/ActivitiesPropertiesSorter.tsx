/*
 * Reads from the watch which metrics it shows during an exercise, lets the user switch and reorder
 * them, and sends them back on leaving. `useWatchsAnswer` asks for them, and the answer arrives
 * through the store, where `undefined` means that none is there yet and `FAILED_SPORT_TYPE` that
 * the reading failed. `metricRows` turns an answer into the rows to edit. A failure closes the
 * screen and leaves the message to the one below.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Loader, SortingScreen, useCloseScreen, useEditedSetting, useLeadOn } from '@/components';
import { usePairingContext, useWatchDisplayContext } from '@/container';
import { startAll } from '@/core/async';
import { actionsOf } from '@/core/store';
import { ACTIVITY_WATCH_ATRIBUTES_NAME, ACTIVITY_WATCH_INFO_TYPE } from '@/exercise/metrics/infoTypes';
import type { DeviceStackParams } from '@/navigation/params';
import { FAILED_SPORT_TYPE } from '@/stores/watchSettings/SportsParameterService';
import { metricRows } from './metricRows';

/** What the watch tells of the exercise; asked for as the screen opens, and forgotten as it closes. */
function useWatchsAnswer(exercise: number) {
  const { getWatchSportPropertiesFromTheWatch, setSportParametersFromWatch } =
    useWatchDisplayContext(actionsOf);
  useEffect(() => {
    startAll([() => getWatchSportPropertiesFromTheWatch(exercise)]);
    // Without this the next visit would start with the old answer: it would take the last
    // exercise's metrics, or its failure, for its own.
    return () => setSportParametersFromWatch(undefined);
  }, [exercise, getWatchSportPropertiesFromTheWatch, setSportParametersFromWatch]);
  return useWatchDisplayContext(({ data }) => data.sportParametersFromWatch);
}

/** Which metrics the watch shows during an exercise. The watch alone holds them. */
export function ActivitiesPropertiesSorter() {
  const exercise =
    useRoute<RouteProp<DeviceStackParams, 'ActivitiesPropertiesSorter'>>().params.activitySorterProps;
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const { setPropertiesErrorModal, setWatchSportProperties } = useWatchDisplayContext(actionsOf);
  const answer = useWatchsAnswer(exercise.TYPE);
  const hasFailed = answer?.sportType === FAILED_SPORT_TYPE;
  // While this is false the loader shows, the rows are empty and the screen gets no `leave`, so
  // the rows that `metricRows` makes up without an answer can't be saved as the user's choice.
  const isRead = answer !== undefined && !hasFailed;
  const [isHandedOver, setIsHandedOver] = useState(false);
  const closeScreen = useCloseScreen();

  const { edited, edit, leave } = useEditedSetting({
    stored: { metrics: metricRows(model, exercise, answer) },
    staysOpen: true,
    successTime: 5000,
    save({ metrics }) {
      // Set before the watch is asked, so closing follows the handover and not its success.
      setIsHandedOver(true);
      // The order of the array is the order on the watch, and metrics that are off go along: `{
      // id: 3, isEnabled: false }` leaves as `{ prop_type: 3, is_enabled: false }`.
      const props = metrics.map(({ id, isEnabled }) => ({ prop_type: id, is_enabled: isEnabled }));
      return setWatchSportProperties({ platesParameters: [{ activity_type: exercise.TYPE, props }] });
    },
  });

  useLeadOn(isHandedOver, 0, closeScreen);
  useLeadOn(hasFailed, 0, () => {
    closeScreen();
    // The screen below tells it.
    setPropertiesErrorModal(true);
  });

  return (
    <>
      <SortingScreen
        title={exercise.NAME}
        onLeave={isRead ? leave : undefined}
        explanation="Ative, desative e reordene as métricas dos exercícios do seu relógio. Você precisa ter pelo menos 1 métrica ativada."
        rows={isRead ? edited.metrics : []}
        labelOf={({ id }) => ACTIVITY_WATCH_ATRIBUTES_NAME[ACTIVITY_WATCH_INFO_TYPE[id]] ?? ''}
        onChange={(metrics) => edit({ metrics })}
      />
      <Loader isVisible={!isRead} />
    </>
  );
}
