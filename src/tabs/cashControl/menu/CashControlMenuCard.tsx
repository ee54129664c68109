import { Box } from 'vantu-ui/atoms/Box';
import { GradientBorderCard } from 'vantu-ui/molecules/cards/GradientBorderCard';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { BANKING_CARD_GRADIENT } from '@/core/layout/cardGradients';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import { type CardItemProps, CashControlMenuCardItem } from './CashControlMenuCardItem';

type CashControlMenuCardProps = CardItemProps & { title: string; items: CashControlItemId[] };

export function CashControlMenuCard({ title, items, ...item }: CashControlMenuCardProps) {
  const { testID } = item;
  return (
    <Box>
      <SectionTitle title={title} testID={testID} />
      <GradientBorderCard
        borderColors={BANKING_CARD_GRADIENT}
        paddingHorizontal="m"
        testID={`${testID}-card`}
      >
        {items.map((id, index) => (
          <CashControlMenuCardItem
            key={id}
            {...item}
            id={id}
            index={index}
            arrayLength={items.length}
          />
        ))}
      </GradientBorderCard>
    </Box>
  );
}
