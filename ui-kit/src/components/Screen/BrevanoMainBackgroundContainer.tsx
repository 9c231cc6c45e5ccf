import type { ReactNode } from 'react';
import { StatusBar, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardSpacer, type PaletteKey, pixelToDP, system, useTheme } from '../../base';
import { BrevanoVisibleStatusBar } from './BrevanoVisibleStatusBar';

type BrevanoMainBackgroundContainerProps = {
  children?: ReactNode;
  backgroundColor?: PaletteKey;
  /** The colour of the strips beside a notch, a home indicator and the like. */
  safeAreaBackgroundColor?: PaletteKey;
  containerPadding?: boolean;
  /** Lets the content begin under Android's status bar. */
  hideStatusBar?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The root of a screen: its content stays clear of the phone's edges, its status bar and its keyboard. */
export function BrevanoMainBackgroundContainer({
  children,
  backgroundColor = 'background',
  safeAreaBackgroundColor = backgroundColor,
  containerPadding = true,
  hideStatusBar = false,
  style,
}: BrevanoMainBackgroundContainerProps) {
  const { palette } = useTheme();
  const { top, bottom, left, right } = useSafeAreaInsets();
  const safeArea = {
    paddingTop: system.isIos ? top : 0,
    paddingBottom: bottom,
    paddingLeft: left,
    paddingRight: right,
    backgroundColor: palette[safeAreaBackgroundColor],
  };
  return (
    <View style={[styles.fill, safeArea]}>
      <View
        style={[
          styles.fill,
          containerPadding && styles.padded,
          { backgroundColor: palette[backgroundColor] },
        ]}
      >
        <StatusBar translucent backgroundColor="transparent" />
        {!hideStatusBar && <BrevanoVisibleStatusBar />}
        <View style={[styles.fill, style]}>{children}</View>
        <KeyboardSpacer />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  padded: { paddingHorizontal: pixelToDP(24) },
});
