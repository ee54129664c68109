import { lazy, Suspense } from 'react';
import type { SharedValue } from 'react-native-reanimated';

export interface BlurHeaderProps {
  headerHeight: number;
  /** How far the screen below has scrolled. */
  scrollY: SharedValue<number>;
}

const BlurLayers = lazy(() =>
  import('./BlurLayers').then((module) => ({ default: module.BlurLayers })),
);

/** Darkens what scrolls under a transparent header; nothing has before the layers are loaded. */
export const BlurHeader = (props: BlurHeaderProps) => (
  <Suspense fallback={null}>
    <BlurLayers {...props} />
  </Suspense>
);
