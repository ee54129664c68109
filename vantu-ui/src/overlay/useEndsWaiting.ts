import { useEffect } from 'react';
import { focusHeading } from '../accessibility/focusHeading';
import { useIsScreenFocused } from '../hooks/useIsScreenFocused';

let count = 0;
const shown = new Set<number>();

/**
 * For a page or dialog to be read: a loader that was asked for before it came doesn't stay over it, and whoever listens
 * hears it, also where it takes the place of a form on the same screen.
 */
export function useEndsWaiting(): void {
  const isShown = useIsScreenFocused();
  useEffect(() => {
    if (!isShown) return;
    let ending = 0;
    // A new page's own loader is asked for in the same breath, and ends with the page's own waiting.
    const timer = setTimeout(() => {
      count += 1;
      ending = count;
      shown.add(ending);
      focusHeading();
    });
    return () => {
      clearTimeout(timer);
      shown.delete(ending);
    };
  }, [isShown]);
}

/** The number of the ending that was shown last, of those that still are; later ones have higher numbers. */
export const latestEnding = (): number => Math.max(0, ...shown);
