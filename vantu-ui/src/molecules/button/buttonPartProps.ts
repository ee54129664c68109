import type { ButtonColor, ButtonSize, ButtonVariant } from '../../theme/buttons/buttonColors';
import type { ButtonState } from '../../theme/buttons/looks';

/** What all parts of one button are drawn with. */
export interface ButtonPartProps {
  color: ButtonColor;
  size: ButtonSize;
  state: ButtonState;
  variant: ButtonVariant;
  testID?: string;
}
