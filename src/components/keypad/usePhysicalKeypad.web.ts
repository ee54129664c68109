import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import {
  BACKSPACE,
  isTypedAhead,
  takeTypedAhead,
} from 'vantu-ui/molecules/textInput/typedAhead.web';

const LOOK_MS = 50;

/**
 * Lets the keyboard type on the screen's keypad, unless something lies above the screen. What is typed while the screen is
 * on its way, or while a sheet above it closes, waits for it: of $12.50 only the end would be there.
 */
export function usePhysicalKeypad(press: (key: string) => void): void {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    let look: ReturnType<typeof setTimeout>;
    const isCovered = () => document.querySelector('[aria-modal=true]') !== null;
    const pressTyped = () => {
      clearTimeout(look);
      if (!isTypedAhead()) return;
      if (isCovered()) {
        look = setTimeout(pressTyped, LOOK_MS);
        return;
      }
      for (const key of takeTypedAhead()) {
        if (key === BACKSPACE) press('<');
        else if (/[\d.,]/.test(key)) press(key);
      }
    };
    pressTyped();
    document.addEventListener('keydown', pressTyped);
    return () => {
      clearTimeout(look);
      document.removeEventListener('keydown', pressTyped);
    };
  }, [isFocused, press]);
}
