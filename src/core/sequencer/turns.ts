import { useFocusEffect, useNavigationState } from '@react-navigation/native';
import type { Dispatch } from '@reduxjs/toolkit';
import { useCallback } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { vantuStore } from '@/core/store/vantuStore';
import {
  freeSequencer,
  type SequencedScreen,
  selectActiveModule,
  type UIModule,
} from './uiSequencerSlice';

type ModuleToFree = {
  module: UIModule;
  screen: SequencedScreen;
  /** Milliseconds. The free happens also when the module is gone by then. */
  delayBeforeFreeingSequencer?: number;
};

/** For code outside the screens. */
export const freeSequencerImperatively = (toFree: ModuleToFree) =>
  freeModule(vantuStore.store.dispatch, toFree);

/** Gives a function, the same for the component's whole life, that hands the module's turn on. */
export function useFreeModuleOnTheSequencer(toFree: ModuleToFree): () => void {
  const dispatch = useAppDispatch();
  const latest = useLatestRef(toFree);
  return useCallback(() => freeModule(dispatch, latest.current), [dispatch, latest]);
}

function freeModule(
  dispatch: Dispatch,
  { module, screen, delayBeforeFreeingSequencer }: ModuleToFree,
) {
  const free = () => dispatch(freeSequencer({ module, screen }));
  if (delayBeforeFreeingSequencer) setTimeout(free, delayBeforeFreeingSequencer);
  else free();
}

/**
 * Whether a module may show itself now: the customer looks at the screen, or at one of the further
 * routes, and no module before it is waiting for its turn.
 */
export function useIsItMyTurnOnTheSequencer(
  module: UIModule,
  screen: SequencedScreen,
  furtherRoutes: string[] = [],
): boolean {
  const focusedRoute = useNavigationState(({ routes, index }) => routes[index]?.name);
  const activeModule = useAppSelector(selectActiveModule(screen));
  const isInView = [screen, ...furtherRoutes].some((route) => route === focusedRoute);
  return isInView && (activeModule === undefined || activeModule === module);
}

export const useIsItMyTurnOnBalanceSequencer = (module: UIModule, furtherRoutes?: string[]) =>
  useIsItMyTurnOnTheSequencer(module, 'Balance', furtherRoutes);

export const useIsItMyTurnOnWalletSequencer = (module: UIModule, furtherRoutes?: string[]) =>
  useIsItMyTurnOnTheSequencer(module, 'WalletLanding', furtherRoutes);

export const useIsItMyTurnOnDiscoverSequencer = (module: UIModule, furtherRoutes?: string[]) =>
  useIsItMyTurnOnTheSequencer(module, 'Discover', furtherRoutes);

type ModuleToShow = {
  screen: SequencedScreen;
  module: UIModule;
  /** Whether the condition can be told by now. */
  isReady: boolean;
  /** Whether there is something to show. */
  condition: boolean;
  /** Shows it, and sees to it that the condition is false when the customer comes back. */
  callback: () => void;
  onSkip?: () => void;
};

/** Shows something when the module has its turn, which lasts until the customer is back. */
export function useShouldShowModule(toShow: ModuleToShow) {
  const { screen, module, isReady, condition } = toShow;
  const isMyTurn = useIsItMyTurnOnTheSequencer(module, screen);
  const free = useFreeModuleOnTheSequencer({ module, screen });
  const latest = useLatestRef(toShow);
  useFocusEffect(
    useCallback(() => {
      if (!isMyTurn || !isReady) return;
      if (condition) return latest.current.callback();
      latest.current.onSkip?.();
      free();
    }, [isMyTurn, isReady, condition, latest, free]),
  );
}
