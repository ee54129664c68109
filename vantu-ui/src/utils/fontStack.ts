/**
 * Phones get the family name alone, with no fallbacks behind it.
 */
export const fontStack = (family: string): string => family;
