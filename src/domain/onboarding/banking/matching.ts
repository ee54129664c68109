import { trimAndLowerCase } from '@/core/format/text';

/* Whether the back end has taken what was sent. What neither side has is no match. */

export const doStringsMatch = (one?: string, other?: string): boolean =>
  Boolean(trimAndLowerCase(one)) && trimAndLowerCase(one) === trimAndLowerCase(other);

const isSameText = (one?: string, other?: string): boolean =>
  Boolean(one?.trim()) && one?.trim() === other?.trim();

export const ssnsMatch = isSameText;
export const dobsMatch = isSameText;
