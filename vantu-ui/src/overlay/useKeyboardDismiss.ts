import { useEffect } from 'react';
import { Keyboard } from 'react-native';

export function useKeyboardDismiss({ hide }: { hide: boolean }): void {
  useEffect(() => {
    if (hide) Keyboard.dismiss();
  }, [hide]);
}
