/**
 * The moment at which clocks of a zone show a given time: year, month (0 to 11), day, hours, minutes
 * and the zone's name. It's written with that zone's clock and calendar.
 * Its library is heavy and few need it, so it comes by itself.
 */
export { TZDate as DateInTimezone } from '@date-fns/tz';
