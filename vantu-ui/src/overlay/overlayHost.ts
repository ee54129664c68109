import { createContext } from 'react';

export const OVERLAY_HOST = 'overlays';

/** Hides the app's screens from the screen reader until the function returned is called. */
export const PageCoverContext = createContext<() => () => void>(() => () => {});
