import { figure, readAs, required } from '@/bridge/shape';
import type { UserSettings } from '@/core/backend/WatchSettings';
import {
  type CardOrderEntry,
  defaultConfigurationsCardOrder,
  defaultHighlightsCardOrder,
} from '@/core/constants/homeCards';
import { Storage } from '@/core/storage';
import { containerStore, useLatestState } from '@/core/store';
import { useUserSettingsContext } from './userSettings';

const HIGHLIGHT_ORDER = 'useHomeContext-highlightCardOrder';
const CONFIGURATION_ORDER = 'useHomeContext-configurationCardOrder';

/** An order as it was stored, if it names any card. The document may hold it keyed by its positions. */
function readOrder(stored: unknown): CardOrderEntry[] | undefined {
  const order = readAs(
    [{ id: required(figure), isEnabled: (value: unknown) => value !== false }],
    Object.values(stored ?? []),
  );
  return order.length > 0 ? order : undefined;
}

/** An order saved by an older app lacks the newer cards: they come last, switched on. */
function getFullHighlightCardOrder(order: CardOrderEntry[]) {
  if (order.length === defaultHighlightsCardOrder.length) return [...order];
  const known = new Set(order.map(({ id }) => id));
  return [...order, ...defaultHighlightsCardOrder.filter(({ id }) => !known.has(id))];
}

function useHomeData() {
  const { setHighlightsCardOrderInUserSettings, setConfigurationsCardOrderInUserSettings } =
    useUserSettingsContext().actions;
  const [highlightCardOrder, setHighlights] = useLatestState(defaultHighlightsCardOrder);
  const [configurationCardOrder, setConfigurations] = useLatestState(defaultConfigurationsCardOrder);

  async function loadCachedHighlightCardOrder() {
    const order = await Storage.getJsonData(HIGHLIGHT_ORDER, readOrder);
    if (order) setHighlights(order);
  }

  async function loadCachedConfigurationCardOrder() {
    const order = await Storage.getJsonData(CONFIGURATION_ORDER, readOrder);
    if (order) setConfigurations(order);
  }

  async function setHighlightCardOrder(
    order: CardOrderEntry[],
    saveToSettings = true,
    seen?: CardOrderEntry[],
  ) {
    const fullOrder = getFullHighlightCardOrder(order);
    setHighlights(fullOrder);
    Storage.persist(HIGHLIGHT_ORDER, fullOrder);
    if (saveToSettings) await setHighlightsCardOrderInUserSettings(order, seen);
  }

  async function setConfigurationCardOrder(
    order: CardOrderEntry[],
    saveToSettings = true,
    seen?: CardOrderEntry[],
  ) {
    setConfigurations(order);
    Storage.persist(CONFIGURATION_ORDER, order);
    if (saveToSettings) await setConfigurationsCardOrderInUserSettings(order, seen);
  }

  async function setHighlightCardOrderFromUserSettings(settings: UserSettings) {
    await setHighlightCardOrder(
      readOrder(settings.highlights_card_order) ?? defaultHighlightsCardOrder,
      false,
    );
  }

  async function setConfigurationCardOrderFromUserSettings(settings: UserSettings) {
    const order = readOrder(settings.configurations_card_order) ?? defaultConfigurationsCardOrder;
    await setConfigurationCardOrder(order, false);
  }

  function resetHomeStore() {
    setHighlights(defaultHighlightsCardOrder);
    setConfigurations(defaultConfigurationsCardOrder);
    Storage.forget(HIGHLIGHT_ORDER);
    Storage.forget(CONFIGURATION_ORDER);
  }

  return {
    data: { highlightCardOrder, configurationCardOrder },
    actions: {
      loadCachedHighlightCardOrder,
      loadCachedConfigurationCardOrder,
      setHighlightCardOrder,
      setConfigurationCardOrder,
      setHighlightCardOrderFromUserSettings,
      setConfigurationCardOrderFromUserSettings,
      resetHomeStore,
    },
  };
}

export const [HomeStoreProvider, useHomeContext] = containerStore(useHomeData);

export { useHomeData as __useHomeData };
