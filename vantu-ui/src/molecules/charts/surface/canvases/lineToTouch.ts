import './axes';
import 'echarts/lib/chart/line';
import 'echarts/lib/component/markLine';
import 'echarts/lib/component/tooltip';

export { ChartCanvas } from '../ChartCanvas';
