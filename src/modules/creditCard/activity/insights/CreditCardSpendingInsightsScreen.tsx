/*
 * Keeps the view type, the shown period and the chosen category in one place and hands them to a
 * carousel of charts, a row of filters and a list, which report back through the setters. Chart
 * and list must speak of the same period: the carousel starts over at the current one when the
 * view type changes, and the period kept here is reset along with it. The category outlives both a
 * turn of the carousel and a change of view type.
 */
import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useMemo, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { useIsEnlarged } from 'vantu-ui/hooks/useIsEnlarged';
import { SegmentedControl } from 'vantu-ui/molecules/SegmentedControl';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import {
  getDatesInfo,
  getPeriods,
  getSpendInsightsPeriodText,
  SpendingInsightViewType,
  type ViewType,
} from './periods';
import { SpendingInsightCategoryFilter } from './SpendingInsightCategoryFilter';
import { SpendingInsightsCarousel } from './SpendingInsightsCarousel';
import { SpendingInsightsList } from './SpendingInsightsList';

/** What was spent on the card in a week, month or year, and for what. */
export function CreditCardSpendingInsightsScreen() {
  const { setOptions } = useNavigation();
  const [viewType, setViewType] = useState<ViewType>(SpendingInsightViewType.MONTHLY);
  // Offset 0 is the period that holds today, which is also where the carousel starts.
  const [period, setPeriod] = useState(() => getDatesInfo(0, viewType));
  const [category, setCategory] = useState<string | null>(null);
  const periods = getPeriods(viewType);
  const isEnlarged = useIsEnlarged();
  // Memoised so that the element stays the same until the view type changes; a new one on each
  // render would make the effect below set the header again each time.
  const ranges = useMemo(() => {
    // Both are set together, as a month left over from before would leave the list behind a chart
    // of weeks.
    const select = (next: ViewType) => {
      setViewType(next);
      setPeriod(getDatesInfo(0, next));
    };
    return <SpendingInsightsHeader selectedRange={viewType} setSelectedRange={select} />;
  }, [viewType]);

  // A layout effect, so the header is in place before the screen is painted. When enlarged, the
  // control moves into the scroll layout and a space leaves the title blank.
  useLayoutEffect(() => {
    setOptions({ headerTitle: isEnlarged ? ' ' : () => ranges });
  }, [setOptions, isEnlarged, ranges]);

  // The key mounts the carousel anew for another view type. Its index would otherwise stay: 51,
  // the last of 52 weeks, points at nothing among 5 years.
  return (
    <ScrollLayout
      withoutGutter
      header={isEnlarged ? <Box padding="gutter">{ranges}</Box> : undefined}
      product="CreditCard"
      testID="spending-insights"
    >
      <SpendingInsightsCarousel
        key={viewType}
        periods={periods}
        onPeriodChange={setPeriod}
        selectedCategory={category}
        viewType={viewType}
      />
      <SpendingInsightCategoryFilter selectedInsight={category} selectInsight={setCategory} />
      <Box paddingHorizontal="gutter" paddingBottom="l">
        <SpendingInsightsList
          period={period}
          selectedCategory={category}
          selectCategory={setCategory}
        />
      </Box>
    </ScrollLayout>
  );
}

interface SpendingInsightsHeaderProps {
  selectedRange: ViewType;
  setSelectedRange: (viewType: ViewType) => void;
}

/**
 * The values come in the order they are declared, so a position here equals the view type: index 1
 * is MONTHLY, which is 1.
 */
const VIEW_TYPES = Object.values(SpendingInsightViewType);

/**
 * The view type serves as the selected index as it stands. An index without a view type falls back
 * to the range already selected.
 */
const SpendingInsightsHeader = (props: SpendingInsightsHeaderProps) => (
  <Box width={224} maxWidth="100%" alignSelf="center">
    <SegmentedControl
      options={VIEW_TYPES.map((viewType) => getSpendInsightsPeriodText(viewType))}
      selectedIndex={props.selectedRange}
      onOptionChange={(index) => props.setSelectedRange(VIEW_TYPES[index] ?? props.selectedRange)}
      analytics={['SpendingInsightsDateRangeControl']}
      testID="spending-insights-range"
    />
  </Box>
);
