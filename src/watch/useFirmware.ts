import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { FirmwareUpdateStatus } from '@/bridge/records';
import { flag, text } from '@/bridge/shape';
import { useNativeEvent } from '@/bridge/useNativeEvent';
import { Firmware, type FirmwareFile, type FirmwareInfo, NO_NEW_FIRMWARE } from '@/core/backend/Firmware';
import { type DeviceModel, SMART_WATCH_SLUG } from '@/core/constants/deviceModels';
import { PAIRSTATE } from '@/core/constants/watchState';
import { Storage } from '@/core/storage';
import { useLatestState } from '@/core/store';
import { IsTheNewFirmwareBigger } from './IsTheNewFirmwareBigger';
import { usePairingContext } from './pairing';
import { reportUnreadable } from './reportUnreadable';
import { Smartwatch } from './Smartwatch';

const FIRMWARE_VERSION = 'firmwareInfo';
const UNKNOWN_VERSION = '0.0.0';

/** The new-firmware dialog comes once for each version and model. */
const seenKey = (version: string, model: string) =>
  `useWatchInfoContext-firmwareWithVersion${version}${model}`;

/** The firmware on the watch, the one that the backend offers, and how far its update is. */
export function useFirmware() {
  const { lastPairedDeviceModel, pairState } = usePairingContext().data;
  const [firmwareVersion, setFirmwareVersion, getFirmwareVersion] = useLatestState(UNKNOWN_VERSION);
  const [firmware, setFirmware] = useState<Partial<FirmwareInfo>>({});
  const [hasNewFirmwareVersion, setHasNewFirmwareVersion] = useState(false);
  const [showNewFirmwareModal, setShowNewFirmwareModal] = useState(false);
  const [updateStatus, setUpdateStatus] = useState<FirmwareUpdateStatus | null>(null);
  const checkedModel = useRef(lastPairedDeviceModel);
  /** The update of a watch that was let go breaks off a moment later: that is no news for the next one. */
  const isUpdateAbandoned = useRef(false);

  useNativeEvent('firmware-status-v2', (status) => {
    if (!isUpdateAbandoned.current) setUpdateStatus(status);
  });

  useNativeEvent('firmware-info', (info) => {
    const text = String(info.version);
    const version = /\d+\.\d+\.\d+/.exec(text)?.[0] ?? text;
    setFirmwareVersion(version);
    Storage.persist(FIRMWARE_VERSION, version);
  });

  function resetFirmware() {
    setFirmwareVersion(UNKNOWN_VERSION);
    setFirmware({});
    setHasNewFirmwareVersion(false);
    setShowNewFirmwareModal(false);
    setUpdateStatus(null);
    isUpdateAbandoned.current = true;
    Storage.forget(FIRMWARE_VERSION);
  }

  /** Answers what the backend offers: nothing when its answer comes too late to count. Fails without an answer. */
  async function checkForNewFirmware(version = getFirmwareVersion(), model = lastPairedDeviceModel) {
    const isOutdated = () => version !== getFirmwareVersion() || model !== checkedModel.current;
    const slug = SMART_WATCH_SLUG[String(model)];
    if (!model || !slug || isOutdated()) return null;
    const answer = Firmware.getLatestFirmwareInfoFromService(version, slug);
    const offered = await answer.catch(() => null);
    const isNewer = offered !== null && IsTheNewFirmwareBigger(offered.version, version);
    const seen =
      isNewer && (await Storage.getJsonData(seenKey(offered.version, model), flag).catch(() => null));
    if (isOutdated()) return null;
    if (offered) setFirmware(offered);
    setHasNewFirmwareVersion(isNewer);
    setShowNewFirmwareModal(isNewer && !seen);
    return answer.catch((reason) => {
      if (reason === NO_NEW_FIRMWARE) return null;
      throw reason;
    });
  }

  const followWatch = useEffectEvent(async (version: string, model: DeviceModel | null) => {
    if (checkedModel.current !== model) {
      // One watch's version and files say nothing about the next.
      if (checkedModel.current) resetFirmware();
      // Not the one that is found again at a start: nobody may be signed in then, and a version is checked once.
      if (model && pairState === PAIRSTATE.CONNECTED) Smartwatch.getFirmwareInfo();
      checkedModel.current = model;
    }
    // One that waits for its firmware can't tell a version: it gets the newest.
    if (version !== UNKNOWN_VERSION || pairState === PAIRSTATE.DFU) await checkForNewFirmware(version, model);
  });

  useEffect(() => {
    followWatch(firmwareVersion, lastPairedDeviceModel).catch(() => {});
  }, [firmwareVersion, lastPairedDeviceModel]);

  /** Answers the version that is known then. */
  async function getCacheFirmwareInfo() {
    const version = await Storage.getJsonData(FIRMWARE_VERSION, text).catch(reportUnreadable);
    if (version) setFirmwareVersion(version);
    return getFirmwareVersion();
  }

  function markFirmwareModalAsSeen() {
    setShowNewFirmwareModal(false);
    if (firmware.version && lastPairedDeviceModel)
      Storage.persist(seenKey(firmware.version, lastPairedDeviceModel), true);
  }

  function startFirmwareUpdate(fileUrl: string, md5: string) {
    isUpdateAbandoned.current = false;
    Smartwatch.updateFirmwareV2({ fileUrl, md5 });
  }

  function updateFirmwareSequential(files: FirmwareFile[]) {
    isUpdateAbandoned.current = false;
    Smartwatch.updateFirmwareSequential(files.map(({ file_url, md5 }) => ({ fileUrl: file_url, md5 })));
  }

  return {
    firmwareVersion,
    firmware,
    hasNewFirmwareVersion,
    showNewFirmwareModal,
    updateStatus,
    getCacheFirmwareInfo,
    checkForNewFirmware,
    markFirmwareModalAsSeen,
    startFirmwareUpdate,
    updateFirmwareSequential,
    endUpdate: () => setUpdateStatus(null),
    resetFirmware,
  };
}
