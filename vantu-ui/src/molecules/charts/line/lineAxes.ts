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
