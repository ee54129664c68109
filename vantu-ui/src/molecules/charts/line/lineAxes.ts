import type { ColorKey } from '../../../theme/colors';
import type { TextVariant } from '../../../theme/typography';

/** A look for part of a label, with keys of the theme. */
export interface RichTextStyle {
  color: ColorKey;
  textVariant: TextVariant;
  fontWeight: string;
}

export interface LineXAxis {
  data: readonly string[];
  /** For labels that the engine draws, the index counts from the first point in sight. */
  formatter?: (value: string, index: number) => string;
  /** Names a point for screen readers, where the engine draws the labels. */
  spokenFormatter?: (value: string) => string;
  /** Shows one label in so many. */
  interval?: number;
  /** Which of them: the remainder of its index. */
  intervalCompare?: number;
  rich?: Record<string, RichTextStyle>;
  labelMargin?: number;
}

export type PlainValue = number | string | null;

export interface ValueRecord {
  value: PlainValue;
  showLabelAsDisabled?: boolean;
}

export type LineValue = PlainValue | ValueRecord;

export interface LineYAxis {
  data: readonly LineValue[];
  formatter?: (value: number | string) => string;
  /** Writes a value in full for screen readers, where the axis shortens it. */
  spokenFormatter?: (value: number | string) => string;
  max?: number;
  min?: number;
  interval?: number;
  splitNumber?: number;
  labelMargin?: number;
  labelAlignment?: 'left' | 'center' | 'right';
}

export const isValueObject = (entry: unknown): entry is ValueRecord =>
  typeof entry === 'object' && entry !== null && 'value' in entry;

export const getPlainValue = (entry: LineValue) => (isValueObject(entry) ? entry.value : entry);

/** Anything but a number interrupts the line. */
export const isGap = (value: PlainValue | undefined): value is null | undefined =>
  value === null || value === undefined || Number.isNaN(Number.parseFloat(String(value)));

/** The labels in the row under a line, with the places of their points. */
export const getLabels = ({ data, formatter, interval = 0, intervalCompare = 0 }: LineXAxis) =>
  data
    .map((value, index) => ({ value, index }))
    .filter(({ index }) => index % interval === intervalCompare)
    .map(({ value, index }) => ({ label: formatter?.(value, index) ?? value, index }));
