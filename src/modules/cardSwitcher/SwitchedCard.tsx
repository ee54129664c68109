import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { useProductContext } from 'vantu-ui/organisms/interstitial/ProductProvider';
import type { CardArtProps } from '@/components/cards/art/CardArtwork';

const CARD = { width: 252, height: 159 };

/** The card, on its way to whoever charges it again and again. */
export const SwitchedCard = ({ Card }: { Card: (size: CardArtProps) => ReactNode }) => (
  <Box height={200} alignItems="center" justifyContent="center" aria-hidden>
    <Box style={{ transform: [{ rotate: '-6deg' }] }}>
      <Card {...CARD} />
    </Box>
    <Box position="absolute" style={{ top: 0, transform: [{ translateX: CARD.width / 2 - 12 }] }}>
      <Badge />
    </Box>
  </Box>
);

const Badge = () => (
  <CircleWell size="xxl" color="gray800" border={{ borderColor: 'backgroundPrimary' }}>
    <VANTUIcon name="CashControlRecurring" size="xl" product={useProductContext()} />
  </CircleWell>
);
