import { useEffect, useState } from 'react';
import { useIsScreenFocused } from '../hooks/useIsScreenFocused';
import { noteLayerClosing } from './layerClosings';

/**
 * - `open`: it has the focus, the back button and all presses.
 * - `aside`: another page shows. It waits there as it is, or ends, without being seen.
 * - `leaving`: still to be seen, but for the customer it has closed.
 */
export type LayerState = 'open' | 'aside' | 'leaving';

/** What a dialog or sheet is to the customer, who may be led to another page meanwhile. */
export function useLayerState(isWanted: boolean): LayerState {
  const isPageShown = useIsScreenFocused();
  const [before, setBefore] = useState<LayerState>('leaving');
  let state: LayerState = isWanted ? 'open' : 'leaving';
  // One that began to leave in sight also ends there.
  if (!isPageShown && (isWanted || before === 'aside')) state = 'aside';
  if (state !== before) setBefore(state);
  useEffect(() => (state === 'open' ? noteLayerClosing : undefined), [state]);
  return state;
}
