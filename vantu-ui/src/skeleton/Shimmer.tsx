import { useContext, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolate, useAnimatedStyle } from 'react-native-reanimated';
import { Box } from '../atoms/Box';
import { GradientView } from '../atoms/GradientView';
import { SkeletonContext } from './SkeletonContext';
import { type ShimmerProps, SWEEP_GRADIENT } from './sweep';

/** A band of light sweeping over the box around it. */
export function Shimmer({ colors, reverted }: ShimmerProps) {
  const { animationValue, runAnimation, stopAnimation } = useContext(SkeletonContext);
  const [width, setWidth] = useState(0);

  useEffect(() => {
    runAnimation();
    return stopAnimation;
  }, [runAnimation, stopAnimation]);

  const sweep = useAnimatedStyle(() => {
    const translateX = reverted
      ? interpolate(animationValue.value, [0, 0.5, 1], [-width, width, -width])
      : interpolate(animationValue.value, [0, 1], [-width, width]);
    return { transform: [{ translateX }] };
  });

  return (
    <Box
      style={StyleSheet.absoluteFill}
      onLayout={(event) => setWidth(event.nativeEvent.layout.width)}
    >
      <Animated.View style={[styles.band, sweep]}>
        <GradientView style={styles.band} colors={colors} {...SWEEP_GRADIENT} />
      </Animated.View>
    </Box>
  );
}

const styles = StyleSheet.create({ band: { height: '100%' } });
