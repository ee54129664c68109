import { type ImageResizeMode, type ImageSourcePropType, StyleSheet } from 'react-native';
import { Box } from '../../atoms/Box';
import { ThemedImage } from '../../atoms/ThemedImage';
import type { GradientKey } from '../../theme/gradients';
import { GradientBox } from '../GradientBox';

const SIDES = { left: 'flex-start', center: 'center', right: 'flex-end' } as const;

export interface CardBackgroundProps {
  gradient?: GradientKey;
  /** In degrees, clockwise from straight up. */
  gradientAngle?: number;
  imageBackground?: {
    source: ImageSourcePropType;
    resizeMode?: ImageResizeMode;
    position: { width: number; height: number; align: keyof typeof SIDES };
  };
  borderRadius: number;
}

/** What lies between a card and its content: a gradient, a picture at one end, or both. */
export function CardBackground(props: CardBackgroundProps) {
  const { gradient, gradientAngle, imageBackground, borderRadius } = props;
  if (!gradient && !imageBackground) return null;
  const { source, resizeMode, position } = imageBackground ?? {};
  return (
    <Box style={StyleSheet.absoluteFill} borderRadius={borderRadius} overflow="hidden">
      {gradient ? (
        <GradientBox
          colors={gradient}
          useAngle={gradientAngle !== undefined}
          angle={gradientAngle}
          style={StyleSheet.absoluteFill}
        />
      ) : null}
      {position ? (
        <Box flex={1} justifyContent="center" alignItems={SIDES[position.align]}>
          <ThemedImage
            source={source}
            resizeMode={resizeMode}
            width={position.width}
            height={position.height}
          />
        </Box>
      ) : null}
    </Box>
  );
}
