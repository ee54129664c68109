import { createRestyleComponent, createVariant, type VariantProps } from '@shopify/restyle';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Theme } from '../theme/vantuThemeConfig';

export type BackdropVariant = Exclude<keyof Theme['backdropVariants'], 'defaults'>;

const Backdrop = createRestyleComponent(
  [createVariant({ themeKey: 'backdropVariants' }) as never],
  View,
) as unknown as ComponentType<VariantProps<Theme, 'backdropVariants'> & Record<string, unknown>>;

/** Shades the app below an overlay and takes every touch meant for it. */
export const BackdropTouchableCellBox = ({ variant }: { variant: BackdropVariant }) => (
  <Backdrop variant={variant} style={StyleSheet.absoluteFill} aria-hidden />
);
