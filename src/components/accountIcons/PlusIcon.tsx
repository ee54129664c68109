/*
 * Draws a plus sign as two rounded bars that cross in the middle of a square view, in a theme
 * colour, and fills its container unless a size is given.
 */
import Svg, { Rect } from 'react-native-svg';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

interface PlusIconProps {
  color?: ColorKey;
  width?: number | string;
  height?: number | string;
}

const VIEW = 22;
const LENGTH = 21.27;
const THICKNESS = 2.36;
/**
 * Centres a bar: (22 - 21.27) / 2 = 0.365 along its length and (22 - 2.36) / 2 = 9.82 across it.
 */
const FROM_END = (VIEW - LENGTH) / 2;
const FROM_SIDE = (VIEW - THICKNESS) / 2;

export function PlusIcon({ color = 'accentA', width = '100%', height = '100%' }: PlusIconProps) {
  const { colors } = useDesignTheme();
  const bar = { rx: THICKNESS / 2, fill: colors[color] };
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${VIEW} ${VIEW}`}>
      <Rect x={FROM_END} y={FROM_SIDE} width={LENGTH} height={THICKNESS} {...bar} />
      <Rect x={FROM_SIDE} y={FROM_END} width={THICKNESS} height={LENGTH} {...bar} />
    </Svg>
  );
}
