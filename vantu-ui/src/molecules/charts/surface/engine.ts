import { BarChart, LineChart, PieChart } from 'echarts/charts';
import {
  DataZoomInsideComponent,
  GridComponent,
  MarkLineComponent,
  TooltipComponent,
} from 'echarts/components';
import { use } from 'echarts/core';
import { LegacyGridContainLabel } from 'echarts/features';

/** Everything that the kit's charts are made of, less what draws them. */
export const registerChartParts = () =>
  use([
    BarChart,
    LineChart,
    PieChart,
    GridComponent,
    LegacyGridContainLabel,
    DataZoomInsideComponent,
    MarkLineComponent,
    TooltipComponent,
  ]);
