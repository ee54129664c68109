import { useEffect } from 'react';
import {
  useFreeModuleOnTheSequencer,
  useIsItMyTurnOnBalanceSequencer,
} from '@/core/sequencer/useSequencer';
import type { BalanceModule } from './BalanceModule';

/** Hands on the turn of a module that the app doesn't have. */
export function usePassTurn(module: BalanceModule) {
  const isMyTurn = useIsItMyTurnOnBalanceSequencer(module);
  const free = useFreeModuleOnTheSequencer({ module, screen: 'Balance' });
  useEffect(() => {
    if (isMyTurn) free();
  }, [isMyTurn, free]);
}
