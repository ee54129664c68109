import { getLinkRouter } from './linkRouter';

/** Whether a path on a link host leads to a screen; what doesn't is for the browser. */
export const canBeHandledByApp = (path: string): boolean =>
  getLinkRouter()?.canHandle(path) ?? false;
