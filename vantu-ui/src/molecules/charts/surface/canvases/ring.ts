import 'echarts/lib/chart/pie';

export { ChartCanvas } from '../ChartCanvas';
