import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BubbleItem } from './progressBubbles';
import './strings';

/** A badge for each month, those that are paid filled. */
export function ProgressBubbles({ items }: { items: BubbleItem[] }) {
  const length = useIsEnlarged() ? 3 : 6;
  const rows = Array.from({ length: Math.ceil(items.length / length) }, (_, row) =>
    items.slice(row * length, (row + 1) * length),
  );
  return (
    <Box gap="m" role="list" testID="credit-builder-progress-bubbles">
      {rows.map((row) => (
        <Box key={row[0]?.subHeader} flexDirection="row" justifyContent="space-between">
          {row.map((item) => (
            <Bubble key={item.subHeader} {...item} />
          ))}
        </Box>
      ))}
    </Box>
  );
}

const Bubble = ({ subHeader, accessibilityLabel, isAchieved, status, iconName }: BubbleItem) => (
  <Box accessible role="listitem" alignItems="center" gap="tiny" testID={`${subHeader}-${status}`}>
    <CircleWell
      color={isAchieved ? 'productCreditBuilderPrimary' : 'backgroundTertiary'}
      aria-hidden
    >
      <VANTUIcon
        name={iconName}
        size="m"
        color={isAchieved ? 'productCreditBuilderExtraDark' : 'contentTertiary'}
      />
    </CircleWell>
    <Text
      variant="title-xs-regular"
      color={isAchieved ? 'contentPrimary' : 'contentSecondary'}
      // Browsers read out what stands in the items of a list, not their names.
      accessibilityLabel={templateTs1(
        isAchieved ? 'creditBuilderMonthPaid' : 'creditBuilderMonthOpen',
        { month: accessibilityLabel },
      )}
    >
      {subHeader}
    </Text>
  </Box>
);
