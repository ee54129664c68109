import type { DateInput } from './readDate';
import { toDateFormat } from './toDateFormat';

export const getDayOfWeek = (value: DateInput): string => toDateFormat(value, 'lt_day');
