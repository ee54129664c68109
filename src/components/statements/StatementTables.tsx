import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { getUTCMonth } from '@/core/dates/formatDate';
import { buildStatementTables, type StatementItem } from './buildStatementTables';

interface StatementTablesProps {
  items?: StatementItem[];
  onItemPress: (item: StatementItem) => void;
  paddingHorizonal?: SpacingKey;
  testID?: string;
}

/** Statements of any product, a card for each year. */
export const StatementTables = (props: StatementTablesProps) => (
  <Box paddingHorizontal={props.paddingHorizonal ?? 'gutter'}>
    {buildStatementTables(props.items ?? []).map(({ year, statements }) => {
      const testID = `${props.testID}-table-${year}`;
      return (
        <Box key={year} marginBottom="m" testID={testID}>
          <SectionTitle size="tiny" title={String(year)} testID={testID} />
          <Card marginBottom="none" testID={`${testID}-card`}>
            {statements.map((item, index) => (
              <StatementsByMonth
                key={item.statementId}
                item={item}
                isLastItem={index === statements.length - 1}
                onItemPress={props.onItemPress}
              />
            ))}
          </Card>
        </Box>
      );
    })}
  </Box>
);

interface StatementsByMonthProps {
  item: StatementItem;
  isLastItem: boolean;
  onItemPress: (item: StatementItem) => void;
}

function StatementsByMonth({ item, isLastItem, onItemPress }: StatementsByMonthProps) {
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
