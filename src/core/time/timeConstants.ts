/** Durations that timers, polling, caches and cool-downs are written with. */
export const ONE_FIFTH_SEC_IN_MS = 200;
export const HALF_SEC_IN_MS = 500;
export const ONE_SEC_IN_MS = 1000;
export const TWO_SEC_IN_MS = 2 * ONE_SEC_IN_MS;
export const FIVE_SEC_IN_MS = 5 * ONE_SEC_IN_MS;
export const THIRTY_SEC_IN_MS = 30 * ONE_SEC_IN_MS;
export const ONE_MIN_IN_MS = 60 * ONE_SEC_IN_MS;
export const FOUR_MIN_IN_MS = 4 * ONE_MIN_IN_MS;
export const FIFTEEN_MIN_IN_MS = 15 * ONE_MIN_IN_MS;
export const THIRTY_MIN_IN_MS = 30 * ONE_MIN_IN_MS;
export const DAY_IN_MS = 24 * 60 * ONE_MIN_IN_MS;
export const WEEK_IN_MS = 7 * DAY_IN_MS;

export const FIVE_MIN_IN_SECONDS = 300;
