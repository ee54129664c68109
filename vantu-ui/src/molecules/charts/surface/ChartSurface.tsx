import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { Box } from '../../../atoms/Box';
import type { ChartSurfaceProps } from './chartSurfaceProps';

interface LazyChartProps extends ChartSurfaceProps {
  /** Stands there until the engine can draw, or if it can't be loaded. */
  placeholder?: ReactNode;
}

/** The engine is heavier than most screens: the chart's place is there before it. */
export function ChartSurface({ placeholder, ...props }: LazyChartProps) {
  const [Canvas, setCanvas] = useState<ComponentType<ChartSurfaceProps>>();
  useEffect(() => {
    let isGone = false;
    import('./ChartCanvas').then(
      (module) => !isGone && setCanvas(() => module.ChartCanvas),
      () => {},
    );
    return () => {
      isGone = true;
    };
  }, []);
  return (
    <Box width={props.width} height={props.height}>
      {Canvas ? <Canvas {...props} /> : placeholder}
    </Box>
  );
}
