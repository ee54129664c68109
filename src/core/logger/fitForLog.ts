import { describeError } from '@/core/errors/describeError';

const MAX_DEPTH = 4;

/**
 * What may stand in the log of a value that a caller put there. Whatever its field is called, an error
 * is described, and a link goes without its query, in which secrets travel.
 */
export function fitForLog(value: unknown, depth = 0): unknown {
  if (typeof value === 'string') return withoutQueries(value);
  if (typeof value !== 'object' || value === null) return value;
  if (isError(value)) return describeError(value);
  if (depth === MAX_DEPTH) return '…';
  if (Array.isArray(value)) return value.map((item) => fitForLog(item, depth + 1));
  return fitFields(value, depth + 1);
}

/** The same for each field of a record that is no error, however its fields are called. */
export const fitFields = (record: object, depth = 0): Record<string, unknown> =>
  Object.fromEntries(
    Object.entries(record).map(([name, member]) => [name, fitForLog(member, depth)]),
  );

export const withoutQueries = (text: string): string =>
  text.replace(/((?:\w+:\/)?\/[^\s?#]*)[?#][^\s)]+/g, '$1');

/** Thrown, or what a failed request gives: a status with the reply's body or the reason there is none. */
const isError = (value: object) =>
  value instanceof Error ||
  'message' in value ||
  ('status' in value && ('data' in value || 'error' in value));
