import { templateTs1 } from '@/core/strings/templateTs1';
import {
  CUSTOM_DATE_RANGE,
  type FilterPillAction,
  type SearchFilterItem,
} from '../search/SearchFilterItem';
import '../search/strings';
import { FilterPill } from './FilterPill';
import { FilterRow } from './FilterRow';

interface DateFilterRowProps {
  data: readonly SearchFilterItem[];
  onPillPress: (pill: SearchFilterItem, action: FilterPillAction, index: number) => void;
  testID?: string;
}

const getPressAction = ({ key, selected }: SearchFilterItem): FilterPillAction => {
  if (key === CUSTOM_DATE_RANGE) return 'set';
  return selected ? 'remove' : 'add';
};

/** The filters for when it was. */
export const DateFilterRow = ({ data, onPillPress, testID }: DateFilterRowProps) => (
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
