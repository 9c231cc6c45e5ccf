import { useRef, useState } from 'react';
import { dayjs } from 'ui-kit/base';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { type AgpsFiles, ApiKeys } from '@/core/backend/ApiKeys';
import { SMART_WATCH_AGPS_TYPE, SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import { containerStore } from '@/core/store';
import { backgroundTimer } from '@/platform/backgroundTimer';
import { Smartwatch } from '@/watch/Smartwatch';
import { useModuleTransfers } from '@/watch/useModuleTransfers';
import { GPS_FILE, type GpsUpdateTimes, gpsUpdateTimes } from './gpsUpdateTimes';
import { useWatchStay, type WatchStay } from './useWatchStay';

/** Milliseconds from the offline file to the online one. */
const BETWEEN_FILES = 2000;

const NO_FLAGS = { agpsUpdateStart: false, agpsUpdateUserSuccess: false, agpsUpdateUserFail: false };

/** `agpsUpdateProgress` is a percentage, as a number or a text: as the watch tells it. */
type UpdateState = typeof NO_FLAGS & { agpsUpdateProgress: number | string };

const IDLE: UpdateState = { ...NO_FLAGS, agpsUpdateProgress: '0' };

/** No addresses when the backend doesn't answer. */
const filesFor = async (model: string): Promise<AgpsFiles> =>
  (await ApiKeys.getAgps(SMART_WATCH_SLUG[model] ?? '').catch(() => null)) ?? {};

function useGpsUpdateData() {
  const [state, setState] = useState(IDLE);
  /** When the paired model's data was updated, once that has been read. */
  const times = useRef<GpsUpdateTimes>(undefined);
  const inModule = useModuleTransfers();
  /** The user's update, while it waits for the end of what is on its way: how that ends isn't about it. */
  const waiting = useRef<object>(undefined);

  const presentStay = useWatchStay(async (stay) => {
    setState(IDLE);
    times.current = undefined;
    if (!stay.model) return;
    const stored = await gpsUpdateTimes.read(stay.model);
    if (!stay.isOver) times.current = stored;
  });

  const change = (values: Partial<UpdateState>) => setState((last) => ({ ...last, ...values }));

  /** A transfer may go on reporting after its watch was forgotten. */
  function follow(values: Partial<UpdateState>) {
    if (presentStay().model) change(values);
  }

  function tellEnd(values: Partial<UpdateState>) {
    if (!waiting.current) follow(values);
    inModule.hear(true);
  }

  function updateLastAgpsUpdated(kind: number | string) {
    const { model } = presentStay();
    if (!model || !times.current) return;
    console.log('AGPS ATUALIZADO COM SUCESSO');
    times.current = gpsUpdateTimes.after(times.current, Number(kind));
    gpsUpdateTimes.keep(model, times.current);
  }

  useNativeEvent('agps-update-start', () => {
    inModule.hear(false);
    follow({ agpsUpdateStart: true });
  });
  useNativeEvent('agps-update-progress', ({ progress }) => {
    inModule.hear(false);
    follow({ agpsUpdateProgress: progress });
  });
  useNativeEvent('agps-update-fail', () => tellEnd({ agpsUpdateUserFail: true }));
  useNativeEvent('agps-update-success', ({ type }) => {
    updateLastAgpsUpdated(type);
    tellEnd({});
  });
  useNativeEvent('agps-update-user-success', ({ type }) => {
    updateLastAgpsUpdated(type);
    // The online file comes second, and may arrive without the other.
    tellEnd(Number(type) === GPS_FILE.ONLINE ? {} : { agpsUpdateUserSuccess: true });
  });

  function sendFiles({ offlineUrl, onlineUrl }: AgpsFiles, startedByUser: boolean, stay: WatchStay) {
    function send(address: string, kind: number) {
      if (stay.isOver) inModule.hear(true);
      else Smartwatch.updateAGPS(address, kind, startedByUser);
    }
    for (const address of [offlineUrl, onlineUrl]) if (address) inModule.begin();
    if (offlineUrl) send(offlineUrl, GPS_FILE.OFFLINE);
    if (onlineUrl) backgroundTimer.setTimeout(() => send(onlineUrl, GPS_FILE.ONLINE), BETWEEN_FILES);
  }

  /** Whoever waits until the watch has its files waits for a slow backend too. */
  async function onceFound(model: string, send: (files: AgpsFiles) => void) {
    inModule.begin();
    send(await filesFor(model));
    inModule.hear(true);
  }

  async function sendDueFiles(model: string, stay: WatchStay) {
    const due = times.current && gpsUpdateTimes.due(times.current);
    if (!due?.offline && !due?.online) return;
    await onceFound(model, ({ offlineUrl, onlineUrl }) =>
      sendFiles({ ...(due.offline && { offlineUrl }), ...(due.online && { onlineUrl }) }, false, stay),
    );
  }

  const sendBothFiles = (model: string, stay: WatchStay) =>
    onceFound(model, (files) => {
      if (files.offlineUrl && files.onlineUrl) sendFiles(files, true, stay);
      else if (!stay.isOver) change({ agpsUpdateUserFail: true });
    });

  function sendAll(model: string, stay: WatchStay) {
    const type = SMART_WATCH_AGPS_TYPE[model];
    if (type === 'agps') void sendBothFiles(model, stay);
    if (type !== 'epo') return;
    inModule.begin();
    Smartwatch.updateEPOGPS();
  }

  return {
    data: state,
    actions: {
      /** Sends the files that are due. Those that don't arrive are due at the next sync too. */
      updateGPS(model: string) {
        void sendDueFiles(model, presentStay());
      },

      /** Sends all that the model takes, due or not. `data` tells what becomes of it. */
      userUpdateGPS(model: string) {
        change({ agpsUpdateUserFail: false });
        const stay = presentStay();
        const own = {};
        waiting.current = own;
        inModule.onceOver(() => {
          if (waiting.current !== own) return;
          waiting.current = undefined;
          if (!stay.isOver) sendAll(model, stay);
        });
      },

      /** Whoever has asked for it. */
      untilGpsIsSent: inModule.untilOver,

      getLastUpdate: () => (times.current ? dayjs(times.current.offline).format('DD/MM/YYYY HH:mm') : ''),

      /** Also gives up what the user has asked for and hasn't begun. */
      resetGpsStates() {
        waiting.current = undefined;
        change(NO_FLAGS);
      },

      /** Before the watch is forgotten: the next one of its model starts with both files due. */
      resetGpsStoreStates() {
        const { model } = presentStay();
        if (model) gpsUpdateTimes.forget(model);
      },
    },
  };
}

export const [GpsUpdateStoreProvider, useGpsUpdateContext] = containerStore(useGpsUpdateData);

export { useGpsUpdateData as __useGpsUpdateData };
