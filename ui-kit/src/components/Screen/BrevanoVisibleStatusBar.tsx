import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { system } from '../../base';

/** Keeps what is below it clear of Android's status bar. An iPhone's screens are clear of theirs by themselves. */
export function BrevanoVisibleStatusBar() {
  const { top } = useSafeAreaInsets();
  return <View style={{ width: '100%', height: system.isIos ? 0 : top }} />;
}
