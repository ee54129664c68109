import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { Box } from '../../../atoms/Box';
import type { ChartSurfaceProps } from './chartSurfaceProps';

export interface LazyChartProps extends ChartSurfaceProps {
  /** Fetches the engine with the parts that this chart is drawn with, and no others. */
  loadCanvas: () => Promise<{ ChartCanvas: ComponentType<ChartSurfaceProps> }>;
  /** Stands there until the engine can draw, or if it can't be loaded. */
  placeholder?: ReactNode;
}

/** The engine is heavier than most screens: the chart's place is there before it. */
export function ChartSurface({ loadCanvas, placeholder, ...props }: LazyChartProps) {
  const [Canvas, setCanvas] = useState<ComponentType<ChartSurfaceProps>>();
  useEffect(() => {
    let isGone = false;
    loadCanvas().then(
      (module) => !isGone && setCanvas(() => module.ChartCanvas),
      () => {},
    );
    return () => {
      isGone = true;
    };
  }, [loadCanvas]);
  return (
    <Box width={props.width} height={props.height}>
      {Canvas ? <Canvas {...props} /> : placeholder}
    </Box>
  );
}
