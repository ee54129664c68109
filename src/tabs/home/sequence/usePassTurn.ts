import { useEffect } from 'react';
import { useFreeModuleOnTheSequencer } from '@/core/sequencer/useFreeModuleOnTheSequencer';
import { useIsItMyTurnOnBalanceSequencer } from '@/core/sequencer/useIsItMyTurnOnTheSequencer';
import type { BalanceModule } from './BalanceModule';

/** Hands on the turn of a module that the app doesn't have. */
export function usePassTurn(module: BalanceModule) {
  const isMyTurn = useIsItMyTurnOnBalanceSequencer(module);
  const free = useFreeModuleOnTheSequencer({ module, screen: 'Balance' });
  useEffect(() => {
    if (isMyTurn) free();
  }, [isMyTurn, free]);
}
