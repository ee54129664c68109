import { useLayoutEffect, useRef } from 'react';

/** Browsers take the focus from a button that is disabled, but not from one that only says so. */
export function useSaidDisabled(isDisabled: boolean): object {
  const button = useRef<HTMLElement>(null);
  // Each time, as another element may have taken the button's place.
  useLayoutEffect(() => {
    if (button.current) button.current.ariaDisabled = isDisabled ? 'true' : null;
  });
  return { ref: button };
}
