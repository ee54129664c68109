import { useSyncExternalStore } from 'react';
import type { Drawing } from './drawing';
import type { ICONS, IconName } from './icons';

let icons: typeof ICONS | undefined;
const readers = new Set<() => void>();

/** The drawing of an icon; none while the drawings load, nor for a name that has none. */
export const useDrawing = (name: IconName): Drawing | undefined =>
  useSyncExternalStore(subscribe, () => icons?.[name]);

/** All drawings weigh as much as a screen, so a page loads them when it shows its first icon. */
async function load() {
  icons ??= (await import('./icons')).ICONS;
  for (const tell of readers) tell();
}

function subscribe(tell: () => void) {
  readers.add(tell);
  if (!icons) void load();
  return () => void readers.delete(tell);
}
