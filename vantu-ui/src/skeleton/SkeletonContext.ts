import { createContext } from 'react';

/** The one clock that all placeholders of a screen shimmer by; it runs while any of them is there. */
export interface SkeletonClock {
  /** Runs from 0 to 1, over and over. */
  animationValue: { value: number };
  runAnimation: () => void;
  stopAnimation: () => void;
}

export const SkeletonContext = createContext<SkeletonClock>({
  animationValue: { value: 0 },
  runAnimation: () => {},
  stopAnimation: () => {},
});
