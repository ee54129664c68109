import { useCallback } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { AppDispatch, AppStore } from './createStore';
import type { RootState } from './rootReducer';

export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppStore = useStore.withTypes<AppStore>();

/** Reads a value at the moment of a call, without rendering again when it changes. */
export function useLazySelector<T>(selector: (state: RootState) => T): () => T {
  const store = useAppStore();
  return useCallback(() => selector(store.getState()), [selector, store]);
}
