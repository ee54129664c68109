import { useCallback } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useAppDispatch } from '@/core/store/hooks';
import { freeModule, type ModuleToFree } from './freeSequencerImperatively';

/** Gives a function, the same for the component's whole life, that hands the module's turn on. */
export function useFreeModuleOnTheSequencer(toFree: ModuleToFree): () => void {
  const dispatch = useAppDispatch();
  const latest = useLatestRef(toFree);
  return useCallback(() => freeModule(dispatch, latest.current), [dispatch, latest]);
}
