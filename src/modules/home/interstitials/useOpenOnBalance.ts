import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useFreeModuleOnTheSequencer } from '@/core/sequencer/useFreeModuleOnTheSequencer';
import { useIsItMyTurnOnBalanceSequencer } from '@/core/sequencer/useIsItMyTurnOnTheSequencer';
import type { BalanceModule } from '../sequence/balanceModules';

type Interstitial = {
  module: BalanceModule;
  /** Whether `isDue` can be told by now. */
  isReady: boolean;
  isDue: boolean;
  /** Opens the screen and remembers it, so that it isn't due when the customer comes back. */
  open: () => void;
  onSkip?: () => void;
};

/** Opens a screen when the module has its turn, which lasts until the customer is back. */
export function useOpenOnBalance({ module, isReady, isDue, ...actions }: Interstitial) {
  const isMyTurn = useIsItMyTurnOnBalanceSequencer(module);
  const free = useFreeModuleOnTheSequencer({ module, screen: 'Balance' });
  const latest = useLatestRef(actions);
  useFocusEffect(
    useCallback(() => {
      if (!isMyTurn || !isReady) return;
      if (isDue) return latest.current.open();
      latest.current.onSkip?.();
      free();
    }, [isMyTurn, isReady, isDue, latest, free]),
  );
}
