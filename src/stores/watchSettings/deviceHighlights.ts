import { useEffect, useState } from 'react';
import type { UserSettings } from '@/core/backend/WatchSettings';
import { AVAILABLE_HIGHLIGHTS_BY_DEVICE, type ShortcutTile } from '@/core/constants/shortcutTiles';
import { Storage } from '@/core/storage';
import { containerStore } from '@/core/store';
import { usePairingContext } from '@/watch/pairing';
import { Smartwatch } from '@/watch/Smartwatch';
import { useUserSettingsContext } from '../userSettings';
import { useWatchSetting } from './useWatchSetting';

const DIALOG_SEEN = 'MODAL-DEVICE_HIGHLIGHT-INFO_CACHE_KEY';

/** Without the tiles that the model lacks; those of its own that the list lacks follow, switched on. */
function correctedFor(model: string | null, list: ShortcutTile[]): ShortcutTile[] {
  const tiles = AVAILABLE_HIGHLIGHTS_BY_DEVICE.get(model)?.highlights ?? [];
  const kept = list.filter((entry) => tiles.some(({ tileId }) => tileId === entry.tileId));
  const missing = tiles.filter(({ tileId }) => !kept.some((entry) => entry.tileId === tileId));
  return [...kept, ...missing.map((tile) => ({ ...tile, isEnabled: true }))];
}

const tilesIn = (settings: UserSettings) =>
  Object.values(settings.smartwatch_shortcuts ?? []).filter(Boolean);

const enabledCodes = (list: ShortcutTile[]) =>
  list.filter(({ isEnabled }) => isEnabled).map(({ tileId }) => tileId);

/** The watch's shortcut tiles in their order, null until they are known, and whether their dialog was seen. */
function useDeviceHighlightsData() {
  const model = usePairingContext(({ data }) => data.lastPairedDeviceModel);
  const [modalOpened, setModalOpened] = useState(false);
  const { setDeviceHighlightsInUserSettings } = useUserSettingsContext().actions;
  const { value: tiles, ...setting } = useWatchSetting<ShortcutTile[], null>({
    name: 'smartwatch_shortcuts',
    initial: null,
    // With those that only other models have.
    read: tilesIn,
    save: setDeviceHighlightsInUserSettings,
    forWatch: async (list) => correctedFor(model, list),
    send: (list) => Smartwatch.setDeviceHighlights(enabledCodes(list)),
  });

  useEffect(() => {
    Storage.getData(DIALOG_SEEN).then(
      (stored) => stored !== null && setModalOpened(true),
      () => {},
    );
  }, []);

  return {
    data: {
      // The list may be that of an earlier watch. Corrected for no model, it would be empty.
      deviceTileHighlightList: model && tiles ? correctedFor(model, tiles) : null,
      modalOpened,
    },
    actions: {
      setHighlightList: (
        list: ShortcutTile[],
        saveToSettings = true,
        sendToWatch = true,
        seen?: ShortcutTile[],
      ) => setting.set(correctedFor(model, list), saveToSettings, sendToWatch, seen),
      setDeviceHighlightsFromUserSettings: setting.apply,
      restore: setting.restore,
      async setModalHasOpened(value: boolean) {
        await Storage.storeJsonData(DIALOG_SEEN, value);
        setModalOpened(true);
      },
      resetStore() {
        setting.reset();
        setModalOpened(false);
      },
    },
  };
}

export const [DeviceHighlightsStoreProvider, useDeviceHighlightsContext] =
  containerStore(useDeviceHighlightsData);

export { useDeviceHighlightsData as __useDeviceHighlightsData };
