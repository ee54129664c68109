import { useEffect } from 'react';
import { followHeading } from 'vantu-ui/accessibility/pageHeading.web';
import { config } from '@/core/settings/config';
import { stringTable } from '@/core/strings/stringTable';
import { navigationRef } from './navigationRef';

/** Calls the browser's window by the page that it shows, once that has its heading. */
export function useWindowTitle(): void {
  useEffect(() => {
    let stopFollowing = () => {};
    const nameWindow = () => {
      stopFollowing();
      stopFollowing = followHeading(['h1'], (heading) => {
        document.title = titleOf(heading);
        // A dialog closes without a further page.
        if (heading && !heading.closest('[aria-modal]')) stopFollowing();
      });
    };
    nameWindow();
    const stopListening = navigationRef.addListener('state', nameWindow);
    return () => {
      stopFollowing();
      stopListening();
    };
  }, []);
}

/**
 * The title stays in the browser's history, and whoever looks at the screen reads it. So only words count that the app
 * has for every customer, as those of its products: all others may tell a name, an amount or who is paid.
 */
function titleOf(heading?: HTMLElement): string {
  const words = [heading?.ariaLabel, heading?.firstChild?.textContent?.trim()];
  const texts = new Set(Object.values(stringTable));
  const isProduct = heading?.dataset.productName !== undefined;
  const name = words.find((text) => text && (isProduct || texts.has(text)));
  return [name, config.DISPLAY_NAME].filter(Boolean).join(' – ');
}
