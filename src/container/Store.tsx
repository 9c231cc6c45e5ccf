import type { ReactNode } from 'react';
import { MainStoreContext, type StoreProvider } from '@/core/store';
import { TrainingVideosStoreProvider } from '@/exercise/trainingVideos';
import { OrvalenThemeProvider } from '@/stores/theme';
import { UserStoreProvider } from '@/stores/user';
import { UserSettingsStoreProvider } from '@/stores/userSettings';
import { ActivityMonitorHistoryStoreProvider } from '@/sync/histories/activityMonitorHistory';
import { SyncHandlerStoreProvider } from '@/sync/syncHandler';
import { PairingStoreProvider } from '@/watch/pairing';
import { registry } from './registry';

// No release contains it.
const OfferPairing = process.env.EXPO_PUBLIC_TRIAL
  ? (require('./OfferPairing') as typeof import('./OfferPairing')).OfferPairing
  : undefined;

/** The providers around the children, the first outermost. */
function nest(providers: StoreProvider[], children: ReactNode) {
  // biome-ignore lint/correctness/useJsxKeyInIterable: they lie inside each other, not side by side
  return providers.reduceRight((inside, Provider) => <Provider>{inside}</Provider>, children);
}

/** Stores that every store of the container may use. */
export const TopLevelProviders: StoreProvider = ({ children }) =>
  nest([UserSettingsStoreProvider, PairingStoreProvider, UserStoreProvider, OrvalenThemeProvider], children);

export const MainStoreProvider: StoreProvider = ({ children }) =>
  nest(Object.values(registry), <MainStoreContext value={true}>{children}</MainStoreContext>);

/** Stores that may use the container. */
export const LowerLevelProviders: StoreProvider = ({ children }) =>
  nest(
    [ActivityMonitorHistoryStoreProvider, SyncHandlerStoreProvider, TrainingVideosStoreProvider],
    children,
  );

/** Every store of the app. */
export const Store: StoreProvider = ({ children }) => (
  <TopLevelProviders>
    <MainStoreProvider>
      <LowerLevelProviders>{children}</LowerLevelProviders>
    </MainStoreProvider>
    {OfferPairing && <OfferPairing />}
  </TopLevelProviders>
);
