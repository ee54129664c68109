import { Children, type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { ScrollViewInstance } from 'react-native';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { useForwardRef } from 'vantu-ui/hooks/useForwardRef';
import { SegmentedControl } from 'vantu-ui/molecules/SegmentedControl';
import { ScrollLayout, type ScrollLayoutProps } from 'vantu-ui/templates/ScrollLayout';

type SegmentedControlScrollLayoutProps = Omit<ScrollLayoutProps, 'withoutGutter'> & {
  options: readonly string[];
  /** The page that shows first. A change of it leads to that page. */
  initialIndex?: number;
  indexChanged?: (index: number) => void;
  /** One page for each option, in the same order. */
  children: ReactNode;
  containerProps?: BoxProps;
  segmentedControlBoxProps?: BoxProps;
  screenBottomPadding?: number;
  analytics?: AnalyticsPair;
};

const PINNED = [0];

/** A screen with several pages, and on top a control that stays in place and switches between them. */
export function SegmentedControlScrollLayout(props: SegmentedControlScrollLayoutProps) {
  const {
    options,
    initialIndex = 0,
    indexChanged,
    children,
    containerProps,
    segmentedControlBoxProps,
    screenBottomPadding,
    analytics,
    scrollViewRef,
    testID,
    ...layout
  } = props;
  const [selectedIndex, setSelectedIndex] = useState(initialIndex);
  const scrollView = useForwardRef<ScrollViewInstance>(scrollViewRef);
  const reportedIndex = useRef(0);

  const select = (index: number) => {
    reportedIndex.current = index;
    indexChanged?.(index);
    setSelectedIndex(index);
    // Each page starts at its top.
    scrollView.current?.scrollTo({ x: 0, y: 0, animated: true });
  };
  const showWanted = useEffectEvent(() => {
    if (initialIndex !== reportedIndex.current) select(initialIndex);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: another one is a wish for that page
  useEffect(() => showWanted(), [initialIndex]);

  const [eventName, properties] = analytics ?? [];
  return (
    <ScrollLayout
      stickyHeaderIndices={PINNED}
      {...layout}
      scrollViewRef={scrollView}
      withoutGutter
      testID={testID}
    >
      <Box
        paddingBottom="m"
        paddingHorizontal="gutter"
        backgroundColor="backgroundPrimary"
        {...segmentedControlBoxProps}
      >
        <SegmentedControl
          options={options}
          selectedIndex={selectedIndex}
          onOptionChange={select}
          analytics={eventName ? [`${eventName}ChangeTab`, properties] : undefined}
          testID={`${testID}-pager`}
        />
      </Box>
      <Box {...containerProps} testID={`${testID}-content`}>
        {Children.toArray(children)[selectedIndex]}
      </Box>
      {screenBottomPadding ? <Box height={screenBottomPadding} /> : null}
    </ScrollLayout>
  );
}
