import type { ReactNode } from 'react';
import { Box } from '../../atoms/Box';

/** A phone hands a touch to the innermost view that wants it, a browser sends a click on outwards. */
const kept = {
  onStartShouldSetResponder: () => true,
  onClick: (event: { stopPropagation(): void }) => event.stopPropagation(),
};

/** Keeps touches on a card from what lies behind it. */
export const TouchBoundary = ({ children }: { children: ReactNode }) => (
  <Box {...kept}>{children}</Box>
);
