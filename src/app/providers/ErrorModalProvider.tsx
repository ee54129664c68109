import type { PropsWithChildren } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { lateOverlay } from './lateOverlay';

const ErrorModal = lateOverlay(() => import('./ErrorModal').then((module) => module.ErrorModal));

export const ErrorModalProvider = ({ children }: PropsWithChildren) => (
  <Box flex={1}>
    {children}
    <ErrorModal />
  </Box>
);
