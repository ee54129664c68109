import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';

/** The foot of the card, as high whatever it says. */
export const UndercardPlace = ({ children }: { children: ReactNode }) => (
  <Box height={72} justifyContent="center" paddingHorizontal="m" marginBottom="xs">
    {children}
  </Box>
);
