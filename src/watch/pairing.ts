import { useRef, useState } from 'react';
import { dayjs } from 'ui-kit/base';
import { deviceConnectStates } from '@/bridge/codes';
import { type ScannedDevice, scannedDevice } from '@/bridge/records';
import { flag, optional, recordOf, type Shaped, text } from '@/bridge/shape';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { User } from '@/core/backend/User';
import {
  ALLOWED_DEVICE_NAMES,
  DEVICE_MODEL,
  type DeviceModel,
  SMART_WATCH_SLUG,
} from '@/core/constants/deviceModels';
import { PAIRSTATE } from '@/core/constants/watchState';
import { checkCurrentEnvSupportsDevice } from '@/core/environment';
import { Logger } from '@/core/logger';
import { Storage } from '@/core/storage';
import { standAloneStore, useLatestState } from '@/core/store';
import { timeSince } from '@/core/time';
import { analytics } from '@/platform/services/analytics';
import { crashReporting } from '@/platform/services/crashReporting';
import { isWatchFound } from './isWatchFound';
import { endPairing, markPairing } from './markPairing';
import { modelNamed } from './modelNamed';
import { reportUnreadable } from './reportUnreadable';
import { Smartwatch } from './Smartwatch';
import { noteEmptied, noteOwner, recallOwners } from './watchOwners';
import { watchSdkOf } from './watchSdkOf';

type Model = DeviceModel | null;
type PairState = (typeof PAIRSTATE)[keyof typeof PAIRSTATE];

/** Which watch is paired, and how things stand with it. */
interface Link {
  model: Model;
  pairState: PairState;
}

/** The watch whose connection is awaited. */
const pendingDeviceShape = {
  ...scannedDevice,
  /** The user has just chosen it: its connection begins a pairing, and is no return of the paired watch. */
  isNew: optional(flag),
} as const;
type PendingDevice = Shaped<typeof pendingDeviceShape>;

const NO_LINK: Link = { model: DEVICE_MODEL.NONE, pairState: PAIRSTATE.UNKNOWN };

const KEYS = {
  model: 'lastPairedDeviceModel',
  connectedDevice: 'connectedDevice',
  lastDevice: 'lastDevice',
  pairingTime: 'pairingTime',
  reportTimes: 'pairedDevicesLastUpdateTime',
};

/** The codes that mean the same whether a watch is paired or not. */
const STATE_BY_CODE = new Map<number | undefined, PairState>([
  [deviceConnectStates.disconnectedBluetoothOff, PAIRSTATE.DISCONNECTED_BLUETOOTH_OFF],
  [deviceConnectStates.inDFU, PAIRSTATE.DFU],
  [deviceConnectStates.disconnectOnActivity, PAIRSTATE.DISCONNECTED_ON_ACTIVITY],
  [deviceConnectStates.connecting, PAIRSTATE.SEARCHING],
  [deviceConnectStates.connected, PAIRSTATE.CONNECTED],
]);

const pairingTimeNow = () => dayjs().format('DD/MM/YYYY HH:mm');

function tellModel(model: Model) {
  crashReporting.setAttribute('lastModelPaired', String(model));
  analytics.setUserProperty('lastModelPaired', String(model));
}

/** When the backend last heard of each model. */
export const reportTimes = () =>
  Storage.getJsonData(KEYS.reportTimes, recordOf(text)).catch(reportUnreadable);

/** What can't be reported now is at the next check. */
async function reportPairedModel(model: Model, slug: string, newPairing?: boolean) {
  await User.updateUserSmartWatchPaired(slug, newPairing);
  Storage.persist(KEYS.reportTimes, { ...(await reportTimes()), [String(model)]: dayjs().format() });
}

async function reportPairedModelWeekly(model: Model) {
  const slug = SMART_WATCH_SLUG[String(model)];
  if (!slug) return;
  const lastTime = (await reportTimes())?.[String(model)];
  if (timeSince(lastTime, 'week') > 1) await reportPairedModel(model, slug);
}

/** What is stored of the watch; nothing when it is forgotten while that is read. */
async function unlessForgotten<Value>(reading: Promise<Value | null>) {
  const wasUnpaired = markPairing();
  const value = await reading;
  return wasUnpaired() ? null : value;
}

const storedDevice = (key: string) => unlessForgotten(Storage.getJsonData(key, pendingDeviceShape));

/** A watch is heard only once its vendor's SDK was started in this run. One that fails to start may run from before. */
const startSdkOf = (model: Model) =>
  (model ? Smartwatch.init(model) : Smartwatch.initEverySdk()).catch(() => {});

export function usePairingData() {
  const [deviceList, setDeviceList, getDeviceList] = useLatestState<ScannedDevice[]>([]);
  const [selectedDeviceList, setSelectedDeviceList] = useState<ScannedDevice[]>([]);
  const [{ model: lastPairedDeviceModel, pairState }, setLink, getLink] = useLatestState(NO_LINK);
  const [pairingTime, setPairingTime] = useState<string | null>(null);
  const [pairingNumber, setPairingNumber] = useState(0);
  const selectedDeviceForPairingRef = useRef<Model>(DEVICE_MODEL.NONE);
  /** The watch that is being paired, or paired again: the next connection is taken for its. */
  const pendingDevice = useRef<PendingDevice | null>(null);
  /** The one that was paired when the user chose another. */
  const replacedDevice = useRef<PendingDevice | null>(null);
  const pairingsAsked = useRef(0);
  const lastConnectState = useRef<number>(undefined);

  const getModel = () => getLink().model;
  const setModel = (model: Model) => setLink((link) => (model === link.model ? link : { ...link, model }));
  const setPairState = (next: PairState) =>
    setLink((link) => (next === link.pairState ? link : { ...link, pairState: next }));

  function derivePairState() {
    const code = lastConnectState.current;
    const state = STATE_BY_CODE.get(code);
    if (state) setPairState(state);
    else if (getModel() !== DEVICE_MODEL.NONE) setPairState(PAIRSTATE.SEARCHING);
    else if (code === deviceConnectStates.disconnect || code === deviceConnectStates.unknown)
      setPairState(PAIRSTATE.DISCONNECTED);

    if (state && isWatchFound(state) && pendingDevice.current) keepPaired(pendingDevice.current);
  }

  /** The last pairing also ends when another watch takes its place, or the same one is paired anew. */
  function endLastPairing() {
    endPairing();
    setPairingNumber((number) => number + 1);
  }

  function keepPaired({ isNew, ...device }: PendingDevice) {
    Logger.log('temporary Device', device.name);
    if (isNew) endLastPairing();
    pendingDevice.current = device;
    const model = modelNamed(device.name);
    Storage.storeData(KEYS.model, String(model)).catch(() => {});
    setModel(model);
    tellModel(model);
    noteOwner(device.deviceId, isNew).catch(() => {});
    Storage.persist(KEYS.connectedDevice, device);
    Storage.persist(KEYS.lastDevice, device);
  }

  function changeModel(model: Model) {
    if (model === getModel()) return;
    setModel(model);
    derivePairState();
  }

  useNativeEvent('connect-state-changed', ({ state }) => {
    if (state === lastConnectState.current) return;
    lastConnectState.current = state;
    derivePairState();
  });

  useNativeEvent('scanned-device', (device) => {
    const isOurs = ALLOWED_DEVICE_NAMES.includes(device.name) && checkCurrentEnvSupportsDevice(device.name);
    if (!isOurs || getDeviceList().some(({ deviceId }) => deviceId === device.deviceId)) return;
    setDeviceList((devices) => [...devices, device]);
    const selected = selectedDeviceForPairingRef.current;
    if (selected === DEVICE_MODEL.NONE || selected === device.name)
      setSelectedDeviceList((devices) => [...devices, device]);
  });

  function emptyLists() {
    setDeviceList([]);
    setSelectedDeviceList([]);
  }

  /** A watch that is still paired keeps its model, which its records carry: beside it a search names none. */
  const startSdksOfSearch = () =>
    startSdkOf(getModel() === DEVICE_MODEL.NONE ? selectedDeviceForPairingRef.current : DEVICE_MODEL.NONE);

  function pair(device: PendingDevice) {
    pendingDevice.current = device;
    pairingsAsked.current += 1;
    const turn = pairingsAsked.current;
    const wasUnpaired = markPairing();
    void Promise.all([startSdkOf(modelNamed(device.name)), recallOwners()]).then(() => {
      // While its SDK started it may have been forgotten, or another watch chosen.
      if (!wasUnpaired() && turn === pairingsAsked.current)
        Smartwatch.pairDevice(device.deviceId, device.name);
    });
  }

  function pairFromNowOn(device: PendingDevice) {
    const time = pairingTimeNow();
    pair(device);
    setPairingTime(time);
    Storage.persist(KEYS.pairingTime, time);
    Storage.persist(KEYS.lastDevice, device);
  }

  /** One that is still connecting would connect later, belong to nobody, and answer no scan. */
  function letGo() {
    if (getLink().pairState === PAIRSTATE.CONNECTED) noteEmptied();
    Smartwatch.disconectDevice();
    Storage.forget(KEYS.lastDevice);
    pendingDevice.current = null;
    pairingsAsked.current += 1;
  }

  function disconnectDevice() {
    if (getModel() !== DEVICE_MODEL.NONE || pendingDevice.current) letGo();
    for (const key of [KEYS.connectedDevice, KEYS.lastDevice, KEYS.model]) Storage.forget(key);
    endLastPairing();
    setPairState(PAIRSTATE.DISCONNECTED);
    changeModel(DEVICE_MODEL.NONE);
  }

  return {
    data: {
      /** The watches that the last scan found, and those of them that are of the model chosen for pairing. */
      deviceList,
      selectedDeviceList,
      pairState,
      pairingTime,
      /** Another one with each watch that is paired, also over the last one, and once it is unpaired. */
      pairingNumber,
      lastPairedDeviceModel,
      currentWatchSdk: watchSdkOf(lastPairedDeviceModel),
      selectedDeviceForPairingRef,
    },
    actions: {
      /** Model and pair state at this moment: the same record for as long as neither has changed. */
      getLink,

      scanDevice() {
        emptyLists();
        startSdksOfSearch().then(() => Smartwatch.scanDevice());
      },

      setSelectedDeviceForPairing(model: Model) {
        selectedDeviceForPairingRef.current = model;
        void startSdksOfSearch();
      },

      /** For a watch that the user has chosen. The connection codes tell what becomes of it. */
      pairDevice(deviceId: string, name: string) {
        if (!pendingDevice.current?.isNew) replacedDevice.current = pendingDevice.current;
        pairFromNowOn({ deviceId, name, isNew: true });
      },

      reconectDevice() {
        if (!pendingDevice.current) return;
        pair(pendingDevice.current);
        setPairingTime(pairingTimeNow());
      },

      /** Looks for the paired watch again, unless it is there or can't be. */
      async checkPairingStatus() {
        const state = getLink().pairState;
        if (state === PAIRSTATE.DISCONNECTED_BLUETOOTH_OFF || isWatchFound(state)) return;
        const device = await storedDevice(KEYS.connectedDevice).catch(reportUnreadable);
        if (device) pair(device);
        else setPairState(PAIRSTATE.DISCONNECTED);
      },

      disconnectDevice,

      /** Forgets the watch that was asked for in vain, and no other: one that was paired before is awaited again. */
      cancelPairing() {
        if (!pendingDevice.current?.isNew) return;
        if (replacedDevice.current) pairFromNowOn(replacedDevice.current);
        else if (getModel() === DEVICE_MODEL.NONE) disconnectDevice();
        else letGo();
      },

      resetPairing() {
        selectedDeviceForPairingRef.current = DEVICE_MODEL.NONE;
        emptyLists();
        setPairingTime(null);
        setPairingNumber(0);
        setPairState(PAIRSTATE.DISCONNECTED);
        changeModel(DEVICE_MODEL.NONE);
      },

      async getCachePairedDeviceModel() {
        const stored = await unlessForgotten(Storage.getData(KEYS.model)).catch(() => null);
        if (stored !== null) changeModel(modelNamed(stored));
        const model = getModel();
        reportPairedModelWeekly(model).catch(() => {});
        tellModel(model);
        return model;
      },

      async getLastDevice() {
        try {
          const last = await storedDevice(KEYS.lastDevice);
          // The app ended while another watch was to take the paired one's place: nobody waits for that any more.
          const isGivenUp = last?.isNew && !pendingDevice.current?.isNew;
          pendingDevice.current = (isGivenUp && (await storedDevice(KEYS.connectedDevice))) || last;
          return pendingDevice.current;
        } catch {
          console.log('Last device not found');
          return null;
        }
      },

      async getCachePairingTime() {
        const time = await Storage.getJsonData(KEYS.pairingTime, text).catch(reportUnreadable);
        if (time) setPairingTime(time);
      },

      async updateNewPairedDeviceOnApi() {
        const model = getModel();
        await reportPairedModel(model, SMART_WATCH_SLUG[String(model)] ?? '', true).catch(() => {});
      },

      isKovaGps: () => getModel() === DEVICE_MODEL.KOVA_GPS,
    },
  };
}

export const [PairingStoreContext, PairingStoreProvider, usePairingContext] = standAloneStore(usePairingData);
