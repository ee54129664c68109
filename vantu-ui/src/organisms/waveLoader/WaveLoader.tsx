import { useEffect, useEffectEvent } from 'react';
import { useWindowDimensions } from 'react-native';
import { useAccessibilityAnnouncement } from '../../accessibility/AnnouncementContext';
import { useGlide } from '../../motion/useGlide';
import { Modal } from '../../overlay/Modal';
import { useBackPress } from '../../overlay/useBackPress';
import { useKeyHold } from '../../overlay/useKeyHold';
import type { ColorKey } from '../../theme/colors';
import { isUnitTestRunner } from '../../utils/platform';
import { BaseLoaderCanvas } from './BaseLoaderCanvas';
import { AMPLITUDE } from './Wave';

export interface WaveLoaderProps {
  visible: boolean;
  loadingText?: string;
  /** Takes the loading text's place at the end; without it the loader ends at once. */
  finishedText?: string;
  color: ColorKey;
  /** The work is done: the wave covers the screen, then `onEnded` runs. */
  isEnding: boolean;
  onEnded: () => void;
}

const FINISHED_TEXT_MS = 1500;

/** How long the wave takes to cover the screen at the end. */
const RISE_MS = 700;

/** Covers the app with a rising wave while something is decided. */
export function WaveLoader(props: WaveLoaderProps) {
  const { visible, isEnding, onEnded, ...texts } = props;
  const hasFinishedText = Boolean(texts.finishedText);
  useBackPress(visible);
  useKeyHold(visible);

  const end = useEffectEvent(onEnded);
  useEffect(() => {
    if (!isEnding) return;
    const duration = RISE_MS + (hasFinishedText ? FINISHED_TEXT_MS : 0);
    const timer = setTimeout(end, isUnitTestRunner() ? 0 : duration);
    return () => clearTimeout(timer);
  }, [isEnding, hasFinishedText]);

  return (
    <Modal visible={visible} variant="opaque" presentationType="FADE" testID="wave-loader">
      <RisingWave {...texts} isEnding={isEnding} />
    </Modal>
  );
}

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
function RisingWave({ isEnding, ...canvas }: RisingWaveProps) {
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
