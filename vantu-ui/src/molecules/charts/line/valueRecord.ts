import type { LineValue, ValueRecord } from './lineAxes';

export const isValueObject = (entry: unknown): entry is ValueRecord =>
  typeof entry === 'object' && entry !== null && 'value' in entry;

export const getPlainValue = (entry: LineValue) => (isValueObject(entry) ? entry.value : entry);
