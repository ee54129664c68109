import { useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import type { PressableContainerProps } from '../atoms/PressableContainer';
import { motionCubicOut } from './motions';
import { useGlide } from './useGlide';

type Pressed = Pick<PressableContainerProps, 'disabled' | 'onPressIn' | 'onPressOut'>;

/** Moves from 0 to 1 while a surface is pressed and back when it is let go. */
export function usePressProgress({ onPressIn, onPressOut, disabled }: Pressed) {
  const [isPressed, setIsPressed] = useState(false);
  const progress = useGlide(isPressed && !disabled ? 1 : 0, motionCubicOut());
  const pressEvents = {
    onPressIn: (event: GestureResponderEvent) => {
      onPressIn?.(event);
      setIsPressed(true);
    },
    onPressOut: (event: GestureResponderEvent) => {
      onPressOut?.(event);
      setIsPressed(false);
    },
  };
  return { progress, pressEvents };
}
