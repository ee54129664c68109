import './axes';
import 'echarts/lib/chart/line';
import 'echarts/lib/component/markLine';

export { ChartCanvas } from '../ChartCanvas';
