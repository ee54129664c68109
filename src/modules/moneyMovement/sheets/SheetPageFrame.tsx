import type { ReactNode } from 'react';
import { useAccessibilityFocus } from 'vantu-ui/accessibility/useAccessibilityFocus';
import { Box } from 'vantu-ui/atoms/Box';

/** The control that turned the page has gone with its page, so the new one takes the focus. */
export function SheetPageFrame(props: { takesFocus: boolean; children: ReactNode }) {
  const focusRef = useAccessibilityFocus({ disabled: !props.takesFocus });
  return (
    <Box ref={focusRef} flex={1}>
      {props.children}
    </Box>
  );
}
