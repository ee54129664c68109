import { useSyncExternalStore } from 'react';
import { getKeyboardInset } from './getKeyboardInset.web';

/** More than a browser's own bars take when they come and go. */
const SMALLEST_KEYBOARD = 150;

function subscribe(onChange: () => void) {
  const { visualViewport } = window;
  visualViewport?.addEventListener('resize', onChange);
  return () => visualViewport?.removeEventListener('resize', onChange);
}

const isKeyboardVisible = () => getKeyboardInset() > SMALLEST_KEYBOARD;

export const useKeyboardVisible = (): boolean => useSyncExternalStore(subscribe, isKeyboardVisible);
