import type { PropsWithChildren } from 'react';

/** In a browser overlays are drawn into the page's body, which is always there. */
export const OverlayProvider = ({ children }: PropsWithChildren) => children;
