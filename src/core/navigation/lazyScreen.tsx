import type { ComponentType } from 'react';
import { LazilyLoaded } from './LazilyLoaded';
import { loadableScreen } from './loadableScreen';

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
