import { createRestyleComponent, type TextProps as RestyleTextProps } from '@shopify/restyle';
import type { ComponentProps, ComponentType } from 'react';
import type { Text } from 'react-native';
import { textStyleFunctions } from '../theme/styleFunctions';
import type { Theme } from '../theme/vantuThemeConfig';
import { BaseText } from './BaseText';

export type TextStyleProps = RestyleTextProps<Theme, false>;

export type ThemedTextProps = TextStyleProps &
  Omit<ComponentProps<typeof Text>, keyof TextStyleProps>;

/** The theming layer's plain text. Screens use `Text`, which never scales and knows emoji. */
export const ThemedText = createRestyleComponent(
  textStyleFunctions,
  BaseText,
) as unknown as ComponentType<ThemedTextProps>;
