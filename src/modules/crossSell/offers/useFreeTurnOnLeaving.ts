import { useEffect } from 'react';
import { useFreeModuleOnTheSequencer } from '@/core/sequencer/turns';

type Turn = Parameters<typeof useFreeModuleOnTheSequencer>[0];

/** What waits behind an offer that showed by itself gets its turn, however the customer leaves. */
export function useFreeTurnOnLeaving(turn: Turn, isHeld = true) {
  const free = useFreeModuleOnTheSequencer(turn);
  useEffect(() => (isHeld ? free : undefined), [isHeld, free]);
}
