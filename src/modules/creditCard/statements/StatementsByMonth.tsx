import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { getUTCMonth } from '@/core/dates/formatDate';
import type { StatementItem } from './StatementItem';

interface StatementsByMonthProps {
  item: StatementItem;
  isLastItem: boolean;
  onItemPress: (item: StatementItem) => void;
}

export function StatementsByMonth({ item, isLastItem, onItemPress }: StatementsByMonthProps) {
  const testID = `statement-${item.statementId}`;
  return (
    <SmallCell
      leftColumnPrimaryLabel={getUTCMonth(item.date)}
      rightmostColumnLayoutProps={{ justifyContent: 'center' }}
      RightmostColumn={
        item.actionLoading ? <LoaderDots size={8} testID={`${testID}-loader`} /> : undefined
      }
      borderBottom={!isLastItem}
      onPress={() => onItemPress(item)}
      analytics={['Statement']}
      testID={testID}
    />
  );
}
