import { type ReactNode, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Box, type BoxProps } from '../../atoms/Box';
import { Divider } from '../../atoms/Divider';
import { Skeleton } from '../../atoms/Skeleton';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { ChartPicture } from './ChartPicture';
import type { ChartPictureProps } from './chartPictureProps';
import { ChartSurface, type LazyChartProps } from './surface/ChartSurface';

interface ChartAreaProps
  extends Omit<LazyChartProps, 'width' | 'placeholder'>,
    Pick<BoxProps, 'paddingBottom'>,
    Pick<ChartPictureProps, 'chartAccessibilityLabel' | 'summary'> {
  /** There is nothing to draw yet, or at all. */
  isEmpty?: boolean;
  /** The values are on their way. */
  isLoading?: boolean;
  widest?: number;
  /** What stands under the chart and belongs to it. */
  children?: ReactNode;
}

/** A chart across the whole of its card. */
export function ChartArea(props: ChartAreaProps) {
  const {
    isEmpty,
    isLoading,
    widest,
    chartAccessibilityLabel,
    summary,
    paddingBottom,
    children,
    ...surface
  } = props;
  const { spacing } = useDesignTheme();
  const { chartWidth, measureRoom } = useChartWidth(widest);
  const emptyGrid = <EmptyGrid hasOwnLabels={!children} />;
  const skeleton = (
    <Skeleton position="absolute" top={10} bottom={10} left={24} right={24} borderRadius={8} />
  );
  return (
    <ChartPicture
      chartAccessibilityLabel={chartAccessibilityLabel}
      summary={summary}
      paddingBottom={paddingBottom}
      // The chart keeps the distance to the card's edges by itself.
      style={{ marginHorizontal: -spacing.s }}
    >
      <Box alignItems="center" height={surface.height} onLayout={measureRoom}>
        {isLoading ? skeleton : null}
        {isEmpty && !isLoading ? emptyGrid : null}
        {chartWidth > 0 ? (
          <ChartSurface {...surface} width={chartWidth} placeholder={isEmpty ? null : skeleton} />
        ) : null}
      </Box>
      {children}
    </ChartPicture>
  );
}

/** The lines that a chart without values keeps; labels of its own would stand below them. */
const EmptyGrid = ({ hasOwnLabels = false }) => (
  <Box
    position="absolute"
    top={10}
    bottom={hasOwnLabels ? 34 : 10}
    left={24}
    right={24}
    justifyContent="space-between"
  >
    <Divider color="borderPrimary" />
    <Divider color="borderPrimary" />
    <Divider color="borderPrimary" />
  </Box>
);

/** A chart is as wide as the screen, or as the card that holds it. */
export function useChartWidth(widest?: number) {
  const { width: windowWidth } = useThemedWindowDimensions();
  const [room, setRoom] = useState(0);
  return {
    chartWidth: Math.min(room, widest ?? windowWidth),
    measureRoom: ({ nativeEvent }: LayoutChangeEvent) => setRoom(nativeEvent.layout.width),
  };
}
