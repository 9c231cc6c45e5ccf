/*
 * Fills its parent with the back camera's picture and hands on the text of QR codes, ignoring
 * other barcodes.
 */
import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';

export type QrCameraProps = { onCode: (code: string) => void };

export const QrCamera = ({ onCode }: QrCameraProps) => (
  <CameraView
    facing="back"
    barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
    onBarcodeScanned={({ data }) => onCode(data)}
    style={StyleSheet.absoluteFill}
  />
);
