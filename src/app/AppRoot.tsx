/*
 * Wraps the app in its providers, from the outermost that the others may rely on to the toast
 * beside App. The error boundary encloses the Store, so an error thrown while the stores render
 * can reach it too. The toast is a sibling of App and so stays mounted whatever screen is shown.
 */
import { Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { BrevanoAppProvider, BrevanoToast, constants } from 'ui-kit';
import { GestureRoot } from 'ui-kit/base';
import { BrevanoErrorBoundary } from '@/components/BrevanoErrorBoundary';
import { Store } from '@/container';
import { App } from './App';

/** Drawing starts at once with these, also where the phone hasn't told its own yet. */
const FIRST_METRICS = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, ...Dimensions.get('window') },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export function AppRoot() {
  return (
    <BrevanoAppProvider app={constants.APP.ORVALEN}>
      <BrevanoErrorBoundary>
        <Store>
          <GestureRoot>
            <SafeAreaProvider initialMetrics={FIRST_METRICS}>
              <App />
              <BrevanoToast />
            </SafeAreaProvider>
          </GestureRoot>
        </Store>
      </BrevanoErrorBoundary>
    </BrevanoAppProvider>
  );
}
