import { useNavigation } from '@react-navigation/native';
import type { HistoryChartsStackParams } from '@/navigation/params';
import { useUnlessSyncing } from '../leaving/useUnlessSyncing';

/** The press of a card: it opens this history, but not during a sync. */
export function useOpenHistory(screen: keyof HistoryChartsStackParams) {
  const navigation = useNavigation();
  return useUnlessSyncing(() => navigation.navigate('HistoryChartsStack', { screen }));
}
