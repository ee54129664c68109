/*
 * Holds whether a modal shows; `open` and `close` keep their identity across renders.
 */
import { useCallback, useState } from 'react';

export function useModal() {
  const [isVisible, setIsVisible] = useState(false);
  const open = useCallback(() => setIsVisible(true), []);
  const close = useCallback(() => setIsVisible(false), []);
  return { isVisible, open, close };
}
