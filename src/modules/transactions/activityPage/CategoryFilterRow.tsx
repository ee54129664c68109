import { templateTs1 } from '@/core/strings/templateTs1';
import type { SearchFilterItem } from '../search/SearchFilterItem';
import '../search/strings';
import { FilterPill } from './FilterPill';
import { FilterRow } from './FilterRow';

interface CategoryFilterRowProps {
  data: readonly SearchFilterItem[];
  onPillPress: (pill: SearchFilterItem, action: 'add' | 'remove', index: number) => void;
  testID?: string;
}

/** The filters for what was paid for. */
export const CategoryFilterRow = ({ data, onPillPress, testID }: CategoryFilterRowProps) => (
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
