import { StyleSheet } from 'react-native';
import { Box } from '../atoms/Box';
import { ShapesView } from '../icons/ShapesView';
import type { Shapes } from '../icons/shapes';
import { useDesignTheme } from '../theme/useDesignTheme';
import { GradientBox } from './GradientBox';

const SQUIGGLE: Shapes = [
  [
    'path',
    { d: 'M24 150C70 40 132 40 140 104s-64 74-58 16S190 16 232 92s70 86 104 26 22-92 52-98' },
  ],
];
const WIDTH = 412;
const HEIGHT = 200;

/** The decoration behind a screen's content: light from above and one loose line. */
export function SquiggleBackground() {
  const { colors } = useDesignTheme();
  return (
    <Box style={StyleSheet.absoluteFill} aria-hidden pointerEvents="none">
      <GradientBox
        colors="squiggleScreen"
        start={{ x: 0, y: 0 }}
        end={{ x: 0, y: 0.3 }}
        flex={1}
        overflow="hidden"
        alignItems="center"
      >
        <Box opacity={0.4}>
          <ShapesView
            shapes={SQUIGGLE}
            viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
            width={WIDTH}
            height={HEIGHT}
            color={colors.azureDark}
            strokeWidth={14}
            fillOpacity={0}
          />
        </Box>
      </GradientBox>
    </Box>
  );
}
