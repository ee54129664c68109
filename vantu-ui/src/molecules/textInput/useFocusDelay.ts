import { type RefObject, useEffect } from 'react';
import { TextInput } from 'react-native';

/** How long an input waits for the screen to settle before it takes the focus. */
export const INPUT_FOCUS_DELAY_MS = 250;
/** Quiet time after the last keystroke before a typed text is acted on. */
export const INPUT_TEXT_DEBOUNCE_MS = 1000;

/** The field in which the customer types now. */
const focusedInput = () => TextInput.State.currentlyFocusedInput();

/** The page that was left may still have taken the focus, which nobody asked for. */
let focusedByItself: unknown;

/**
 * Focuses an input once the screen around it has settled: after the time given, or the usual one. Whoever
 * has gone to another field by then stays there.
 */
export function useFocusDelay(
  input: RefObject<{ focus: () => void } | null>,
  delay?: boolean | number,
  /** What is asked for: with the next question on the same page, the input takes the focus again. */
  question?: string,
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another question begins anew
  useEffect(() => {
    if (!delay) return;
    const wait = delay === true ? INPUT_FOCUS_DELAY_MS : delay;
    const before = focusedInput();
    const timer = setTimeout(() => {
      const now = focusedInput();
      if (now && now !== before && now !== focusedByItself) return;
      input.current?.focus();
      focusedByItself = focusedInput();
    }, wait);
    return () => clearTimeout(timer);
  }, [input, delay, question]);
}
