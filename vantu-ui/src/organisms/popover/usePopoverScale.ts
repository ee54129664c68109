import { useRef, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { ANIMATION_DURATIONS, motionCubicOut } from '../../motion/pressMotion';
import { useReducedMotion } from '../../motion/useReducedMotion';
import { POPOVER_SCALE_MAX, POPOVER_SCALE_MIN } from './popoverConstants';

/** The size of the card, which grows out of its arrow and goes back into it. */
export function usePopoverScale() {
  const [popoverScaleSize] = useState(() => new Animated.Value(POPOVER_SCALE_MIN));
  const onShrunk = useRef<() => void>(undefined);
  const { durationMs, easing } = motionCubicOut(ANIMATION_DURATIONS.medium);
  const duration = useReducedMotion() ? 0 : durationMs;
  const useNativeDriver = Platform.OS !== 'web';
  const move = (toValue: number) =>
    Animated.timing(popoverScaleSize, { toValue, duration, easing, useNativeDriver });

  const grow = () => move(POPOVER_SCALE_MAX).start();
  const end = () => {
    const then = onShrunk.current;
    onShrunk.current = undefined;
    then?.();
  };
  /** A second press on a card that is already leaving does nothing. */
  const shrink = (then: () => void, skipAnimation: boolean) => {
    if (onShrunk.current && !skipAnimation) return;
    onShrunk.current = then;
    if (!skipAnimation) {
      move(POPOVER_SCALE_MIN).start(end);
      return;
    }
    popoverScaleSize.setValue(POPOVER_SCALE_MIN);
    end();
  };
  return { popoverScaleSize, grow, shrink };
}
