import { type ComponentType, useEffect, useState } from 'react';
import { Box } from '../../../atoms/Box';
import type { ChartSurfaceProps } from './chartSurfaceProps';

/** The engine is heavier than most screens: the chart's place is there before it. */
export function ChartSurface(props: ChartSurfaceProps) {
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
      {Canvas ? <Canvas {...props} /> : null}
    </Box>
  );
}
