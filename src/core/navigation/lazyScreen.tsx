import { type ComponentType, useEffect, useState } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { markFirstUsableScreen } from './firstScreen';
import { ScreenLoading } from './ScreenLoading';

const logger = baseLogger.extend('Lazy Screen');

/**
 * A screen or stack whose code loads when it is first shown, or before with `preload`. Once loaded
 * it shows at once, which React's own lazy components don't.
 */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  const screen = loadableScreen(load);
  return Object.assign((props: Props) => <LazilyLoaded screen={screen} props={props} />, {
    preload: () => void screen.load().catch(() => {}),
  });
}

type LazilyLoadedProps<Props extends object> = { screen: LoadableScreen<Props>; props: Props };

function LazilyLoaded<Props extends object>({ screen, props }: LazilyLoadedProps<Props>) {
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

export type LoadableScreen<Props extends object> = {
  /** Absent until its code is there. */
  readonly component?: ComponentType<Props>;
  load: () => Promise<ComponentType<Props>>;
};

/** A screen whose code is loaded once, and again only after a failure. */
export function loadableScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): LoadableScreen<Props> {
  let component: ComponentType<Props> | undefined;
  return {
    get component() {
      return component;
    },
    async load() {
      component ??= await load();
      return component;
    },
  };
}
