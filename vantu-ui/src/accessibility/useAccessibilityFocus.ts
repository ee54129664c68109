import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { moveFocus } from './moveFocus';

interface FocusOptions {
  disabled?: boolean;
  delayMs?: number;
  /** Asked when the time has come: others may have led the reader on by then. */
  isTooLate?: () => boolean;
}

/** The screen reader goes to the element that takes the returned reference as soon as it shows. */
export function useAccessibilityFocus(options: FocusOptions = {}) {
  const { disabled = false, delayMs = 0, isTooLate } = options;
  const element = useRef<HostInstance>(null);
  useEffect(() => {
    if (disabled) return;
    const focus = () => {
      if (element.current && !isTooLate?.()) moveFocus(element.current);
    };
    if (delayMs <= 0) {
      focus();
      return;
    }
    const timer = setTimeout(focus, delayMs);
    return () => clearTimeout(timer);
  }, [disabled, delayMs, isTooLate]);
  return element;
}
