import type { ReactNode } from 'react';

/** In a browser things are where they belong at once. */
export const CardFreezeAnimationLayoutTransitionWrapper = ({ children }: { children: ReactNode }) =>
  children;
