/** Returned in place of a fresh empty list, which would count as a change. */
export const EMPTY_ARRAY: never[] = [];
