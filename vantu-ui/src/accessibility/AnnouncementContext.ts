import { createContext } from 'react';

export type Politeness = 'assertive' | 'polite';
export type Announce = (text: string, politeness?: Politeness) => void;

/** Speaks to the screen reader. */
export const AnnouncementContext = createContext<{ announce: Announce }>({ announce: () => {} });

export default AnnouncementContext;
