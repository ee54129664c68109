import { Animated } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { useGlide } from 'vantu-ui/motion/useGlide';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

interface ProgressItem {
  /** Of the whole track: 0 to 1. */
  progress: number;
  color: ColorKey;
}

interface MultiProgressBarProps {
  items: readonly ProgressItem[];
  backgroundColor?: ColorKey;
  height?: number;
  testID: string;
}

/** Shares of one whole, laid over each other from its start. The texts around it say the figures. */
export function MultiProgressBar(props: MultiProgressBarProps) {
  const { items, backgroundColor = 'backgroundTertiary', height = 10, testID } = props;
  // A short bar lies over a longer one.
  const longestFirst = items
    .map((item, index) => ({ ...item, id: `${testID}-item-${index}` }))
    .sort((one, other) => other.progress - one.progress);
  return (
    <Box
      aria-hidden
      height={height}
      borderRadius={height / 2}
      overflow="hidden"
      backgroundColor={backgroundColor}
      testID={testID}
    >
      {longestFirst.map(({ id, progress, color }) => (
        <ProgressItemBar key={id} progress={progress} color={color} height={height} testID={id} />
      ))}
    </Box>
  );
}

const GROWS_FOR_MS = 1000;

function ProgressItemBar(props: ProgressItem & { height: number; testID: string }) {
  const { progress, color, height, testID } = props;
  const { colors } = useDesignTheme();
  const grown = { durationMs: GROWS_FOR_MS, from: 0, drivesSize: true };
  const share = useGlide(Math.min(Math.max(progress, 0), 1), grown);
  const opacity = useGlide(1, grown);
  const width = share.interpolate({ inputRange: [0, 1], outputRange: ['0%', '100%'] });
  return (
    <Animated.View
      style={{
        position: 'absolute',
        left: 0,
        width,
        height,
        opacity,
        borderRadius: height / 2,
        backgroundColor: colors[color],
      }}
      testID={testID}
    />
  );
}
