import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { getUTCMonth } from '@/core/dates/formatDate';

export type StatementItem = {
  /** ISO date; the list goes by its UTC calendar. */
  date: string;
  statementId: string;
  /** Empty for statements whose document has to be fetched. */
  url: string;
  /** While the document is being fetched. */
  actionLoading?: boolean;
};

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

type StatementTable = { year: number; statements: StatementItem[] };

/** A table for each year, the latest first, as are the statements in it. */
export function buildStatementTables(items: StatementItem[]): StatementTable[] {
  const years = new Map<number, StatementItem[]>();
  for (const item of items) {
    const year = new Date(item.date).getUTCFullYear();
    years.set(year, [...(years.get(year) ?? []), item]);
  }
  return Array.from(years, ([year, statements]) => ({
    year,
    statements: statements.sort((one, other) => timeOf(other) - timeOf(one)),
  })).sort((one, other) => other.year - one.year);
}

const timeOf = ({ date }: StatementItem) => new Date(date).getTime();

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
