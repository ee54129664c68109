/*
 * Shows the chart of one period at a time, with its dates between two arrows above it. An arrow
 * merely asks the carousel to scroll; the index, the title and the owner's period change once the
 * carousel reports its new index, so swipes and arrows take the same path. The starting index is
 * worked out on mounting alone, so the owner has to mount this anew when it passes periods of
 * another kind.
 */
import { useRef, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { useThemedWindowDimensions } from 'vantu-ui/hooks/useThemedWindowDimensions';
import { IconButton } from 'vantu-ui/molecules/button/IconButton';
import { Carousel } from 'vantu-ui/molecules/carousel/Carousel';
import type { CarouselHandle } from 'vantu-ui/molecules/carousel/carouselProps';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  formatHeaderTitle,
  getSpendInsightsPeriodText,
  type SpendingInsightPeriod,
  type ViewType,
} from './periods';
import { CHART_HEIGHT, SpendingInsightsChart } from './SpendingInsightsChart';
import './strings';

interface SpendingInsightsCarouselProps {
  /** The oldest first. */
  periods: SpendingInsightPeriod[];
  /**
   * Called for an index the carousel reports, provided there is a period at it.
   */
  onPeriodChange: (period: SpendingInsightPeriod) => void;
  selectedCategory: string | null;
  viewType: ViewType;
}

/** Leafs through the periods, from the current one back. */
export function SpendingInsightsCarousel(props: SpendingInsightsCarouselProps) {
  const { periods, onPeriodChange, selectedCategory, viewType } = props;
  const { width } = useThemedWindowDimensions();
  const carousel = useRef<CarouselHandle>(null);
  const last = periods.length - 1;
  // The newest period comes last, so 24 months start at index 23.
  const [index, setIndex] = useState(last);
  const shown = periods[index];
  // An index outside the periods is dropped before anything is set, so neither the title nor the
  // owner is left without a period.
  const show = (next: number) => {
    const period = periods[next];
    if (!period) return;
    setIndex(next);
    onPeriodChange(period);
  };
  // Gives back a handler and doesn't scroll by itself. The index isn't set here, as the carousel
  // reports it through `show`. The arrows are disabled at both ends, which keeps -1 and the length
  // of the list from being asked for.
  const turn = (next: number) => () => carousel.current?.scrollTo(next);
  // In lower case because it stands within a label, as in "Previous month".
  const period = getSpendInsightsPeriodText(viewType, true);
  // At index 10 the charts 9 to 11 are drawn. The two at the sides are hidden from screen readers,
  // so that just the chart on show is read out; the title above is a live region and announces the
  // new dates after a turn.
  return (
    <>
      <Box flexDirection="row" alignItems="center" paddingHorizontal="gutter" marginBottom="s">
        <TurnButton
          icon="GenericChevronLeft"
          label={templateTs1('creditCardSpendingInsightsPrevious', { period })}
          disabled={index === 0}
          onPress={turn(index - 1)}
        />
        <Text
          flex={1}
          variant="title-s-bold"
          textAlign="center"
          accessibilityRole="header"
          aria-live="polite"
          testID="spending-insights-period"
        >
          {shown && formatHeaderTitle(shown)}
        </Text>
        <TurnButton
          icon="GenericChevronRight"
          label={templateTs1('creditCardSpendingInsightsNext', { period })}
          disabled={index === last}
          onPress={turn(index + 1)}
        />
      </Box>
      <Carousel
        ref={carousel}
        data={periods}
        initialIndex={last}
        itemWidth={width}
        height={CHART_HEIGHT}
        singleAdvance
        focusable
        includePagination={false}
        onIndexChange={show}
        renderItem={({ item, index: place }) =>
          // Those beside it are there before they are swiped to; the others needn't be fetched.
          Math.abs(place - index) <= 1 ? (
            <Box aria-hidden={place !== index}>
              <SpendingInsightsChart
                period={item}
                selectedCategory={selectedCategory}
                viewType={viewType}
              />
            </Box>
          ) : null
        }
        testID="spending-insights-carousel"
      />
    </>
  );
}

interface TurnButtonProps {
  icon: 'GenericChevronLeft' | 'GenericChevronRight';
  /**
   * Read out by screen readers, for which the arrow alone says nothing.
   */
  label: string;
  disabled: boolean;
  onPress: () => void;
}

/**
 * The colour is set by hand along with `disabled`, so an arrow at the end of the periods also
 * looks inactive.
 */
const TurnButton = ({ icon, label, disabled, onPress }: TurnButtonProps) => (
  <IconButton
    icon={icon}
    iconColor={disabled ? 'contentDisabled' : 'contentPrimary'}
    accessibilityLabel={label}
    disabled={disabled}
    onPress={onPress}
    analytics={['SpendingInsightsTurnPage']}
  />
);
