import './axes';
import 'echarts/lib/chart/bar';

export { ChartCanvas } from '../ChartCanvas';
