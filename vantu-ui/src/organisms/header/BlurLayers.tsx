import { StyleSheet } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { isWeb } from '../../utils/platform';
import { Blur } from './Blur';
import type { BlurHeaderProps } from './BlurHeader';

/** Follows the scrolling frame by frame, without drawing the header anew. */
export function BlurLayers({ headerHeight, scrollY }: BlurHeaderProps) {
  const { colors } = useDesignTheme();
  const layer = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.value, [0, 50, 80], [0, 0.8, 1], Extrapolation.CLAMP),
  }));
  const overlay = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.value, [0, 50, 100], [0, 0.4, 0.8], Extrapolation.CLAMP),
  }));
  return (
    <Animated.View
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, { height: headerHeight }, layer]}
    >
      <Blur />
      {isWeb ? null : (
        <Animated.View
          style={[StyleSheet.absoluteFill, { backgroundColor: colors.black }, overlay]}
        />
      )}
    </Animated.View>
  );
}
