import { createContext } from 'react';

/** Hides the app's screens from the screen reader until the function returned is called. */
export const PageCoverContext = createContext<() => () => void>(() => () => {});
