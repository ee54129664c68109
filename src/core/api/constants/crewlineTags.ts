export const ADVANCE_ELIGIBILITY_CACHE_TAG = 'AdvanceEligibility';

export const CACHE_TAGS = [ADVANCE_ELIGIBILITY_CACHE_TAG] as const;
