import { useSyncExternalStore } from 'react';

/** More than a browser's own bars take when they come and go. */
const SMALLEST_KEYBOARD = 150;

function subscribe(onChange: () => void) {
  const { visualViewport } = window;
  visualViewport?.addEventListener('resize', onChange);
  return () => visualViewport?.removeEventListener('resize', onChange);
}

/** Browsers tell nothing of the on-screen keyboard but the room that it leaves. */
function readInset(): number {
  const { visualViewport, innerHeight } = window;
  if (!visualViewport) return 0;
  const inset = Math.round(innerHeight - visualViewport.height * visualViewport.scale);
  return inset > SMALLEST_KEYBOARD ? inset : 0;
}

export const useKeyboardInset = (): number => useSyncExternalStore(subscribe, readInset);
