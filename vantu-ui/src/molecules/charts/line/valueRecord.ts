import type { LineValue, PlainValue, ValueRecord } from './lineAxes';

export const isValueObject = (entry: unknown): entry is ValueRecord =>
  typeof entry === 'object' && entry !== null && 'value' in entry;

export const getPlainValue = (entry: LineValue) => (isValueObject(entry) ? entry.value : entry);

/** Anything but a number interrupts the line. */
export const isGap = (value: PlainValue | undefined): value is null | undefined =>
  value === null || value === undefined || Number.isNaN(Number.parseFloat(String(value)));
