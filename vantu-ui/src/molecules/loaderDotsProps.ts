import type { ColorKey } from '../theme/colors';

export interface LoaderDotsProps {
  /** The dots' height; the three take three times as much across. */
  size: number;
  variant?: ColorKey;
  testID?: string;
}
