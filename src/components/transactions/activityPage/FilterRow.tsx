import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { Pill } from 'vantu-ui/molecules/filters/Pill';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import { FilterCategoryIcon } from './FilterCategoryIcon';
import { CUSTOM_DATE_RANGE, type SearchFilterItem } from './searchFilters';
import './strings';

interface FilterRowProps {
  header?: string;
  children: ReactNode;
  testID?: string;
}

/** Leaves room for the shadow of the pills. */
const HEIGHT = 50;

/** Filter pills side by side, which scroll where there are many. */
export function FilterRow({ header, children, testID }: FilterRowProps) {
  const { spacing } = useDesignTheme();
  return (
    <Box marginBottom={header ? 's' : undefined}>
      {header ? (
        <Text
          variant="title-xs-regular"
          color="contentTertiary"
          marginHorizontal="gutter"
          marginVertical="xs"
        >
          {header}
        </Text>
      ) : null}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={{ height: HEIGHT }}
        contentContainerStyle={{ paddingHorizontal: spacing.m, gap: spacing.xs }}
        testID={testID}
      >
        {children}
      </ScrollView>
    </Box>
  );
}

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
