import type { ButtonState } from '../../theme/buttons/looks';

interface ButtonConditions {
  loading?: boolean;
  disabled?: boolean;
  pressed: boolean;
  hovered?: boolean;
}

/** Work under way shows even on a button that its screen has disabled meanwhile. */
export function buttonState({
  loading,
  disabled,
  pressed,
  hovered,
}: ButtonConditions): ButtonState {
  if (loading) return 'loading';
  if (disabled) return 'disabled';
  if (pressed) return 'pressed';
  return hovered ? 'hover' : 'default';
}
