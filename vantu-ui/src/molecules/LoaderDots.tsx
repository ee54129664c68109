/*
 * Plays an opening animation and then a looping one, both recoloured from the theme, in a box
 * three times as wide as high. `hasStarted` picks the source, the `loop` flag and the key; the
 * change of key remounts the player, so the loop begins afresh.
 */
import { useState } from 'react';
import { Box } from '../atoms/Box';
import { useDesignTheme } from '../theme/useDesignTheme';
import { getLoopLottie, getStartLottie } from './dotsAnimation';
import type { LoaderDotsProps } from './loaderDotsProps';
import { VectorAnimationView } from './VectorAnimationView';
import { changeSVGColor } from './vectorAnimation';

export function LoaderDots({ size, variant = 'primaryA', testID }: LoaderDotsProps) {
  const color = useDesignTheme().colors[variant];
  // Nothing sets it back, so the opening plays once per mount.
  const [hasStarted, setHasStarted] = useState(false);
  return (
    <Box height={size} width={size * 3} alignItems="center" testID={testID}>
      <VectorAnimationView
        key={hasStarted ? 'loop' : 'start'}
        source={changeSVGColor(hasStarted ? getLoopLottie() : getStartLottie(), color)}
        autoPlay
        loop={hasStarted}
        onAnimationFinish={() => setHasStarted(true)}
        style={{ height: size, width: size * 3 }}
      />
    </Box>
  );
}
