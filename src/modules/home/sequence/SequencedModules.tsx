import { useEffect } from 'react';
import { uiModuleSequence } from '@/core/sequencer/uiModuleSequence';
import { useFreeModuleOnTheSequencer } from '@/core/sequencer/useFreeModuleOnTheSequencer';
import { useIsItMyTurnOnBalanceSequencer } from '@/core/sequencer/useIsItMyTurnOnTheSequencer';
import { BALANCE_MODULES, type BalanceModule } from './balanceModules';

/** Lets the modules of the home screen take their turns. */
export const SequencedModules = () =>
  uiModuleSequence.Balance.map((module) => {
    const Module = BALANCE_MODULES[module];
    return Module ? <Module key={module} /> : <EmptyPlace key={module} module={module} />;
  });

/** Hands on the turn of a module that the app doesn't have. */
function EmptyPlace({ module }: { module: BalanceModule }) {
  const isMyTurn = useIsItMyTurnOnBalanceSequencer(module);
  const free = useFreeModuleOnTheSequencer({ module, screen: 'Balance' });
  useEffect(() => {
    if (isMyTurn) free();
  }, [isMyTurn, free]);
  return null;
}
