import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../atoms/Box';
import { BackdropTouchableCellBox, type BackdropVariant } from './BackdropTouchableCellBox';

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
