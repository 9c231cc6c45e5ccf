import { useEffect, useEffectEvent } from 'react';
import { DeviceEventEmitter } from 'react-native';
import { QrCamera, type QrCameraProps } from './QrCamera';

/**
 * Fills its parent with the back camera's picture, and tells a code again and again while it sees it. Without a camera,
 * or the permission for it, it shows nothing and sees only what the simulated watch holds before it.
 */
export function QrScanner({ onCode }: QrCameraProps) {
  const tell = useEffectEvent(onCode);

  useEffect(() => {
    const subscription = DeviceEventEmitter.addListener('simulator-qr-code', (code: string) => tell(code));
    return () => subscription.remove();
  }, []);

  return <QrCamera onCode={onCode} />;
}
