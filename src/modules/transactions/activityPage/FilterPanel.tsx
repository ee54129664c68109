import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { AmountFilterRow } from 'vantu-ui/molecules/filters/AmountFilterRow';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { FilterPillAction, SearchFilterItem, SearchFilters } from '../search/SearchFilterItem';
import '../search/strings';
import { CategoryFilterRow } from './CategoryFilterRow';
import { DateFilterRow } from './DateFilterRow';
import { FilterCategoryIcon } from './FilterCategoryIcon';

export type FilterPillPress = (
  pill: SearchFilterItem,
  action: FilterPillAction,
  index: number,
) => void;

export interface FilterPanelProps {
  filters: SearchFilters;
  onCategoryFilterPress: FilterPillPress;
  onDateFilterPress: FilterPillPress;
  onAmountFilterPress: FilterPillPress;
  onApplyPress: () => void;
  testID: string;
}

const withIcon = (pill: SearchFilterItem) => ({ ...pill, category: pill.category ?? '' });

/** All filters; what is picked here counts once it is applied. */
export const FilterPanel = ({ filters, testID, ...actions }: FilterPanelProps) => (
  <Box borderBottomWidth={1} borderBottomColor="borderSecondary" paddingBottom="m" testID={testID}>
    <CategoryFilterRow
      data={filters.category}
      onPillPress={actions.onCategoryFilterPress}
      testID={`${testID}-category`}
    />
    <DateFilterRow
      data={filters.dateRange}
      onPillPress={actions.onDateFilterPress}
      testID={`${testID}-date`}
    />
    <AmountFilterRow
      header={templateTs1('amountCategoryHeader')}
      data={filters.amountRange.map(withIcon)}
      onPillPress={actions.onAmountFilterPress}
      renderCategoryIcon={(category) => <FilterCategoryIcon category={category} inverted />}
      testID={`${testID}-amount`}
    />
    <Box paddingHorizontal="gutter">
      <Button
        onPress={actions.onApplyPress}
        analytics={['TransactionSearchApplyFilters']}
        testID={`${testID}-apply`}
      >
        {templateTs1('transactionSearchApply')}
      </Button>
    </Box>
  </Box>
);
