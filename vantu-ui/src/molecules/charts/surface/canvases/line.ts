import './axes';
import 'echarts/lib/chart/line';
import 'echarts/lib/component/dataZoomInside';

export { ChartCanvas } from '../ChartCanvas';
