import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

/** Lets the keyboard type on the screen's keypad, unless something lies above the screen. */
export function usePhysicalKeypad(press: (key: string) => void): void {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const type = ({ key, target, ctrlKey, metaKey, altKey }: KeyboardEvent) => {
      if (ctrlKey || metaKey || altKey || target instanceof HTMLInputElement) return;
      if (document.querySelector('[aria-modal=true]')) return;
      if (/^[\d.,]$/.test(key)) press(key);
      if (key === 'Backspace') press('<');
    };
    document.addEventListener('keydown', type);
    return () => document.removeEventListener('keydown', type);
  }, [isFocused, press]);
}
