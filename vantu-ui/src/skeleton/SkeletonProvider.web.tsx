import type { ReactNode } from 'react';

/** In the page every placeholder keeps time by the page's own clock, so there is none to hand down. */
export const SkeletonProvider = ({ children }: { children: ReactNode }) => children;
