import { CUSTOM_DATE_RANGE, type SearchFilterItem } from '../search/SearchFilterItem';
import { FilterPill } from './FilterPill';
import { FilterRow } from './FilterRow';

interface SelectedFilterRowProps {
  data: readonly SearchFilterItem[];
  /** Lets go of a filter. */
  onSelect: (pill: SearchFilterItem) => void;
  /** Changes the dates instead, which then have a button of their own to let go of. */
  onCustomDateRangePress?: (pill: SearchFilterItem) => void;
  testID?: string;
}

/** What the list is filtered by. */
export const SelectedFilterRow = (props: SelectedFilterRowProps) => (
  <FilterRow testID={props.testID}>
    {props.data.map((pill) => {
      const remove = () => props.onSelect(pill);
      const hasOwnButton = pill.key === CUSTOM_DATE_RANGE;
      return (
        <FilterPill
          key={pill.key}
          pill={{ ...pill, selected: true }}
          onPress={hasOwnButton ? () => props.onCustomDateRangePress?.(pill) : remove}
          onRemove={hasOwnButton ? remove : undefined}
          testID={`${props.testID}-${pill.key}`}
        />
      );
    })}
  </FilterRow>
);
