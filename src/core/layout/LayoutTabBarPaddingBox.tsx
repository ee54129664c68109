import { Box } from 'vantu-ui/atoms/Box';
import { type TabBarPadding, useLayoutTabBarPadding } from './useLayoutTabBarPadding';

/** Ends the content of a screen that has the tab bar over it. */
export const LayoutTabBarPaddingBox = (padding: TabBarPadding) => (
  <Box height={useLayoutTabBarPadding(padding)} />
);
