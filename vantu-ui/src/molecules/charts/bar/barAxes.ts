import type { ColorKey } from '../../../theme/colors';
import type { GradientKey } from '../../../theme/gradients';

export interface BarSeries {
  values: readonly number[];
  /** The gradient that fills the bars. */
  color: GradientKey;
  legend: { name: string; color: ColorKey };
}

export interface BarXAxis {
  data: readonly string[];
}

export interface BarYAxis {
  /** Two series, drawn side by side. */
  data: readonly BarSeries[];
  formatter?: (value: number) => string;
  /** Writes a value in full for screen readers, where the axis shortens it. */
  spokenFormatter?: (value: number) => string;
}
