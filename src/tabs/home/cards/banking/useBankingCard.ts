import { useEffect, useState } from 'react';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { getBankingPocketsSelect } from '@/domain/banking/bankingPocketsApi';
import { sumAvailableBalances } from '@/domain/banking/pockets/pocketRules';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { selectSavingsPocketsAvailableBalance } from '@/domain/banking/pockets/savingsSelectors';
import { useIsPlusUser } from '@/domain/bankingUser/useIsPlusUser';
import { useBankingL1Queries } from '@/domain/home/productL1Queries';
import { useRefreshWithHome } from '@/domain/home/refreshHome';

/** The customer's own money, as far as it is known. */
export function useBankingCard() {
  const userId = useAppSelector(selectUserId);
  const { refetch } = useBankingL1Queries();
  useRefreshWithHome(refetch);
  const isKnown = useAppSelector(
    (state) => getBankingPocketsSelect({ userId })(state).data !== undefined,
  );
  const hasFailed = useAppSelector((state) => getBankingPocketsSelect({ userId })(state).isError);
  // Whether a banner comes above the card is known at about the same time.
  const { isBankingUserFeatureAvailabilityLoading } = useBankingFeaturesAvailability();
  const isWaiting = useShortWait(isBankingUserFeatureAvailabilityLoading);
  const { isPlusUser = false } = useIsPlusUser({});
  const spendPocket = useAppSelector(selectDefaultSpendPocket(userId));
  const saveBalance = useAppSelector(selectSavingsPocketsAvailableBalance(userId));
  const spendBalance = spendPocket?.available_balance ?? 0;

  useLoadEvent('BankingCard', {
    status: isKnown ? 'loaded' : hasFailed ? 'disabled' : 'loading',
  });
  return {
    isLoading: !hasFailed && (!isKnown || isWaiting),
    isKnown,
    hasFailed,
    isPlusUser,
    spendPocket,
    spendBalance,
    saveBalance,
    totalBalance: sumAvailableBalances([
      { available_balance: spendBalance },
      { available_balance: saveBalance },
    ]),
  };
}

const PATIENCE_MS = 500;

/** Whether to wait for what would push the page down when it comes later; never for long. */
function useShortWait(isWaiting: boolean): boolean {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => setIsOver(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isWaiting]);
  return isWaiting && !isOver;
}
