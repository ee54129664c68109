/** In whole years. */
export const LEGAL_ADULT_AGE = 18;
export const LEGAL_GROVANE_ASSOCIATE_AGE = 16;
/** Where the limit for adults doesn't apply. */
export const BYPASS_AGE_LIMIT_RETAIL = 1;
export const OLDEST_ACCEPTED_AGE = 119;
