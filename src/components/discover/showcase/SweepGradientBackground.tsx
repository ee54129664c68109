import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { Box } from 'vantu-ui/atoms/Box';
import { colorAt } from 'vantu-ui/molecules/progress/GradientGaugeBar';
import type { GradientKey } from 'vantu-ui/theme/gradients';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

interface SweepGradientBackgroundProps {
  width: number;
  height: number;
  borderRadius?: number;
  /** One of the theme, or its colour values. */
  gradient?: GradientKey | readonly string[];
  children?: ReactNode;
}

/** Phones draw no gradients around a point, so wedges in many shades stand for one. */
const WEDGES = Array.from({ length: 120 }, (_, index) => index / 120);
const WIDTH = (2 * Math.PI) / WEDGES.length;
/** Hides the lines between them. */
const OVERLAP = WIDTH / 2;

/** Fills a box with colours that turn around its middle. */
export function SweepGradientBackground(props: SweepGradientBackgroundProps) {
  const { width, height, borderRadius = 16, gradient = 'starlightAngular', children } = props;
  const { gradients } = useDesignTheme();
  const colors: readonly string[] = typeof gradient === 'string' ? gradients[gradient] : gradient;
  const locations = colors.map((_, index) => index / Math.max(1, colors.length - 1));
  const reach = Math.hypot(width, height);
  const pointAt = (angle: number) =>
    `${width / 2 + reach * Math.cos(angle)} ${height / 2 + reach * Math.sin(angle)}`;
  return (
    <Box width={width} height={height} borderRadius={borderRadius} overflow="hidden">
      <Box style={StyleSheet.absoluteFill} aria-hidden>
        <Svg width={width} height={height}>
          {WEDGES.map((share) => {
            const angle = 2 * Math.PI * share;
            return (
              <Path
                key={share}
                d={`M${width / 2} ${height / 2}L${pointAt(angle)}L${pointAt(angle + WIDTH + OVERLAP)}Z`}
                fill={colorAt(share, colors, locations)}
              />
            );
          })}
        </Svg>
      </Box>
      {children}
    </Box>
  );
}
