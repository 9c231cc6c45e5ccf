/*
 * Keeps what the watch displays. The plates go through useWatchSetting and so into the settings
 * document; the brightness is stored on the phone, and dial and chosen metrics are just handed to
 * the watch. Of overlapping reads of metrics only the newest reaches the state.
 */
import { useRef, useState } from 'react';
import { BrevanoCore } from '@/bridge/BrevanoCore';
import type { WatchSports } from '@/bridge/records';
import { figure } from '@/bridge/shape';
import { Storage } from '@/core/storage';
import { containerStore } from '@/core/store';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import {
  type ChosenMetrics,
  defaultPlatesOf,
  type GivenPlates,
  listed,
  metricsForWatch,
  platesIn,
} from './plates';
import { FAILED_SPORT_TYPE, type SportParameters, SportsParameterService } from './SportsParameterService';
import { useWatchSetting } from './useWatchSetting';

const BRIGHTNESS = 'brightness';
const FULL_BRIGHTNESS = 100;

const NO_PLATES: WatchSports = { plates: [], paired_model: null };

/** What the watch shows: its exercises ("plates") and their metrics, its built-in dial, and how bright. */
function useWatchDisplayData() {
  const sports = useWatchSetting<WatchSports>({
    name: 'exercise_change',
    initial: NO_PLATES,
    // Where the model has no defaults either, useWatchSetting gets no value and leaves everything
    // as it is.
    read: (settings) => platesIn(settings) ?? defaultPlatesOf(Smartwatch.getLastPairedDeviceModel()),
    save: useUserSettingsContext().actions.setWatchSportsInUserSettings,
    send: Smartwatch.setSportPlate,
  });
  const [brightness, setBrightness] = useState(FULL_BRIGHTNESS);
  const [sportParametersFromWatch, setSportParametersFromWatch] = useState<SportParameters>();
  const [propertiesErrorModal, setPropertiesErrorModal] = useState(false);
  // Compared by identity, so that a read can tell whether a later one has begun. A reset clears
  // it, and a read still under way then writes nothing.
  const newestRead = useRef<Promise<SportParameters>>(undefined);

  async function getWatchSportPropertiesFromTheWatch(activity: number) {
    const read = SportsParameterService.getSportsParameterDataFromWatch(activity);
    newestRead.current = read;
    const answer = await read.catch(() => ({ sportType: FAILED_SPORT_TYPE, parameters: [] }));
    // The end of an earlier read would close the screen of the exercise that is open now.
    if (newestRead.current === read) setSportParametersFromWatch(answer);
    // Awaited again, so that the caller still gets the rejection that the catch above has turned
    // into an answer.
    await read;
  }

  return {
    data: {
      watchExerciceList: sports.value.plates,
      brightness,
      sportParametersFromWatch,
      propertiesErrorModal,
    },
    actions: {
      // With nothing given, set returns before it saves or sends.
      setWatchSport: (given?: GivenPlates | null, saveToSettings = true, sendToWatch = true) =>
        sports.set(given && listed(given), saveToSettings, sendToWatch),
      setWatchSportFromUserSettings: sports.apply,
      restore: sports.restore,

      getWatchSportPropertiesFromTheWatch,
      // The plates have to be set before, as metrics of other exercises are left out. Plates set
      // earlier in the same turn count already.
      async setWatchSportProperties(chosen?: ChosenMetrics | null) {
        if (chosen) await Smartwatch.setSportParameter(metricsForWatch(chosen, sports.get().plates));
      },
      setSportParametersFromWatch,
      setPropertiesErrorModal,

      /** The first dial has the index 0. */
      setWatchDial: (index: number) => BrevanoCore.setWatchDial(index + 1),

      // Doesn't wait for the watch: the phone stores and shows the percentage before an answer
      // comes.
      setScreenBrightness(percent: number) {
        Smartwatch.setScreenBrightness(percent);
        Storage.persist(BRIGHTNESS, percent);
        setBrightness(percent);
      },
      async getCacheBrightness() {
        // A stored 0 counts as none, and gives 100 like a missing value.
        setBrightness((await Storage.getJsonData(BRIGHTNESS, figure)) || FULL_BRIGHTNESS);
      },

      resetWatchDisplay() {
        sports.reset();
        setBrightness(FULL_BRIGHTNESS);
        newestRead.current = undefined;
      },
    },
  };
}

export const [WatchDisplayStoreProvider, useWatchDisplayContext] = containerStore(useWatchDisplayData);

export { useWatchDisplayData as __useWatchDisplayData };
