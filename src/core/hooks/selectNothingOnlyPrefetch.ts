const NOTHING = {};

/** For `selectFromResult` of a query that only fetches ahead: its answers render nothing again. */
export const selectNothingOnlyPrefetch = () => NOTHING;
