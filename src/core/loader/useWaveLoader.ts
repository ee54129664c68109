/*
 * Narrows the shared loader context to the functions that steer the wave.
 */
import { useContext } from 'react';
import { LoaderContext, type WaveOverlay } from './LoaderContext';

export const useWaveLoader = (): WaveOverlay => useContext(LoaderContext);
