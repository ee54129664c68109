import { useSyncExternalStore } from 'react';

/** More than a browser's own bars take when they come and go. */
const SMALLEST_KEYBOARD = 150;

function subscribe(onChange: () => void) {
  const { visualViewport } = window;
  visualViewport?.addEventListener('resize', onChange);
  return () => visualViewport?.removeEventListener('resize', onChange);
}

/** Browsers tell nothing of the on-screen keyboard but the room that it leaves. */
function isKeyboardVisible(): boolean {
  const { visualViewport, innerHeight } = window;
  if (!visualViewport) return false;
  const { height, scale } = visualViewport;
  return innerHeight - height * scale > SMALLEST_KEYBOARD;
}

export const useKeyboardVisible = (): boolean => useSyncExternalStore(subscribe, isKeyboardVisible);
