import type { PropsWithChildren } from 'react';
import { Box } from 'vantu-ui/atoms/Box';

/** One page of a `ViewPager`. */
export const ViewPagerItem = ({ children }: PropsWithChildren) => <Box flex={1}>{children}</Box>;
