import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { Pill } from 'vantu-ui/molecules/filters/Pill';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { SearchFilterItem } from '../search/SearchFilterItem';
import '../search/strings';
import { FilterCategoryIcon } from './FilterCategoryIcon';

interface FilterPillProps {
  pill: SearchFilterItem;
  onPress?: () => void;
  /** Gives the pill a button of its own that lets go of it, where a press on it does something else. */
  onRemove?: () => void;
  analytics?: AnalyticsPair;
  testID?: string;
}

export const FilterPill = ({ pill, onPress, onRemove, analytics, testID }: FilterPillProps) => (
  <Pill
    text={pill.label}
    isActive={pill.selected}
    leftNode={
      pill.category ? (
        <FilterCategoryIcon category={pill.category} inverted testID={`${testID}-icon`} />
      ) : undefined
    }
    rightNode={
      onRemove ? (
        <IconButton
          icon="GenericClose"
          iconSize="l"
          iconColor="gray300"
          marginRight="xs"
          accessibilityLabel={templateTs1('transactionSearchRemoveFilter', { filter: pill.label })}
          onPress={onRemove}
          testID={`${testID}-close`}
        />
      ) : (
        <VANTUIcon name="GenericClose" size="l" color="gray300" />
      )
    }
    onPress={onPress}
    analytics={analytics}
    testID={testID}
  />
);
