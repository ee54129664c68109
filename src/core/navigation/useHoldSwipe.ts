import { createContext, useContext, useEffect } from 'react';
import { useIsScreenFocused } from 'vantu-ui/hooks/useIsScreenFocused';
import { isIOS } from '@/platform/os';

/** Keeps a swipe from leading out of the stack, and of those around it, until the function returned is called. */
export const HoldSwipeContext = createContext<() => () => void>(() => () => {});

/**
 * iPhones have a swipe in place of a back button, and the page is gone before anybody is asked. While active, it does
 * nothing: for pages that the back button wouldn't simply leave.
 */
export function useHoldSwipe(isActive: boolean): void {
  const holdSwipe = useContext(HoldSwipeContext);
  const isHeld = useIsScreenFocused() && isActive && isIOS();
  useEffect(() => (isHeld ? holdSwipe() : undefined), [isHeld, holdSwipe]);
}
