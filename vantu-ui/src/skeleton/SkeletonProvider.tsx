import { type ReactNode, useMemo, useRef } from 'react';
import {
  cancelAnimation,
  Easing,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';
import { SkeletonContext } from './SkeletonContext';
import { SWEEP_DURATION_MS } from './sweep';

const timing = { duration: SWEEP_DURATION_MS, easing: Easing.linear };

export function SkeletonProvider({ children }: { children: ReactNode }) {
  const animationValue = useSharedValue(0);
  const mounted = useRef(0);
  const clock = useMemo(
    () => ({
      animationValue,
      runAnimation: () => {
        mounted.current += 1;
        if (mounted.current > 1) return;
        animationValue.value = 0;
        animationValue.value = withRepeat(withTiming(1, timing), -1);
      },
      stopAnimation: () => {
        mounted.current -= 1;
        if (mounted.current === 0) cancelAnimation(animationValue);
      },
    }),
    [animationValue],
  );
  return <SkeletonContext value={clock}>{children}</SkeletonContext>;
}
