import type { ColorKey } from '../../theme/colors';

export interface LegendEntry {
  label: string;
  color: ColorKey;
}
