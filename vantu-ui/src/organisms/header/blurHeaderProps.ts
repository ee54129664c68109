import type { SharedValue } from 'react-native-reanimated';

export interface BlurHeaderProps {
  headerHeight: number;
  /** How far the screen below has scrolled. */
  scrollY: SharedValue<number>;
}
