/*
 * Sets light content on a dark theme and dark otherwise; a `barStyle` among the props wins.
 */
import { StatusBar, type StatusBarProps } from 'react-native';
import { useTheme } from 'ui-kit/base';

export function ThemedStatusBar(props: StatusBarProps) {
  const dark = useTheme().type === 'dark';
  return <StatusBar barStyle={dark ? 'light-content' : 'dark-content'} {...props} />;
}
