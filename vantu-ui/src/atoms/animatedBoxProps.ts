import type { Motion } from '../motion/motions';
import type { BoxProps } from './Box';

export interface AnimatedBoxProps extends BoxProps {
  entering?: Motion;
  exiting?: Motion;
  disabledEntering?: boolean;
  disabledExiting?: boolean;
}
