import { useLayoutEffect } from 'react';
import { watchSteps } from './browserSteps';

export { forgetOtherPages, startAt } from './browserSteps';

/**
 * Lets dialogs, sheets and loaders answer the browser's Back (`useBackPress`). Must stand where the
 * navigator does, whose own effects come later.
 */
export function useBrowserSteps(): void {
  useLayoutEffect(watchSteps, []);
}
