import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { BACKSPACE, takeTypedAhead } from 'vantu-ui/molecules/textInput/typedAhead.web';
import { onLayersClosed } from 'vantu-ui/overlay/layerFocus';
import { areKeysHeld } from 'vantu-ui/overlay/useKeyHold.web';

/**
 * Lets the keyboard type on the screen's keypad, unless something lies above the screen or is on its way there. What is
 * typed while the screen itself is on its way, or a sheet above it closes, waits for it: of $12.50 only the end would be
 * there.
 */
export function usePhysicalKeypad(press: (key: string) => void): void {
  const isFocused = useIsFocused();
  const pressTyped = useEffectEvent(() => {
    if (document.querySelector('[aria-modal=true]')) return;
    for (const key of takeTypedAhead()) {
      if (key === BACKSPACE) press('<');
      else if (/[\d.,]/.test(key)) press(key);
    }
  });
  useEffect(() => {
    if (!isFocused) return;
    pressTyped();
    // Shortcuts come through while other keys are held.
    const hearKey = () => areKeysHeld() || pressTyped();
    document.addEventListener('keydown', hearKey);
    const stopWaiting = onLayersClosed(() => pressTyped());
    return () => {
      document.removeEventListener('keydown', hearKey);
      stopWaiting();
    };
  }, [isFocused]);
}
