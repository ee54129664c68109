import { useSyncExternalStore } from 'react';

let count = 0;
const listeners = new Set<() => void>();

export function noteLayerClosing(): void {
  count += 1;
  for (const listener of listeners) listener();
}

function subscribe(onClosing: () => void) {
  listeners.add(onClosing);
  return () => listeners.delete(onClosing);
}

/** How many dialogs and sheets have closed: each time, what lay below comes into view anew. */
export const useLayerClosings = (): number => useSyncExternalStore(subscribe, () => count);
