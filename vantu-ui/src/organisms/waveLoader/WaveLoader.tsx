import { useEffect, useEffectEvent } from 'react';
import { Modal } from '../../overlay/Modal';
import { useHardwareBack } from '../../overlay/useHardwareBack';
import { useKeyHold } from '../../overlay/useKeyHold';
import type { ColorKey } from '../../theme/colors';
import { isUnitTestRunner } from '../../utils/isUnitTestRunner';
import { RISE_MS, RisingWave } from './RisingWave';

const FINISHED_TEXT_MS = 1500;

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

/** Covers the app with a rising wave while something is decided. */
export function WaveLoader(props: WaveLoaderProps) {
  const { visible, isEnding, onEnded, ...texts } = props;
  const hasFinishedText = Boolean(texts.finishedText);
  useHardwareBack(visible);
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
