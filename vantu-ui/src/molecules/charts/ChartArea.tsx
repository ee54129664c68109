import type { ReactNode } from 'react';
import { Box, type BoxProps } from '../../atoms/Box';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { EmptyGrid } from './EmptyGrid';
import { ChartSurface } from './surface/ChartSurface';
import type { ChartSurfaceProps } from './surface/chartSurfaceProps';
import { useChartWidth } from './useChartWidth';

interface ChartAreaProps extends Omit<ChartSurfaceProps, 'width'>, Pick<BoxProps, 'paddingBottom'> {
  /** There is nothing to draw yet, or at all. */
  isEmpty?: boolean;
  widest?: number;
  chartAccessibilityLabel?: string;
  /** What stands under the chart and is read with it. */
  children?: ReactNode;
}

/** A chart across the whole of its card, which is one picture to screen readers. */
export function ChartArea(props: ChartAreaProps) {
  const { isEmpty, widest, chartAccessibilityLabel, paddingBottom, children, ...surface } = props;
  const { spacing } = useDesignTheme();
  const { chartWidth, measureRoom } = useChartWidth(widest);
  return (
    <Box
      accessible
      role="group"
      accessibilityLabel={chartAccessibilityLabel}
      paddingBottom={paddingBottom}
      // The chart keeps the distance to the card's edges by itself.
      style={{ marginHorizontal: -spacing.s }}
    >
      <Box alignItems="center" height={surface.height} onLayout={measureRoom}>
        {isEmpty ? <EmptyGrid /> : null}
        {chartWidth > 0 ? <ChartSurface {...surface} width={chartWidth} /> : null}
      </Box>
      {children}
    </Box>
  );
}
