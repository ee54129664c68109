import { CameraView } from 'expo-camera';
import { StyleSheet } from 'react-native';
import type { CodeScannerProps } from './CodeScannerProps';

/** Fills its parent with what the back camera sees, and reads QR codes. The camera must be allowed. */
export const CodeScanner = ({ onRead, onError }: CodeScannerProps) => (
  <CameraView
    style={StyleSheet.absoluteFill}
    facing="back"
    barcodeScannerSettings={{ barcodeTypes: ['qr'] }}
    onBarcodeScanned={({ data }) => onRead(data)}
    onMountError={({ message }) => onError(new Error(message))}
  />
);
