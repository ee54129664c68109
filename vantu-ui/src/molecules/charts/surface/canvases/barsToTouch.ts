import './axes';
import 'echarts/lib/chart/bar';
import 'echarts/lib/component/tooltip';

export { ChartCanvas } from '../ChartCanvas';
