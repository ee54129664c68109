import { Box } from '../../atoms/Box';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import type { ButtonColor, ButtonSize, ButtonVariant } from '../../theme/buttons/buttonColors';
import type { ButtonState } from '../../theme/buttons/looks';
import type { ColorKey } from '../../theme/colors';
import type { SpacingKey } from '../../theme/spacing';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { assertValidVariantColorCombination } from './buttonColorRules';

export interface ButtonIconProps {
  name?: IconName;
  buttonColor: ButtonColor;
  buttonSize: ButtonSize;
  buttonVariant: ButtonVariant;
  state?: ButtonState;
  disabled?: boolean;
  /** In place of the label's colour; a disabled button keeps to its own. */
  color?: ColorKey;
  marginStart?: SpacingKey;
  marginEnd?: SpacingKey;
  testID?: string;
}

export function ButtonIcon(props: ButtonIconProps) {
  const { name, buttonColor, buttonSize, buttonVariant, state = 'default', testID } = props;
  const { disabled, color, marginStart, marginEnd } = props;
  assertValidVariantColorCombination({ color: buttonColor, variant: buttonVariant });
  const { buttonContent } = useDesignTheme();
  if (!name) return null;
  const ownColor = buttonContent[buttonVariant][state][buttonColor].color;
  return (
    <Box marginStart={marginStart} marginEnd={marginEnd} testID={`${testID}-box`}>
      <VANTUIcon
        name={name}
        size={buttonSize === 'small' ? 'm' : 'default'}
        color={disabled ? ownColor : (color ?? ownColor)}
        testID={testID}
      />
    </Box>
  );
}
