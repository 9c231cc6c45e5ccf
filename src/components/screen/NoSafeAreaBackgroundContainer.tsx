import type { ReactNode } from 'react';
import { StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { KeyboardSpacer, system, useTheme } from 'ui-kit/base';

type NoSafeAreaBackgroundContainerProps = { children?: ReactNode; style?: StyleProp<ViewStyle> };

/** The root of a screen that reaches all of the phone's edges, as a map does. */
export function NoSafeAreaBackgroundContainer({ children, style }: NoSafeAreaBackgroundContainerProps) {
  const { palette } = useTheme();
  return (
    <View style={[styles.fill, { backgroundColor: palette.background }]}>
      <StatusBar translucent backgroundColor="transparent" />
      <View style={[styles.fill, style]}>
        {children}
        {system.isIos && <KeyboardSpacer />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
