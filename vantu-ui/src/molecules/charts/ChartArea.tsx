import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../../atoms/Box';
import { Skeleton } from '../../atoms/Skeleton';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { ChartPicture } from './ChartPicture';
import type { ChartPictureProps } from './chartPictureProps';
import { EmptyGrid } from './EmptyGrid';
import { ChartSurface } from './surface/ChartSurface';
import type { ChartSurfaceProps } from './surface/chartSurfaceProps';
import { useChartWidth } from './useChartWidth';

interface ChartAreaProps
  extends Omit<ChartSurfaceProps, 'width'>,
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
  const { isEmpty, isLoading, widest, chartAccessibilityLabel, summary, ...others } = props;
  const { paddingBottom, children, ...surface } = others;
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
