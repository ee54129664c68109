import { createRestyleComponent, createVariant } from '@shopify/restyle';
import type { ComponentType, ReactNode } from 'react';
import { View } from 'react-native';
import type { BoxProps } from '../../atoms/Box';
import type { ButtonVariant } from '../../theme/buttons/buttonColors';
import { boxStyleFunctions } from '../../theme/styleFunctions';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { assertValidVariantColorCombination } from './buttonColorRules';
import type { ButtonPartProps } from './buttonPartProps';
import {
  BANNER_BOX_VARIANTS,
  PRIMARY_BOX_VARIANTS,
  SECONDARY_BOX_VARIANTS,
  type VariantDefinitions,
} from './buttonVariants';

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
      testID={testID}
    >
      {children}
    </StatefulBox>
  );
}
