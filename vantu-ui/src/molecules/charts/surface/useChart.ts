import { type ECharts, init } from 'echarts/core';
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useReducedMotion } from '../../../motion/useReducedMotion';
import type { ChartOption, ChartSurfaceProps } from './chartSurfaceProps';

/** Draws a chart on a surface; there is never more than one on it. */
export function useChart(surface: RefObject<unknown>, props: ChartSurfaceProps) {
  const { width, height, selectedIndex, onPlot } = props;
  const option = useSteadyOption(props.option);
  const chart = useRef<ECharts>(undefined);
  const isMotionReduced = useReducedMotion();

  const tellPlaces = useEffectEvent((drawn: ECharts) =>
    onPlot?.((index) => drawn.convertToPixel({ xAxisIndex: 0 }, index)),
  );

  const showSelection = useEffectEvent((drawn: ECharts) => {
    drawn.dispatchAction({ type: 'downplay', seriesIndex: 0 });
    if (typeof selectedIndex !== 'number') return;
    drawn.dispatchAction({ type: 'highlight', seriesIndex: 0, dataIndex: selectedIndex });
  });

  useEffect(() => {
    if (!surface.current) return;
    const drawn = init(surface.current as HTMLElement, undefined, {
      renderer: 'svg',
      width,
      height,
    });
    chart.current = drawn;
    return () => drawn.dispose();
  }, [surface, width, height]);

  // Other figures move what is drawn, which doesn't grow anew. A chart of another size starts empty.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the size makes the chart another one
  useEffect(() => {
    if (!chart.current) return;
    chart.current.setOption(isMotionReduced ? { ...option, animation: false } : option, true);
    tellPlaces(chart.current);
    showSelection(chart.current);
  }, [option, width, height, isMotionReduced]);

  useEffect(() => {
    if (selectedIndex !== undefined && chart.current) showSelection(chart.current);
  }, [selectedIndex]);
}

/** The same record for the same figures: a chart doesn't grow again because its screen rendered. */
function useSteadyOption(option: ChartOption) {
  const [steady, setSteady] = useState(option);
  if (steady === option || JSON.stringify(steady) === JSON.stringify(option)) return steady;
  setSteady(option);
  return option;
}
