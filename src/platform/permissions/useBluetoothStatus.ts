import { useEffect, useState } from 'react';
import { bluetoothAdapter } from './bluetoothAdapter';

/** The state of the phone's Bluetooth adapter; null until it is known. */
export function useBluetoothStatus() {
  const [state, setState] = useState<string | null>(null);

  useEffect(() => {
    const subscription = bluetoothAdapter.addListener(setState);
    bluetoothAdapter.report();
    return () => subscription.remove();
  }, []);

  return state;
}
