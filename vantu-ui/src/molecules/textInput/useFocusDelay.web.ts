import { type RefObject, useEffect } from 'react';
import { isFocusLost } from '../../accessibility/focusHeading.web';
import { enterField } from './enterField.web';
import { hasGoneOn, isField } from './typedAhead.web';

/** By then what comes in by a movement is in its place, and screen readers know the page. */
const SETTLED_MS = 250;

/**
 * Browsers don't wait: what is typed right after a press belongs into the field that the press brings, and iPhones open
 * their keyboard for no field that comes later. Whoever has gone on to another control meanwhile stays there.
 */
export function useFocusDelay(
  input: RefObject<{ focus: (options?: FocusOptions) => void } | null>,
  delay?: boolean | number,
  /** What is asked for: with the next question on the same page, the input takes the focus again. */
  question?: string,
) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: another question begins anew
  useEffect(() => {
    if (!delay) return;
    let isGone = false;
    let tellReaders = () => {};
    const enter = () => {
      if (!isGone && input.current && !hasGoneOn()) tellReaders = enterField(input.current);
    };
    // After the title and the layer around it, which take the focus as they come.
    queueMicrotask(enter);

    let timer: ReturnType<typeof setTimeout>;
    const frame = requestAnimationFrame(() => {
      timer = setTimeout(() => {
        if (isFocusLost()) enter();
        tellReaders();
        const { activeElement } = document;
        if (isField(activeElement)) activeElement.scrollIntoView({ block: 'nearest' });
      }, SETTLED_MS);
    });
    return () => {
      isGone = true;
      cancelAnimationFrame(frame);
      clearTimeout(timer);
    };
  }, [input, delay, question]);
}
