import { useEffect, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { VectorAnimationView } from 'vantu-ui/molecules/VectorAnimationView';
import { IN_AND_OUT } from 'vantu-ui/organisms/toast/toastStack';
import { SIDE, sparkleAnimation } from './sparkleAnimation';

const SQUARE = { width: SIDE, height: SIDE };

/** Plays once, when its toast has slid in. */
export function ValueShowcaseToastLottieIcon() {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsDue(true), IN_AND_OUT.durationMs);
    return () => clearTimeout(timer);
  }, []);
  return (
    <Box {...SQUARE} aria-hidden testID="value-showcase-toast-icon">
      {isDue ? (
        <VectorAnimationView source={sparkleAnimation} autoPlay loop={false} style={SQUARE} />
      ) : null}
    </Box>
  );
}
