import { createContext } from 'react';

/** How wide the round well around an icon is. */
export const WellSideContext = createContext(Number.POSITIVE_INFINITY);
