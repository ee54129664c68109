import { lazy, type PropsWithChildren, Suspense, useEffect } from 'react';
import { useJsonFlag } from '@/core/flags/jsonFlags';
import { baseLogger } from '@/core/logger/baseLogger';
import { isAndroidLowEndDevice } from '@/platform/device/isAndroidLowEndDevice';
import { isAndroid } from '@/platform/os';

const logger = baseLogger.extend('Animation Provider');

// The animation library is too heavy to start the app with for this alone.
const ForcedReducedMotion = lazy(() =>
  import('./ForcedReducedMotion').then((module) => ({ default: module.ForcedReducedMotion })),
);

/** Stills the app's animations on Android devices that can't keep up with them. */
export function AnimationProvider({ children }: PropsWithChildren) {
  const { animations, memoryBytes } = useJsonFlag('reduced-motion-enabled');
  const isSteered =
    isAndroid() && (animations === 'variation_on' || animations === 'variation_dynamic');
  const isLowEnd = isSteered && isAndroidLowEndDevice(memoryBytes);

  useEffect(() => {
    if (!isSteered) return;
    logger.info(`reducedMotionEnabled: ${animations}, isLowEnd: ${isLowEnd}`);
  }, [isSteered, animations, isLowEnd]);

  const isReduced = isSteered && (animations === 'variation_on' || isLowEnd);
  return (
    <>
      {isReduced && (
        <Suspense fallback={null}>
          <ForcedReducedMotion />
        </Suspense>
      )}
      {children}
    </>
  );
}
