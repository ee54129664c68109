import { useLayoutEffect, useReducer, useRef } from 'react';
import { answerPress } from './answerPress';

type Answer<Event> = ((event: Event) => void) | null;

/**
 * A busy phone hands over the last keys and the press behind them at once, and draws nothing in between. What was drawn
 * before the keys would pay $12 in place of $125, so the press is answered by what is drawn after them: once, however
 * many presses came, and not at all where the page has gone or the control is disabled by then.
 */
export function useDrawnPress<Event>(answer?: Answer<Event>, isDisabled = false) {
  const pressed = useRef<{ event: Event }>(undefined);
  const [, draw] = useReducer((count: number) => count + 1, 0);
  useLayoutEffect(() => {
    const press = pressed.current;
    pressed.current = undefined;
    if (press && !isDisabled) answerPress(() => answer?.(press.event));
  });
  const press = (event: Event) => {
    pressed.current = { event };
    draw();
  };
  return answer ? press : undefined;
}
