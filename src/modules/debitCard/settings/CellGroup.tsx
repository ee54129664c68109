import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';

/** Cells of which any may be missing: the line below the last one is covered. */
export const CellGroup = ({ children }: { children: ReactNode }) => (
  <Card>
    <Box>
      {children}
      <Box
        position="absolute"
        bottom={0}
        left={0}
        right={0}
        height={2}
        backgroundColor="backgroundSecondary"
      />
    </Box>
  </Card>
);
