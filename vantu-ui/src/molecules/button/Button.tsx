import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import { PressableContainer, type PressableContainerProps } from '../../atoms/PressableContainer';
import { useHapticMediumPressHandler } from '../../haptics/useHapticPressHandler';
import type { IconName } from '../../icons/icons';
import type { ButtonColor, ButtonSize, ButtonVariant } from '../../theme/buttons/buttonColors';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { ButtonBox } from './ButtonBox';
import { ButtonIcon } from './ButtonIcon';
import { ButtonLoader } from './ButtonLoader';
import { ButtonSkeleton } from './ButtonSkeleton';
import { ButtonText } from './ButtonText';
import { buttonState } from './buttonState';

export type ButtonProps = Omit<PressableContainerProps, 'children'> & {
  /** The label; a `Text` of its own keeps its colour. */
  children: ReactNode;
  variant?: ButtonVariant;
  color?: ButtonColor;
  size?: ButtonSize;
  disabled?: boolean;
  /** Shows dots in the label's place and takes no presses. */
  loading?: boolean;
  /** Draws a placeholder of the same size instead. */
  skeleton?: boolean;
  hapticFeedback?: boolean;
  leadingIcon?: IconName;
  trailingIcon?: IconName;
};

export function Button(props: ButtonProps) {
  const { variant = 'primary', color = 'productBrand', size = 'large', testID, ...others } = props;
  const { disabled, loading, skeleton, hapticFeedback, leadingIcon, trailingIcon, ...rest } =
    others;
  const { children, onPress, ...container } = rest;
  const { buttonBoxSize } = useDesignTheme();
  const press = useHapticMediumPressHandler(Boolean(hapticFeedback), onPress);
  if (skeleton) return <ButtonSkeleton size={size} />;

  const icon = { buttonColor: color, buttonSize: size, buttonVariant: variant, disabled };
  return (
    <PressableContainer
      borderRadius={buttonBoxSize[color][variant][size].borderRadius}
      aria-busy={loading}
      {...container}
      disabled={disabled || loading}
      onPress={onPress ? press : undefined}
      testID={testID}
    >
      {({ pressed, hovered }: { pressed: boolean; hovered?: boolean }) => {
        const state = buttonState({ loading, disabled, pressed, hovered });
        const look = { color, size, state, variant, testID };
        return (
          <ButtonBox {...look} testID={undefined} hasIcons={Boolean(leadingIcon || trailingIcon)}>
            <Box flexDirection="row" alignItems="center" justifyContent="center">
              <ButtonIcon
                {...icon}
                name={leadingIcon}
                state={state}
                marginEnd="tiny"
                testID={`${testID}-leading-icon`}
              />
              <Box flexShrink={1}>
                <ButtonText {...look}>{children}</ButtonText>
              </Box>
              <ButtonIcon
                {...icon}
                name={trailingIcon}
                state={state}
                marginStart="tiny"
                testID={`${testID}-trailing-icon`}
              />
            </Box>
            {loading ? (
              <Box style={StyleSheet.absoluteFill} alignItems="center" justifyContent="center">
                <ButtonLoader color={color} size={size} variant={variant} testID={testID} />
              </Box>
            ) : null}
          </ButtonBox>
        );
      }}
    </PressableContainer>
  );
}
