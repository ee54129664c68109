/*
 * Holds what the wave shows and lets it leave in two steps. hideWaveLoader only marks the wave as
 * ending and stores a callback; the wave disappears once whoever draws it calls that onEnded.
 */
import { useMemo, useState } from 'react';
import type { WaveOptions, WaveOverlay } from './LoaderContext';

interface WaveState extends WaveOptions {
  visible: boolean;
  isEnding: boolean;
  onEnded: () => void;
}

const HIDDEN = { visible: false, isEnding: false, onEnded: () => {} };
const NO_TEXTS: WaveOptions = { loadingText: '', finishedText: '', color: 'primaryA' };

/** The wave's state and the functions that screens steer it by, which keep their identity. */
export function useWaveOverlay(): [WaveState, WaveOverlay] {
  const [state, setState] = useState<WaveState>({ ...NO_TEXTS, ...HIDDEN });
  const overlay = useMemo<WaveOverlay>(
    () => ({
      // HIDDEN comes first to clear an ending left from an earlier wave, and visible comes last so
      // that it wins.
      showWaveLoader: (options) => setState({ ...HIDDEN, ...options, visible: true }),
      setWaveLoaderFinishedText: (finishedText) =>
        setState((current) => ({ ...current, finishedText })),
      hideWaveLoader: (onEnded) => {
        const leave = () => {
          // The caller's callback runs before the wave is hidden; the texts and colour stay in the
          // state.
          onEnded?.();
          setState((current) => ({ ...current, ...HIDDEN }));
        };
        setState((current) => ({ ...current, isEnding: true, onEnded: leave }));
      },
    }),
    [],
  );
  return [state, overlay];
}
