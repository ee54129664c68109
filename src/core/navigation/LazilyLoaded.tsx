import { useEffect, useState } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { markFirstUsableScreen } from './firstScreen';
import type { LoadableScreen } from './loadableScreen';
import { ScreenLoading } from './ScreenLoading';

const logger = baseLogger.extend('Lazy Screen');

type LazilyLoadedProps<Props extends object> = { screen: LoadableScreen<Props>; props: Props };

export function LazilyLoaded<Props extends object>({ screen, props }: LazilyLoadedProps<Props>) {
  const [Screen, setScreen] = useState(() => screen.component);
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState<number>();

  useEffect(() => {
    let isWanted = true;
    screen.load().then(
      (loaded) => isWanted && setScreen(() => loaded),
      (error) => {
        logger.error('Unable to load a screen', { error, attempt });
        if (isWanted) setFailedAttempt(attempt);
      },
    );
    return () => {
      isWanted = false;
    };
  }, [screen, attempt]);

  useEffect(() => {
    if (Screen) markFirstUsableScreen();
  }, [Screen]);

  if (Screen) return <Screen {...props} />;
  return (
    <ScreenLoading
      hasFailed={failedAttempt === attempt}
      onRetry={() => setAttempt((last) => last + 1)}
    />
  );
}
