import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useFreeModuleOnTheSequencer } from '@/core/sequencer/useFreeModuleOnTheSequencer';
import { useShouldShowModule } from '@/core/sequencer/useShouldShowModule';
import { templateTs1 } from '@/core/strings/templateTs1';
import { earnedPoints, formatPoints } from './earnedPoints';
import { usePointsBalance } from './usePointsBalance';
import './strings';

const TURN = { module: 'cashback-toasts', screen: 'Balance' } as const;

/** Tells customers of the points they earned since they were last at home. */
export function PointsToast() {
  const { isLoading, balance, lastSeen, markAsSeen } = usePointsBalance();
  const toast = useToast();
  const free = useFreeModuleOnTheSequencer(TURN);
  useShouldShowModule({
    ...TURN,
    isReady: !isLoading,
    condition: balance !== undefined && balance !== lastSeen,
    callback: () => {
      if (balance === undefined) return;
      void markAsSeen(balance);
      const earned = earnedPoints(balance, lastSeen);
      if (earned > 0) {
        const amount = formatPoints(earned);
        toast.show({ header: templateTs1('lifetimeRewardsPointsToast', { amount }) });
      }
      free();
    },
  });
  return null;
}
