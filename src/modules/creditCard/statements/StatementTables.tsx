import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import type { SpacingKey } from 'vantu-ui/theme/spacing';
import { buildStatementTables } from './buildStatementTables';
import type { StatementItem } from './StatementItem';
import { StatementsByMonth } from './StatementsByMonth';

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
