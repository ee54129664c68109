import { use } from 'echarts/core';
import { SVGRenderer } from 'echarts/renderers';
import { useRef } from 'react';
import { type HostInstance, View } from 'react-native';
import type { ChartSurfaceProps } from './chartSurfaceProps';
import { useChart } from './useChart';

use(SVGRenderer);

export function ChartCanvas(props: ChartSurfaceProps) {
  const surface = useRef<HostInstance>(null);
  useChart(surface, props);
  return (
    <View
      ref={surface}
      pointerEvents={props.isTouchable ? 'auto' : 'none'}
      style={{ width: props.width, height: props.height }}
    />
  );
}
