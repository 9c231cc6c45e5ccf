import { DeviceEventEmitter, Linking } from 'react-native';

const STATE_CHANGED = 'bluetooth-adapter-state';
/** Heard only where the watch, and with it the adapter, is simulated. */
const ENABLE_SIMULATED = 'simulator-enable-bluetooth';

/**
 * The phone's Bluetooth adapter. No library at hand tells its state, which a native service must do here; until then
 * it counts as on, but for the simulated watch, which can switch it. A watch that is lost because Bluetooth was
 * switched off is reported by the watch module itself.
 */
export const bluetoothAdapter = {
  /** "on", "off", "unauthorized" (the app may not use it) or something else that is neither on nor off. */
  state: 'on',
  /** Once, when the app starts: a native service is woken here. */
  start() {
    bluetoothAdapter.report();
  },
  /** On Android: asks the user to let it be switched on. */
  enable() {
    if (DeviceEventEmitter.listenerCount(ENABLE_SIMULATED) > 0)
      return DeviceEventEmitter.emit(ENABLE_SIMULATED);
    const ask = async () => Linking.sendIntent('android.bluetooth.adapter.action.REQUEST_ENABLE');
    ask().catch(() => {});
  },
  /** Has the state reported to everyone who listens. */
  report: () => DeviceEventEmitter.emit(STATE_CHANGED, bluetoothAdapter.state),
  addListener: (listener: (state: string) => void) => DeviceEventEmitter.addListener(STATE_CHANGED, listener),
};

DeviceEventEmitter.addListener('simulator-bluetooth', ({ state }: { state: 'on' | 'off' }) => {
  bluetoothAdapter.state = state;
  bluetoothAdapter.report();
});
