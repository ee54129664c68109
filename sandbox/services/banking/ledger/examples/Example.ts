import type { Booking } from '../ledger.ts';

/** Something that happened once, told with the time at which it did. */
export type Example = (daysAgo: (days: number, hour?: number) => string) => Booking[];
