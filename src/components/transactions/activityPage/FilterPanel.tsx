import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { AmountFilterRow } from 'vantu-ui/molecules/filters/AmountFilterRow';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import { FilterCategoryIcon } from './FilterCategoryIcon';
import { FilterPill, FilterRow } from './FilterRow';
import {
  CUSTOM_DATE_RANGE,
  type FilterPillAction,
  type SearchFilterItem,
  type SearchFilters,
} from './searchFilters';
import './strings';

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
  /** Whose colour the button takes. */
  product?: ProductName;
  testID: string;
}

/** All filters; what is picked here counts once it is applied. */
export const FilterPanel = ({
  filters,
  product = 'Brand',
  testID,
  ...actions
}: FilterPanelProps) => (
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
        color={`product${product}`}
        onPress={actions.onApplyPress}
        analytics={['TransactionSearchApplyFilters']}
        testID={`${testID}-apply`}
      >
        {templateTs1('transactionSearchApply')}
      </Button>
    </Box>
  </Box>
);

const withIcon = (pill: SearchFilterItem) => ({ ...pill, category: pill.category ?? '' });

type PillRowProps = {
  data: readonly SearchFilterItem[];
  onPillPress: FilterPillPress;
  testID: string;
};

/** The filters for what was paid for. */
const CategoryFilterRow = ({ data, onPillPress, testID }: PillRowProps) => (
  <FilterRow header={templateTs1('filterCategoryHeader')} testID={testID}>
    {data.map((pill, index) => (
      <FilterPill
        key={pill.key}
        pill={pill}
        onPress={() => onPillPress(pill, pill.selected ? 'remove' : 'add', index)}
        analytics={['TransactionSearchCategory', { SelectedCategory: pill.category }]}
        testID={`${testID}-${pill.key}`}
      />
    ))}
  </FilterRow>
);

/** The filters for when it was. */
const DateFilterRow = ({ data, onPillPress, testID }: PillRowProps) => (
  <FilterRow header={templateTs1('dateCategoryHeader')} testID={testID}>
    {data.map((pill, index) => (
      <FilterPill
        key={pill.key}
        pill={pill}
        onPress={() => onPillPress(pill, getPressAction(pill), index)}
        onRemove={
          pill.key === CUSTOM_DATE_RANGE ? () => onPillPress(pill, 'remove', index) : undefined
        }
        analytics={['TransactionSearchDateRange', { Date: pill.label }]}
        testID={`${testID}-${pill.key}`}
      />
    ))}
  </FilterRow>
);

const getPressAction = ({ key, selected }: SearchFilterItem): FilterPillAction => {
  if (key === CUSTOM_DATE_RANGE) return 'set';
  return selected ? 'remove' : 'add';
};
