import { useNavigation } from '@react-navigation/native';
import { askToWaitForSync } from '@/components/leaving/useUnlessSyncing';
import { useWatchInfoContext } from '@/container';
import { SYNC_STATUS } from '@/core/constants/sync';

/** The press on a section's "Editar". A sync brings the order from the backend, so nobody edits it meanwhile. */
export function useOpenEditor(screen: 'HighlightsSorter' | 'ConfigurationsSorter') {
  const navigation = useNavigation();
  const isSyncing = useWatchInfoContext(
    ({ data }) => data.syncStatus === SYNC_STATUS.STARTED || data.syncStatus === SYNC_STATUS.COMPLETE_WATCH,
  );
  return () => (isSyncing ? askToWaitForSync() : navigation.navigate('HomeStack', { screen }));
}
