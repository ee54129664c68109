import SvgChart, { SVGRenderer } from '@wuba/react-native-echarts/svgChart';
import { use } from 'echarts/core';
import { useRef } from 'react';
import type { ChartSurfaceProps } from './chartSurfaceProps';
import { useChart } from './useChart';

use(SVGRenderer);

export function ChartCanvas(props: ChartSurfaceProps) {
  const surface = useRef(null);
  // `handleGesture` is missing in the library's types.
  const touch = { handleGesture: props.isTouchable ?? false };
  useChart(surface, props);
  return <SvgChart ref={surface} {...touch} />;
}
