import type { PropsWithChildren } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { lateComponent } from './lateComponent';

const ErrorModal = lateComponent(() => import('./ErrorModal').then((module) => module.ErrorModal));

export const ErrorModalProvider = ({ children }: PropsWithChildren) => (
  <Box flex={1}>
    {children}
    <ErrorModal />
  </Box>
);
