import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BubbleItem } from './progressBubbles';
import './strings';

const IN_A_ROW = 6;

/** A badge for each month, those that are paid filled. */
export function ProgressBubbles({ items }: { items: BubbleItem[] }) {
  const rows = [items.slice(0, IN_A_ROW), items.slice(IN_A_ROW)];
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
