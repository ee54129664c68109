import { useWindowDimensions } from 'react-native';
import { useAccessibilityAnnouncement } from '../../accessibility/useAccessibilityAnnouncement';
import { useGlide } from '../../motion/useGlide';
import type { ColorKey } from '../../theme/colors';
import { BaseLoaderCanvas } from './BaseLoaderCanvas';
import { AMPLITUDE } from './wavePath';

/** How long the wave takes to cover the screen at the end. */
export const RISE_MS = 700;

const APPROACH_MS = 6000;
const APPROACHED_SHARE = 0.3;
const CROSS_FADE_MS = 350;

interface RisingWaveProps {
  loadingText?: string;
  finishedText?: string;
  color: ColorKey;
  isEnding: boolean;
}

/** The wave comes up from below, slower and slower, and covers the screen when the work is done. */
export function RisingWave({ isEnding, ...canvas }: RisingWaveProps) {
  const { width, height } = useWindowDimensions();
  useAccessibilityAnnouncement({
    stringToAnnounce: (isEnding ? canvas.finishedText : canvas.loadingText) ?? '',
    shouldAnnounce: true,
  });
  const level = isEnding ? -2 * AMPLITUDE : height * APPROACHED_SHARE;
  const verticalOffset = useGlide(level, {
    from: height,
    durationMs: isEnding ? RISE_MS : APPROACH_MS,
  });
  const fade = { durationMs: CROSS_FADE_MS };
  return (
    <BaseLoaderCanvas
      {...canvas}
      width={width}
      height={height + 4 * AMPLITUDE}
      verticalOffset={verticalOffset}
      loadingOpacity={useGlide(isEnding ? 0 : 1, fade)}
      finishedOpacity={useGlide(isEnding ? 1 : 0, fade)}
    />
  );
}
