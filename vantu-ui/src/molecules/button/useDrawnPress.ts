import { useLayoutEffect, useReducer, useRef } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { answerPress } from '../../atoms/answerPress';
import type { ButtonProps } from './Button';

/**
 * A busy phone hands over the last keys and the press behind them at once, and draws nothing in between. What was drawn
 * before the keys would pay $12 in place of $125, so the press is answered by what is drawn after them: once, however
 * many presses came, and not at all where the page has gone or the button takes none by then.
 */
export function useDrawnPress(onPress: ButtonProps['onPress'], isReady: boolean) {
  const pressed = useRef<GestureResponderEvent>(undefined);
  const [, draw] = useReducer((count: number) => count + 1, 0);
  useLayoutEffect(() => {
    const event = pressed.current;
    pressed.current = undefined;
    if (event && isReady) answerPress(() => onPress?.(event));
  });
  const press = (event: GestureResponderEvent) => {
    pressed.current = event;
    draw();
  };
  return onPress && press;
}
