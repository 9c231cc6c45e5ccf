import { Component, type ErrorInfo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { pixelToDP, Text } from 'ui-kit/base';
import { Logger } from '@/core/logger';
import { darkTheme } from '@/core/theme';
import { crashReporting } from '@/platform/services/crashReporting';

/** What the user reads in place of what failed to draw. */
export const UNKNOWN_ERROR = 'Um erro desconhecido ocorreu.';

interface BrevanoErrorBoundaryProps {
  children: ReactNode;
  /** Takes the place of the plain line. `drawAgain` gives the children another chance. */
  fallback?: (drawAgain: () => void) => ReactNode;
}

/** Shows one line in place of an app that failed to draw, and keeps the log that led there. */
export class BrevanoErrorBoundary extends Component<BrevanoErrorBoundaryProps, { failed: boolean }> {
  override state = { failed: false };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    crashReporting.recordError(error);
    Logger.error(error, componentStack);
    Logger.saveCache();
  }

  drawAgain = () => this.setState({ failed: false });

  override render() {
    const { children, fallback } = this.props;
    if (!this.state.failed) return children;
    if (fallback) return fallback(this.drawAgain);
    return (
      <View style={styles.screen}>
        <Text style={darkTheme.typography.text3}>{UNKNOWN_ERROR}</Text>
      </View>
    );
  }
}

// This screen stands above the theme's provider, so it is dark for everyone.
const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: pixelToDP(8),
    backgroundColor: darkTheme.palette.background,
  },
});
