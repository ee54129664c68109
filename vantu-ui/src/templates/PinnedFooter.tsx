import { type ReactNode, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { ScreenFoot } from '../organisms/toast/toastFloor';

interface PinnedFooterProps {
  /** Draws a line above the footer, under which the content goes on. */
  isOverflowing: boolean;
  children: ReactNode;
}

/** What stays in place below a page's scrolling content. */
export const PinnedFooter = ({ isOverflowing, children }: PinnedFooterProps) => (
  <ScreenFoot
    paddingTop="m"
    paddingBottom="xs"
    borderTopWidth={1}
    borderColor={isOverflowing ? 'borderSecondary' : 'translucent'}
  >
    {children}
  </ScreenFoot>
);

/** Tells whether a scroll view, given these handlers, holds more than it shows at a time. */
export function useOverflow() {
  const [height, setHeight] = useState(0);
  const [contentHeight, setContentHeight] = useState(0);
  return {
    // Browsers round both lengths by themselves, so one point of difference is none.
    isOverflowing: height > 0 && contentHeight > height + 1,
    handlers: {
      onLayout: (event: LayoutChangeEvent) => setHeight(event.nativeEvent.layout.height),
      onContentSizeChange: (_: number, newHeight: number) => setContentHeight(newHeight),
    },
  };
}
