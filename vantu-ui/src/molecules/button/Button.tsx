import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import { PressableContainer, type PressableContainerProps } from '../../atoms/PressableContainer';
import { Skeleton } from '../../atoms/Skeleton';
import { useDrawnPress } from '../../atoms/useDrawnPress';
import { useHapticMediumPressHandler } from '../../haptics/hapticHooks';
import type { IconName } from '../../icons/icons';
import type { ButtonColor, ButtonSize, ButtonVariant } from '../../theme/buttons/buttonColors';
import type { ButtonState } from '../../theme/buttons/buttonLooks';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { ButtonBox, ButtonIcon, ButtonLoader, ButtonText } from './buttonParts';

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
  const {
    variant = 'primary',
    color = 'productBrand',
    size = 'large',
    testID,
    disabled,
    loading,
    skeleton,
    hapticFeedback,
    leadingIcon,
    trailingIcon,
    children,
    onPress,
    ...container
  } = props;
  const { buttonBoxSize } = useDesignTheme();
  const isOff = disabled || loading;
  const answer = useDrawnPress(onPress, isOff);
  const press = useHapticMediumPressHandler(Boolean(hapticFeedback), answer);
  if (skeleton) return <ButtonSkeleton size={size} />;

  const icon = { buttonColor: color, buttonSize: size, buttonVariant: variant, disabled };
  return (
    <PressableContainer
      borderRadius={buttonBoxSize[color][variant][size].borderRadius}
      aria-busy={loading}
      {...container}
      // Phones would take “false” for more than what `aria-disabled` says.
      disabled={isOff || undefined}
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

interface ButtonConditions {
  loading?: boolean;
  disabled?: boolean;
  pressed: boolean;
  hovered?: boolean;
}

/** Work under way shows even on a button that its screen has disabled meanwhile. */
function buttonState({ loading, disabled, pressed, hovered }: ButtonConditions): ButtonState {
  if (loading) return 'loading';
  if (disabled) return 'disabled';
  if (pressed) return 'pressed';
  return hovered ? 'hover' : 'default';
}

const BAR_HEIGHT = { large: 16, small: 14 };

/** Holds the place of a button while its screen loads. */
function ButtonSkeleton({ size = 'large' }: { size?: ButtonSize }) {
  const { buttonBoxSize } = useDesignTheme();
  return (
    <Box
      backgroundColor="backgroundSecondary"
      alignItems="center"
      justifyContent="center"
      {...buttonBoxSize.productBrand.primary[size]}
    >
      <Skeleton width={96} height={BAR_HEIGHT[size]} borderRadius={4} />
    </Box>
  );
}
