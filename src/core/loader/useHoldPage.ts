import { useEffect } from 'react';
import { useBackPress } from 'vantu-ui/overlay/useBackPress';

let holds = 0;

/** Whether the page that is open still waits for what it has sent. */
export const isPageHeld = () => holds > 0;

/** While active, neither Back nor the header leads off the page. What it asks meanwhile can be answered. */
export function useHoldPage(isHeld: boolean): void {
  useBackPress(isHeld);
  useEffect(() => {
    if (!isHeld) return;
    holds += 1;
    return () => {
      holds -= 1;
    };
  }, [isHeld]);
}
