import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import type { SequencedScreen, UIModule } from './uiModuleSequence';
import { useFreeModuleOnTheSequencer } from './useFreeModuleOnTheSequencer';
import { useIsItMyTurnOnTheSequencer } from './useIsItMyTurnOnTheSequencer';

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
