import type { ReactNode } from 'react';
import { Box } from '../atoms/Box';

interface PinnedFooterProps {
  /** Draws a line above the footer, under which the content goes on. */
  isOverflowing: boolean;
  children: ReactNode;
}

/** What stays in place below a page's scrolling content. */
export const PinnedFooter = ({ isOverflowing, children }: PinnedFooterProps) => (
  <Box
    paddingTop="m"
    paddingBottom="xs"
    borderTopWidth={1}
    borderColor={isOverflowing ? 'borderSecondary' : 'translucent'}
  >
    {children}
  </Box>
);
