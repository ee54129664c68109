import type { ReactNode } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { Box, type BoxProps } from '../../atoms/Box';
import { useGlide } from '../../motion/useGlide';
import type { ColorKey } from '../../theme/colors';
import type { IconSize } from '../../theme/iconSizes';
import { OWN_COLORS, WEB_STYLES } from '../../theme/styles';
import { useDesignTheme } from '../../theme/useDesignTheme';

interface CircularProgressProps extends BoxProps {
  /** A share from 0 to 1. More fills the ring and sends its tip on. */
  progress: number;
  size?: IconSize;
  /** Makes a ring of any other size. */
  diameter?: number;
  strokeWidth?: number;
  color?: ColorKey;
  /** Rides upright on the ring's end, in place of its plain tip. */
  badge?: { size: number; content: ReactNode };
  /** In milliseconds, as is `delay`. */
  duration?: number;
  delay?: number;
  showShadow?: boolean;
}

const TURN = { inputRange: [0, 1], outputRange: ['0deg', '360deg'] };
const TURN_BACK = { inputRange: [0, 1], outputRange: ['0deg', '-360deg'] };

/** A ring that fills clockwise from the top around what stands in it. */
export function CircularProgress(props: CircularProgressProps) {
  const {
    progress,
    size = 'default',
    color = 'accentA',
    duration = 800,
    delay = 0,
    showShadow,
    diameter,
    badge,
    children,
    strokeWidth: ownStrokeWidth,
    ...rest
  } = props;
  const { colors, iconSize, styles } = useDesignTheme();
  const value = useProgress(progress, duration, delay);
  const side = diameter ?? iconSize[size].width;
  const strokeWidth = ownStrokeWidth ?? Math.max(2, Math.round(side / 12));
  // Even, so that it stands exactly in the middle of the ring's even width.
  const tipSize = badge?.size ?? 2 * Math.ceil((strokeWidth + 1) / 2);
  const half = { progress: value, size: side, strokeWidth, color: colors[color] };
  return (
    <Box
      width={side}
      height={side}
      borderRadius={side / 2}
      alignItems="center"
      justifyContent="center"
      {...(showShadow && styles.shadow)}
      style={showShadow && WEB_STYLES.styles.shadow}
      {...rest}
    >
      <Box
        style={[StyleSheet.absoluteFill, OWN_COLORS]}
        borderRadius={side / 2}
        borderWidth={strokeWidth}
        borderColor="backgroundTertiary"
      />
      <HalfRing side="right" {...half} />
      <HalfRing side="left" {...half} />
      {badge ? (
        // A broad ring begins as round as its other lines end.
        <Box
          position="absolute"
          top={0}
          width={strokeWidth}
          height={strokeWidth}
          borderRadius={strokeWidth / 2}
          backgroundColor={color}
          style={OWN_COLORS}
        />
      ) : null}
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          OWN_COLORS,
          { alignItems: 'center', transform: [{ rotate: value.interpolate(TURN) }] },
        ]}
      >
        <Box
          width={tipSize}
          height={tipSize}
          borderRadius={tipSize / 2}
          backgroundColor={badge ? undefined : color}
          style={{ transform: [{ translateY: (strokeWidth - tipSize) / 2 }] }}
        >
          {badge ? (
            <Animated.View style={{ transform: [{ rotate: value.interpolate(TURN_BACK) }] }}>
              {badge.content}
            </Animated.View>
          ) : null}
        </Box>
      </Animated.View>
      {children}
    </Box>
  );
}

const easing = Easing.bezier(0.25, 0.1, 0.25, 1);

/** The share a ring has filled: it starts empty and moves to each new target. */
const useProgress = (target: number, durationMs: number, delayMs: number) =>
  useGlide(target, { durationMs, delayMs, easing, from: 0 });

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
function HalfRing({ side, progress, size, strokeWidth, color }: HalfRingProps) {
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
    <View style={[half, atSide, OWN_COLORS]}>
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
