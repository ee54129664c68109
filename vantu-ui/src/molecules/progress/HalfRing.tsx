import { Animated, View } from 'react-native';

interface HalfRingProps {
  side: 'left' | 'right';
  /** How much of the whole ring is filled. */
  progress: Animated.Value;
  size: number;
  strokeWidth: number;
  color: string;
}

const TURNS = {
  right: { inputRange: [0, 0.5], outputRange: ['-180deg', '0deg'] },
  left: { inputRange: [0.5, 1], outputRange: ['-180deg', '0deg'] },
};

/**
 * One half of a ring, turned into view behind the edge of its window. Turning is all that moves,
 * so that the phone draws it without the logic thread.
 */
export function HalfRing({ side, progress, size, strokeWidth, color }: HalfRingProps) {
  const rotate = progress.interpolate({ ...TURNS[side], extrapolate: 'clamp' });
  const half = { position: 'absolute', width: size / 2, height: size, overflow: 'hidden' } as const;
  const atSide = { [side]: 0 };
  const ring = {
    position: 'absolute',
    width: size,
    height: size,
    borderRadius: size / 2,
    borderWidth: strokeWidth,
    borderColor: color,
  } as const;
  return (
    <View style={[half, atSide]}>
      <Animated.View
        style={[
          { position: 'absolute', width: size, height: size, transform: [{ rotate }] },
          atSide,
        ]}
      >
        <View style={[half, atSide]}>
          <View style={[ring, atSide]} />
        </View>
      </Animated.View>
    </View>
  );
}
