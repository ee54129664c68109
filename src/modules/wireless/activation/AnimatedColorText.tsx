import { useEffect, useState } from 'react';
import { interpolateColor } from 'react-native-reanimated';
import { Text } from 'vantu-ui/atoms/Text';
import { useReducedMotion } from 'vantu-ui/motion/useReducedMotion';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';

interface AnimatedColorTextProps {
  initialColor: ColorKey;
  finalColor: ColorKey;
  /** Milliseconds, like the delay. */
  animationDuration: number;
  animationDelay: number;
  children: string;
}

/** A part of a text that turns to another colour. Phones can't animate such a part by themselves. */
export function AnimatedColorText(props: AnimatedColorTextProps) {
  const { initialColor, finalColor, animationDuration, animationDelay, children } = props;
  const { colors } = useDesignTheme();
  const isStill = useReducedMotion();
  const [share, setShare] = useState(0);

  useEffect(() => {
    const begin = performance.now() + animationDelay;
    let frame = requestAnimationFrame(function step() {
      const passed = Math.max(0, (performance.now() - begin) / animationDuration);
      setShare(Math.min(passed, 1));
      if (passed < 1) frame = requestAnimationFrame(step);
    });
    return () => cancelAnimationFrame(frame);
  }, [animationDelay, animationDuration]);

  const color = interpolateColor(
    isStill ? 1 : share,
    [0, 1],
    [colors[initialColor], colors[finalColor]],
  );
  return <Text style={{ color }}>{children}</Text>;
}
