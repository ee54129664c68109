import { Animated, StyleSheet } from 'react-native';
import { Box, type BoxProps } from '../../atoms/Box';
import type { ColorKey } from '../../theme/colors';
import type { IconSize } from '../../theme/iconSizes';
import { useDesignTheme } from '../../theme/useDesignTheme';
import { WEB_STYLES } from '../../theme/webStyles';
import { HalfRing } from './HalfRing';
import { useProgress } from './useProgress';

interface CircularProgressProps extends BoxProps {
  /** A share from 0 to 1. More fills the ring and sends its tip on. */
  progress: number;
  size?: IconSize;
  color?: ColorKey;
  /** In milliseconds, as is `delay`. */
  duration?: number;
  delay?: number;
  showShadow?: boolean;
}

const TURN = { inputRange: [0, 1], outputRange: ['0deg', '360deg'] };

/** A ring that fills clockwise from the top around what stands in it. */
export function CircularProgress(props: CircularProgressProps) {
  const { progress, size = 'default', color = 'accentA', duration = 800, ...others } = props;
  const { delay = 0, showShadow, children, ...rest } = others;
  const { colors, iconSize, styles } = useDesignTheme();
  const value = useProgress(progress, duration, delay);
  const side = iconSize[size].width;
  const strokeWidth = Math.max(2, Math.round(side / 12));
  // Even, so that it stands exactly in the middle of the ring's even width.
  const tipSize = 2 * Math.ceil((strokeWidth + 1) / 2);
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
        style={StyleSheet.absoluteFill}
        borderRadius={side / 2}
        borderWidth={strokeWidth}
        borderColor="backgroundTertiary"
      />
      <HalfRing side="right" {...half} />
      <HalfRing side="left" {...half} />
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { alignItems: 'center', transform: [{ rotate: value.interpolate(TURN) }] },
        ]}
      >
        <Box
          width={tipSize}
          height={tipSize}
          borderRadius={tipSize / 2}
          backgroundColor={color}
          style={{ transform: [{ translateY: (strokeWidth - tipSize) / 2 }] }}
        />
      </Animated.View>
      {children}
    </Box>
  );
}
