import type { ComponentType } from 'react';
import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import { ThemedImage } from '../../atoms/ThemedImage';
import { useThemedWindowDimensions } from '../../hooks/useThemedWindowDimensions';

/** A picture drawn by code, to the size it is given. */
export type Drawing = ComponentType<{ width: number; height: number }>;

export type BackgroundPictureSource = ImageSourcePropType | Drawing;

export function BackgroundPicture({ source }: { source?: BackgroundPictureSource }) {
  const { width, height } = useThemedWindowDimensions();
  if (!source) return null;
  const Picture = typeof source === 'function' ? source : undefined;
  return (
    <Box style={StyleSheet.absoluteFill} alignItems="center" aria-hidden pointerEvents="none">
      {Picture ? (
        <Picture width={width} height={height} />
      ) : (
        <ThemedImage
          source={source as ImageSourcePropType}
          width="100%"
          height={height}
          resizeMode="cover"
        />
      )}
    </Box>
  );
}
