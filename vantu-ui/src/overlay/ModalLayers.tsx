import { createRestyleComponent, createVariant, type VariantProps } from '@shopify/restyle';
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Box } from '../atoms/Box';
import type { Theme } from '../theme/vantuThemeConfig';

export type BackdropVariant = Exclude<keyof Theme['backdropVariants'], 'defaults'>;

export interface ModalLayersProps {
  variant: BackdropVariant;
  /** Centres the content across the screen too, not only down it. */
  centerContent?: boolean;
  testID?: string;
  children: ReactNode;
}

/** What every modal consists of: the backdrop, and the content laid over it. */
export const ModalLayers = ({ variant, centerContent, testID, children }: ModalLayersProps) => (
  <>
    <BackdropTouchableCellBox variant={variant} />
    <Box
      style={StyleSheet.absoluteFill}
      justifyContent="center"
      alignItems={centerContent ? 'center' : undefined}
      testID={`${testID}-container`}
    >
      {children}
    </Box>
  </>
);

const Backdrop = createRestyleComponent(
  [createVariant({ themeKey: 'backdropVariants' }) as never],
  View,
) as unknown as ComponentType<VariantProps<Theme, 'backdropVariants'> & Record<string, unknown>>;

/** Shades the app below an overlay and takes every touch meant for it. */
export const BackdropTouchableCellBox = ({ variant }: { variant: BackdropVariant }) => (
  <Backdrop variant={variant} style={StyleSheet.absoluteFill} aria-hidden />
);
