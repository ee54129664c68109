import { useEffect } from 'react';
import { obtainDeviceFingerprint } from './obtainDeviceFingerprint';

export function useInitializeDeviceFingerPrint() {
  useEffect(() => {
    void obtainDeviceFingerprint();
  }, []);
}
