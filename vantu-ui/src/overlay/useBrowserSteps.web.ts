import { useLayoutEffect } from 'react';
import { type WayBack, watchSteps } from './browserSteps';

export { forgetOtherPages, startAt } from './browserSteps';

/**
 * Lets dialogs, sheets and loaders answer the browser's Back (`useBackPress`). Must stand where the
 * navigator does, whose own effects come later.
 */
export function useBrowserSteps(wayBack: WayBack): void {
  useLayoutEffect(() => watchSteps(wayBack), [wayBack]);
}
