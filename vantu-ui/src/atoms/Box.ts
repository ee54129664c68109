import type { BoxProps as ThemedBoxProps } from '@shopify/restyle';
import type { ComponentProps, ComponentType, ElementType } from 'react';
import { View } from 'react-native';
import { boxStyleFunctions, createStyler } from '../theme/styleFunctions';
import type { Theme } from '../theme/vantuThemeConfig';

/** Layout, spacing, colour and border props that name keys of the theme. */
export type BoxStyleProps = ThemedBoxProps<Theme, false>;

type Themed<Props> = BoxStyleProps & Omit<Props, keyof BoxStyleProps>;

const styleBox = createStyler(boxStyleFunctions);

/** Gives a view of any kind the props of a `Box`. */
export const createThemedBox = <Base extends ElementType>(base: Base) =>
  styleBox(base as ComponentType<unknown>) as ComponentType<Themed<ComponentProps<Base>>>;

export const Box = createThemedBox(View);

export type BoxProps = ComponentProps<typeof Box>;
