import { type ReactNode, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { Layout } from 'vantu-ui/templates/Layout';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ActivitySearchBar, type ActivitySearchBarProps } from './ActivitySearchBar';
import { type AmountRange, CustomAmountRange } from './CustomAmountRange';
import { CustomDateRange, type DayRange } from './CustomDateRange';
import { FilterPanel, type FilterPanelProps, type FilterPillPress } from './FilterPanel';
import { SelectedFilterRow } from './FilterRow';
import type { SearchFilterItem } from './searchFilters';

type TransactionsActivityPageProps = Pick<ActivitySearchBarProps, 'suggestions' | 'onSearch'> &
  Omit<FilterPanelProps, 'onApplyPress'> & {
    onSelectedFilterPress: (pill: SearchFilterItem, action: 'remove') => void;
    /** What the sheets for ranges of one's own begin with. */
    dateRange?: DayRange;
    amountRange?: AmountRange;
    onSubmitCustomDateRange: (start: string, end: string, label: string) => void;
    onSubmitCustomAmountRange: (min: number, max: number) => void;
    onApplyFilters: () => void;
    /** The list of what was found. */
    children: ReactNode;
  };

/** Searches and filters a list of transactions, whichever account they belong to. */
export function TransactionsActivityPage(props: TransactionsActivityPageProps) {
  const {
    filters,
    product,
    suggestions,
    onSearch,
    onApplyFilters,
    children,
    testID,
    onCategoryFilterPress,
    onDateFilterPress,
    onAmountFilterPress,
    onSelectedFilterPress,
    dateRange,
    onSubmitCustomDateRange,
    amountRange,
    onSubmitCustomAmountRange,
  } = props;
  const [areFiltersShown, setFiltersShown] = useState(false);
  const [areSuggestionsShown, setSuggestionsShown] = useState(false);
  const dateSheet = useSheet();
  const amountSheet = useSheet();
  const selected = Object.values(filters)
    .flat()
    .filter((pill) => pill.selected);

  const toggleFilters = () => {
    if (areFiltersShown) onApplyFilters();
    setFiltersShown(!areFiltersShown);
  };
  const opening =
    (openSheet: () => void, press: FilterPillPress): FilterPillPress =>
    (pill, action, index) => {
      if (action === 'set') openSheet();
      press(pill, action, index);
    };
  /** The results are what the customer wants to see next. */
  const andShowResults =
    <Values extends unknown[]>(submit: (...values: Values) => void) =>
    (...values: Values) => {
      submit(...values);
      dateSheet.closeSheet();
      amountSheet.closeSheet();
      setFiltersShown(false);
    };

  return (
    <Layout withoutGutter testID={testID}>
      <Box zIndex={1} paddingBottom="s">
        <ActivitySearchBar
          suggestions={suggestions}
          onSearch={(name) => (name ? andShowResults(onSearch)(name) : onSearch(name))}
          areSuggestionsShown={areSuggestionsShown}
          onSuggestionsToggle={setSuggestionsShown}
          areFiltersShown={areFiltersShown}
          onFiltersPress={toggleFilters}
          product={product}
          testID={testID}
        />
      </Box>
      <Box flex={1} gap="s" opacity={areSuggestionsShown ? 0.3 : 1}>
        {areFiltersShown ? (
          <FilterPanel
            filters={filters}
            onCategoryFilterPress={onCategoryFilterPress}
            onDateFilterPress={opening(dateSheet.openSheet, onDateFilterPress)}
            onAmountFilterPress={opening(amountSheet.openSheet, onAmountFilterPress)}
            onApplyPress={toggleFilters}
            product={product}
            testID={`${testID}-filter`}
          />
        ) : null}
        {selected.length > 0 && !areFiltersShown ? (
          <SelectedFilterRow
            data={selected}
            onSelect={(pill) => onSelectedFilterPress(pill, 'remove')}
            onCustomDateRangePress={dateSheet.openSheet}
            testID={`${testID}-selected`}
          />
        ) : null}
        <Box flex={1} paddingHorizontal="gutter">
          {children}
        </Box>
      </Box>
      <ActionSheet
        actionSheetRef={dateSheet.actionSheetRef}
        headerText={templateTs1('transactionCustomDateRangelabel')}
        analytics={['TransactionSearchCustomDateSheet']}
        enableDynamicSizing
        testID={`${testID}-date-sheet`}
      >
        <CustomDateRange
          initialRange={dateRange}
          product={product}
          onSubmit={andShowResults(onSubmitCustomDateRange)}
        />
      </ActionSheet>
      <ActionSheet
        actionSheetRef={amountSheet.actionSheetRef}
        headerText={templateTs1('transactionCustomAmountlabel')}
        analytics={['TransactionSearchCustomAmountSheet']}
        enableDynamicSizing
        testID={`${testID}-amount-sheet`}
      >
        <CustomAmountRange
          initialRange={amountRange}
          product={product}
          onSubmit={andShowResults(onSubmitCustomAmountRange)}
        />
      </ActionSheet>
    </Layout>
  );
}
