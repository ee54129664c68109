/**
 * Exact match: undefined, other words and lower case give false.
 */
export const userFeatureIsAvailable = (value?: string): boolean => value === 'AVAILABLE';
