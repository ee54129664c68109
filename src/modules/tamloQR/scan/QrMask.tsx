import { type ReactNode, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { Box } from 'vantu-ui/atoms/Box';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

interface QrMaskProps {
  /** The side of the window. */
  size: number;
  /** Without one the window has no border. */
  borderColor?: ColorKey;
  /** Above the window; its height stays when it goes, so that the window doesn't move. */
  topNode?: ReactNode;
  /** Fills the window in place of the camera. */
  viewportNode?: ReactNode;
  bottomNode?: ReactNode;
  testID: string;
}

const RADIUS = 16;
const BORDER = 4;

/** Darkens what the camera sees around the window that a code belongs in. */
export function QrMask(props: QrMaskProps) {
  const { size, borderColor, topNode, viewportNode, bottomNode, testID } = props;
  const { colors } = useDesignTheme();
  const { width, height } = useWindowDimensions();
  const [top, setTop] = useState(0);
  const left = (width - size) / 2;
  // The stroke lies on both sides of its line.
  const inset = borderColor ? BORDER / 2 : 0;
  const frame = {
    x: left + inset,
    y: top + inset,
    width: size - 2 * inset,
    height: size - 2 * inset,
    rx: RADIUS,
  };
  return (
    <Box flex={1} pointerEvents="box-none" testID={testID}>
      <Box
        style={StyleSheet.absoluteFill}
        pointerEvents="none"
        accessible
        role="img"
        aria-label={templateTs1('tamloCameraEnabledLabel')}
      >
        <Svg width="100%" height="100%">
          <Path
            d={`M0 0H${width}V${height}H0Z${roundedSquare(left, top, size)}`}
            fillRule="evenodd"
            fill={colors.translucentOverlay}
          />
          <Rect
            {...frame}
            fill={viewportNode ? colors.backgroundPrimary : 'none'}
            stroke={borderColor && colors[borderColor]}
            strokeWidth={borderColor && BORDER}
          />
        </Svg>
      </Box>
      <Box
        pointerEvents="none"
        style={{ minHeight: top }}
        onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.height)}
      >
        {topNode}
      </Box>
      <Box width={size} height={size} alignSelf="center" padding="xl" pointerEvents="box-none">
        {viewportNode}
      </Box>
      <Box flex={1} pointerEvents="box-none">
        {bottomNode}
      </Box>
    </Box>
  );
}

function roundedSquare(x: number, y: number, size: number) {
  const side = size - 2 * RADIUS;
  const turn = (dx: number, dy: number) => `a${RADIUS} ${RADIUS} 0 0 1 ${dx} ${dy}`;
  return [
    `M${x + RADIUS} ${y}h${side}${turn(RADIUS, RADIUS)}`,
    `v${side}${turn(-RADIUS, RADIUS)}`,
    `h${-side}${turn(-RADIUS, -RADIUS)}`,
    `v${-side}${turn(RADIUS, -RADIUS)}z`,
  ].join('');
}
