import { useEffect } from 'react';
import { useIsScreenFocused } from 'vantu-ui/hooks/useIsScreenFocused';
import { useBackPress } from 'vantu-ui/overlay/useBackPress';
import { useHoldSwipe } from '@/core/navigation/useHoldSwipe';

let holds = 0;

/** For what leads off a page: nothing happens while the page that is open waits for what it has sent. */
export function unlessHeld<Values extends unknown[]>(press?: (...values: Values) => unknown) {
  return (
    press &&
    ((...values: Values) => {
      if (holds === 0) press(...values);
    })
  );
}

/**
 * While active, neither Back nor a swipe nor the header leads off the page. What it asks meanwhile can be answered, and
 * whoever was led to another page is free there.
 */
export function useHoldPage(isSending: boolean): void {
  const isHeld = useIsScreenFocused() && isSending;
  useBackPress(isHeld);
  useHoldSwipe(isSending);
  useEffect(() => {
    if (!isHeld) return;
    holds += 1;
    return () => {
      holds -= 1;
    };
  }, [isHeld]);
}
