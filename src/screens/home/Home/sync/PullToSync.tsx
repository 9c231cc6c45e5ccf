/*
 * Gives the sync button, the progress bar and the list one shared useFollowedSync result, so they
 * can't disagree about the sync. The platform decides only which list carries the content.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { system } from 'ui-kit/base';
import { RefreshControl } from '@/platform/views/RefreshControl';
import { IosList } from './IosList';
import { SyncButton } from './SyncButton';
import { SyncProgressContainer } from './SyncProgressContainer';
import { useFollowedSync } from './useFollowedSync';

/** The list that starts a sync when it is pulled down, and shows every sync's progress below its panel. */
export function PullToSync({ panel, children }: { panel: ReactNode; children: ReactNode }) {
  const sync = useFollowedSync();
  // Built once for both lists, so the bar comes before the sections on either platform.
  const content = (
    <>
      <SyncProgressContainer isRefreshing={sync.isRefreshing} />
      {children}
    </>
  );
  // IosList gets the panel separately because it lays it over the list, while elsewhere the panel
  // scrolls as the first child. There a refresh starts the sync directly.
  return (
    <View style={styles.fill}>
      <SyncButton disabled={!sync.isConnected} onPress={sync.startSync} />
      {system.isIos ? (
        <IosList sync={sync} panel={panel}>
          {content}
        </IosList>
      ) : (
        <ScrollView refreshControl={<RefreshControl refreshing={false} onRefresh={sync.startSync} />}>
          {panel}
          {content}
        </ScrollView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
