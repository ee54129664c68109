import type { DatePatternKey } from './datePatterns';
import type { DateInput } from './readDate';
import { toDateFormat } from './toDateFormat';

export const toDateAndTimeFormat = (value: DateInput, pattern: DatePatternKey): string =>
  [toDateFormat(value, pattern), toDateFormat(value, 'l_time')].filter(Boolean).join(' at ');
