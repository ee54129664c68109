import { useEffect, useMemo, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { Motion } from '../motion/motions';
import { MODAL_HIDE_DURATION, MODAL_SHOW_DURATION, QUARTER_SEC_IN_MS } from '../utils/timing';

/** How an overlay comes and goes: faded, there at once and faded out, or up from the bottom edge. */
export type PresentationType = 'FADE' | 'LOADER' | 'SLIDE';

interface AnimationSkips {
  skipEntering?: boolean;
  skipExiting?: boolean;
}

const FADE_IN: Motion = { opacity: 0, durationMs: MODAL_SHOW_DURATION };
const FADE_OUT: Motion = { opacity: 0, durationMs: MODAL_HIDE_DURATION };

/** The motions with which an overlay enters and leaves; without one it does so at once. */
export function useAnimationType(
  presentationType: PresentationType | undefined,
  { skipEntering = false, skipExiting = false }: AnimationSkips = {},
): { in?: Motion; out?: Motion } {
  const { height } = useWindowDimensions();
  return useMemo(() => {
    const slide: Motion = { opacity: 1, translateY: height, durationMs: QUARTER_SEC_IN_MS };
    const motions = {
      FADE: { in: FADE_IN, out: FADE_OUT },
      LOADER: { in: undefined, out: FADE_OUT },
      SLIDE: { in: slide, out: slide },
    };
    const motion = presentationType && motions[presentationType];
    return {
      in: skipEntering ? undefined : motion?.in,
      out: skipExiting ? undefined : motion?.out,
    };
  }, [presentationType, skipEntering, skipExiting, height]);
}

/** True while something is visible, and after that for as long as it takes to leave. */
export function useStaysForExit(visible: boolean, exitMs: number): boolean {
  const [isPresent, setIsPresent] = useState(visible);
  useEffect(() => {
    if (visible) {
      setIsPresent(true);
      return;
    }
    const timer = setTimeout(() => setIsPresent(false), exitMs);
    return () => clearTimeout(timer);
  }, [visible, exitMs]);
  return visible || isPresent;
}
