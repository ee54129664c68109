import { use } from 'echarts/core';
import { LegacyGridContainLabel } from 'echarts/features';
import 'echarts/lib/component/gridSimple';

use(LegacyGridContainLabel);
