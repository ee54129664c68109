import { useEffect, useEffectEvent, useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_MIN_IN_MS } from '@/core/time/timeConstants';
import { selectWalletWelcomeBonus, useUserCampaigns } from '@/domain/points/pointsApi';
import { getPointsEarned } from '@/domain/points/welcomeBonusEarned';
import type { WalletTabRoutes } from '../routes';
import { useWelcomeBonusEarnedCelebration } from './useWelcomeBonusEarnedCelebration';
import '../strings';

interface WalletNavigation {
  setParams(params: WalletTabRoutes['WalletLanding']): void;
}

/** Says once what a register got, which the customer sees there too, and celebrates what it earned. */
export function useTellWhatWasPaid(navigation: WalletNavigation, dollars: number | undefined) {
  const toast = useToast();
  const { isLoading } = useUserCampaigns();
  const bonus = useAppSelector(selectWalletWelcomeBonus);
  // A payment uses the bonus up, which may be known before the customer is back from the register.
  const [promised, setPromised] = useState(bonus);
  if (bonus && bonus !== promised) setPromised(bonus);
  const isGone = bonus === undefined;
  useEffect(() => {
    // Long gone, it was used up elsewhere.
    const forget = isGone ? setTimeout(() => setPromised(undefined), ONE_MIN_IN_MS) : undefined;
    return () => clearTimeout(forget);
  }, [isGone]);
  const [isEarned, setIsEarned] = useState(false);
  const celebrate = useWelcomeBonusEarnedCelebration();
  const tell = useEffectEvent((value: number) => {
    const paid = templateTs1('walletPaid', { amount: safeToCurrencyFormat({ value }) });
    const points = isEarned ? undefined : getPointsEarned(promised, value);
    if (points) {
      setIsEarned(true);
      celebrate({ points, paid });
    } else {
      toast.show({ header: paid, product: 'Wallet' });
    }
    navigation.setParams({ transactionAmount: undefined });
  });
  useEffect(() => {
    if (dollars && !isLoading) tell(dollars);
  }, [dollars, isLoading]);
}
