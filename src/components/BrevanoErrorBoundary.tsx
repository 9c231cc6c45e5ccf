import { Component, type ErrorInfo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text } from 'ui-kit/base';
import { Logger } from '@/core/logger';
import { darkTheme } from '@/core/theme';
import { crashReporting } from '@/platform/crashReporting';

/** Shows one line in place of an app that failed to draw, and keeps the log that led there. */
export class BrevanoErrorBoundary extends Component<{ children: ReactNode }, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    crashReporting.recordError(error);
    Logger.error(error, componentStack);
    Logger.saveCache();
  }

  override render() {
    if (!this.state.failed) return this.props.children;
    return (
      <View style={styles.screen}>
        <Text style={darkTheme.typography.text3}>Um erro desconhecido ocorreu.</Text>
      </View>
    );
  }
}

// It stands above the theme's provider, so it is dark for everyone.
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: pixelToDP(8),
    backgroundColor: darkTheme.palette.background,
  },
});
