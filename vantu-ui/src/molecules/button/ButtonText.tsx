import { createRestyleComponent, createVariant } from '@shopify/restyle';
import type { ComponentType, ReactNode } from 'react';
import { Text, type TextProps } from '../../atoms/Text';
import type { ButtonSize } from '../../theme/buttons/buttonColors';
import { assertValidVariantColorCombination } from './buttonColorRules';
import type { ButtonPartProps } from './buttonPartProps';
import {
  BANNER_TEXT_VARIANTS,
  PRIMARY_TEXT_VARIANTS,
  SECONDARY_TEXT_VARIANTS,
  TERTIARY_TEXT_VARIANTS,
} from './buttonVariants';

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
