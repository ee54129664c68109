import { createRestyleComponent, createVariant } from '@shopify/restyle';
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';
import { Box, type BoxProps } from '../../atoms/Box';
import { Text, type TextProps } from '../../atoms/Text';
import { VANTUIcon } from '../../atoms/VANTUIcon';
import type { IconName } from '../../icons/icons';
import type { ButtonColor, ButtonSize, ButtonVariant } from '../../theme/buttons/buttonColors';
import type { ButtonState } from '../../theme/buttons/buttonLooks';
import type { ColorKey } from '../../theme/colors';
import type { SpacingKey } from '../../theme/spacing';
import { boxStyleFunctions } from '../../theme/styleFunctions';
import { OWN_EDGE } from '../../theme/styles';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { LoaderDots } from '../LoaderDots';
import { assertValidVariantColorCombination } from './buttonColorRules';
import {
  BANNER_BOX_VARIANTS,
  BANNER_TEXT_VARIANTS,
  PRIMARY_BOX_VARIANTS,
  PRIMARY_TEXT_VARIANTS,
  SECONDARY_BOX_VARIANTS,
  SECONDARY_TEXT_VARIANTS,
  TERTIARY_TEXT_VARIANTS,
  type VariantDefinitions,
} from './buttonVariants';

/** What all parts of one button are drawn with. */
interface ButtonPartProps {
  color: ButtonColor;
  size: ButtonSize;
  state: ButtonState;
  variant: ButtonVariant;
  testID?: string;
}

/** A tertiary button has no box to colour. */
const BOX_VARIANTS: Record<ButtonVariant, VariantDefinitions> = {
  primary: PRIMARY_BOX_VARIANTS,
  secondary: SECONDARY_BOX_VARIANTS,
  tertiary: {},
  banner: BANNER_BOX_VARIANTS,
};

const StatefulBox = createRestyleComponent(
  [
    ...boxStyleFunctions,
    ...Object.values(BOX_VARIANTS).flatMap((variants) =>
      Object.values(variants).map((definition) => createVariant(definition as never)),
    ),
  ] as never,
  View,
) as unknown as ComponentType<BoxProps>;

interface ButtonBoxProps extends ButtonPartProps {
  /** Icons are taller than the label and need some of the padding's room. */
  hasIcons?: boolean;
  children: ReactNode;
}

export function ButtonBox(props: ButtonBoxProps) {
  const { color, hasIcons, size, state, variant, testID, children } = props;
  assertValidVariantColorCombination({ color, variant });
  const { buttonBoxSize } = useDesignTheme();
  const definition = BOX_VARIANTS[variant][color];
  return (
    <StatefulBox
      flexGrow={1}
      justifyContent="center"
      {...buttonBoxSize[color][variant][size]}
      {...(hasIcons && { paddingVertical: 'tiny' })}
      {...(definition && { [definition.property]: state })}
      style={variant === 'primary' && OWN_EDGE}
      testID={testID}
    >
      {children}
    </StatefulBox>
  );
}

const TEXT_VARIANTS = {
  primary: PRIMARY_TEXT_VARIANTS,
  secondary: SECONDARY_TEXT_VARIANTS,
  tertiary: TERTIARY_TEXT_VARIANTS,
  banner: BANNER_TEXT_VARIANTS,
};

const StatefulText = createRestyleComponent(
  [
    { themeKey: 'buttonTextSize', property: 'size' },
    ...Object.values(TEXT_VARIANTS).flatMap((variants) => Object.values(variants)),
  ].map((definition) => createVariant(definition as never)) as never,
  Text as never,
) as unknown as ComponentType<TextProps & { size: ButtonSize }>;

export function ButtonText(props: ButtonPartProps & { children: ReactNode }) {
  const { color, size, state, variant, testID, children } = props;
  assertValidVariantColorCombination({ color, variant });
  const definition = TEXT_VARIANTS[variant][color];
  return (
    <StatefulText
      size={size}
      textAlign="center"
      {...(definition && { [definition.property]: state })}
      testID={`${testID}-text`}
    >
      {children}
    </StatefulText>
  );
}

interface ButtonIconProps {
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
  const {
    name,
    buttonColor,
    buttonSize,
    buttonVariant,
    state = 'default',
    testID,
    disabled,
    color,
    marginStart,
    marginEnd,
  } = props;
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

export function ButtonLoader(props: Omit<ButtonPartProps, 'state'>) {
  const { color, size, variant, testID } = props;
  assertValidVariantColorCombination({ color, variant });
  const { buttonContent, buttonTextSize } = useDesignTheme();
  return (
    <LoaderDots
      size={buttonTextSize[size].lineHeight}
      variant={buttonContent[variant].loading[color].color}
      testID={`${testID}-loader`}
    />
  );
}
