/*
 * Builds the themed input components and the text that has to match them. One list of restyle
 * functions turns theme props into styles; a second styler adds the textInputVariants lookup to
 * it, and is applied to the input and to BaseText alike. An input and a text with the same variant
 * thus draw their look from the same theme entry.
 */
import { color, createRestyleComponent, createVariant, typography } from '@shopify/restyle';
import type { ComponentType } from 'react';
import { BaseText } from '../../atoms/BaseText';
import type { BoxStyleProps } from '../../atoms/Box';
import { PlatformTextInput } from '../../atoms/PlatformTextInput';
import type { PlatformTextInputProps } from '../../atoms/platformTextInputProps';
import type { TextStyleProps, ThemedTextProps } from '../../atoms/ThemedText';
import { getProductColor } from '../../theme/getProductColor';
import type { ProductName } from '../../theme/productNames';
import { boxStyleFunctions, createStyler } from '../../theme/styleFunctions';
import type { Theme } from '../../theme/vantuThemeConfig';

/**
 * defaults is an entry of the theme's table but no look to ask for by name.
 */
export type TextInputVariant = Exclude<keyof Theme['textInputVariants'], 'defaults'>;

type StyleProps = BoxStyleProps & Omit<TextStyleProps, 'variant'>;

/**
 * Where both sides name a prop, the theme's type replaces the platform's.
 */
export type TextInputComponentProps = StyleProps & Omit<PlatformTextInputProps, keyof StyleProps>;

const styleFunctions = [...boxStyleFunctions, color, typography];

/** The platform's text input with the theme's layout, spacing and colour props. */
export const TextInputComponent = createRestyleComponent(
  styleFunctions as never,
  PlatformTextInput,
) as unknown as ComponentType<TextInputComponentProps>;

interface InputTextLook {
  variant?: TextInputVariant;
}

const styleWithLook = createStyler([
  ...styleFunctions,
  createVariant({ themeKey: 'textInputVariants' }),
]);

/** Takes its text's look from the theme. */
export const TextInputRestyleComponent = styleWithLook(
  PlatformTextInput as ComponentType<unknown>,
) as unknown as ComponentType<TextInputComponentProps & InputTextLook>;

/** Text that looks like the text of an input. */
export const TextInputText = styleWithLook(
  BaseText as ComponentType<unknown>,
) as unknown as ComponentType<Omit<ThemedTextProps, 'variant'> & InputTextLook>;

/**
 * Takes a whole props object and reads just product; without one, cursor and selection get the
 * Brand colour.
 */
export function getCursorColorProps({ product = 'Brand' }: { product?: ProductName }) {
  const { value } = getProductColor({ product, variant: 'Primary' });
  return { cursorColor: value, selectionColor: value };
}
