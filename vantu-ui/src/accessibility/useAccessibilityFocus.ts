import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { moveFocus } from './moveFocus';

interface FocusOptions {
  disabled?: boolean;
  delayMs?: number;
}

/** The screen reader goes to the element that takes the returned reference as soon as it shows. */
export function useAccessibilityFocus({ disabled = false, delayMs = 0 }: FocusOptions = {}) {
  const element = useRef<HostInstance>(null);
  useEffect(() => {
    if (disabled) return;
    const focus = () => element.current && moveFocus(element.current);
    if (delayMs <= 0) {
      focus();
      return;
    }
    const timer = setTimeout(focus, delayMs);
    return () => clearTimeout(timer);
  }, [disabled, delayMs]);
  return element;
}
