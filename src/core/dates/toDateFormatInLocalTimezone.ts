import type { DatePatternKey } from './datePatterns';
import type { DateInput } from './readDate';
import { toDateFormat } from './toDateFormat';
import { toDateInLocalTimezone } from './toDateInLocalTimezone';

/** Due dates, start dates and the like: the day the back end names, whatever the device's time zone. */
export const toDateFormatInLocalTimezone = (value: DateInput, pattern: DatePatternKey): string =>
  toDateFormat(toDateInLocalTimezone(value), pattern);

export const toDateFormatInLocalTimezoneV2 = toDateFormatInLocalTimezone;
