import { useEffect } from 'react';
import { findSeen } from 'vantu-ui/accessibility/focusHeading.web';
import { config } from '@/core/settings/config';
import { stringTable } from '@/core/strings/stringTable';
import { navigationRef } from './navigationRef';

const LOOK_MS = 300;
const MOST_LOOKS = 100;

/** Calls the browser's window by the page that it shows, once that has its heading. */
export function useWindowTitle(): void {
  useEffect(() => {
    let timer: ReturnType<typeof setInterval> | undefined;
    const nameWindow = () => {
      clearInterval(timer);
      let looks = 0;
      let seen: HTMLElement | undefined;
      timer = setInterval(() => {
        const before = seen;
        seen = findSeen('h1');
        document.title = titleOf(seen);
        // It closes without a further page.
        if (seen?.closest('[aria-modal]')) return;
        looks += 1;
        // While a page comes in, the one before may still be seen.
        if ((seen && seen === before) || looks === MOST_LOOKS) clearInterval(timer);
      }, LOOK_MS);
    };
    nameWindow();
    const stopListening = navigationRef.addListener('state', nameWindow);
    return () => {
      clearInterval(timer);
      stopListening();
    };
  }, []);
}

/**
 * The title stays in the browser's history, and whoever looks at the screen reads it. So only words count that the app
 * has for every customer, as those of its products: all others may tell a name, an amount or who is paid.
 */
function titleOf(heading?: HTMLElement): string {
  const words = [heading?.ariaLabel, heading?.firstChild?.textContent];
  const texts = new Set(Object.values(stringTable));
  const isProduct = heading?.dataset.productName !== undefined;
  const name = words.find((text) => text && (isProduct || texts.has(text)));
  return [name, config.DISPLAY_NAME].filter(Boolean).join(' – ');
}
