import { Animated } from 'react-native';
import { useGlide } from 'vantu-ui/motion/useGlide';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import { useBounce } from './useBounce';

const SIDE = 7;
const FADE_MS = 150;
const STAGGERS_MS = [0, 120, 240];

/** Three dots that take turns to jump. */
export function LazyLoader() {
  const opacity = useGlide(1, { durationMs: FADE_MS, from: 0 });
  return (
    <Animated.View style={{ flexDirection: 'row', gap: SIDE, opacity }}>
      {STAGGERS_MS.map((delayMs) => (
        <Dot key={delayMs} delayMs={delayMs} />
      ))}
    </Animated.View>
  );
}

function Dot({ delayMs }: { delayMs: number }) {
  const { colors } = useDesignTheme();
  const translateY = useBounce(delayMs);
  return (
    <Animated.View
      style={{
        width: SIDE,
        height: SIDE,
        borderRadius: SIDE / 2,
        backgroundColor: colors.contentPrimary,
        transform: [{ translateY }],
      }}
    />
  );
}
