/*
 * Puts a bottom margin below whatever buttons it is given.
 */
import type { ReactNode } from 'react';
import { Box } from '../../../atoms/Box';

export const ButtonsContainer = ({ children }: { children?: ReactNode }) => (
  <Box marginBottom="xl">{children}</Box>
);
