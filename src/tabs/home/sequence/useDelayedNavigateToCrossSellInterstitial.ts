import { differenceInDays } from 'date-fns/differenceInDays';
import { currentDate } from '@/core/dates/dateArithmetic';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { STRING_FLAGS } from '@/core/flags/stringFlags';
import { useLazyGetLDFlag } from '@/core/flags/useLDFlag';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useFreeModuleOnTheSequencer } from '@/core/sequencer/turns';
import {
  useGetAndParseFromAsyncStorage,
  useSeenMarker,
} from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { selectBankingUserHasCompletedDirectDepositSetup } from '@/domain/bankingUser/bankingUserSelectors';
import { useBankingUserOpenDate } from '@/domain/bankingUser/useBankingUser';
import { useBankingL1Queries } from '@/domain/home/productL1Queries';
import { hasSettled, useOpenOnBalance } from './useOpenOnBalance';

const EXPERIMENT = 'comparison-table-interstitial-experiment';
const MODULE = 'vantu-cash-plus-interstitial';
const params = { shouldFreeSequencer: true };

/** Offers the paid tier of the checking account, once. */
export function useDelayedNavigateToCrossSellInterstitial() {
  const userId = useAppSelector(selectUserId);
  const marker = useSeenMarker(`${userId}:SEEN_DELAYED_VANTU_CASH_PLUS_INTERSTITIAL`);
  const offer = useIsCashPlusOfferDue();
  const getVariation = useLazyGetLDFlag(EXPERIMENT, STRING_FLAGS[EXPERIMENT].defaultValue);
  const free = useFreeModuleOnTheSequencer({ module: MODULE, screen: 'Balance' });
  const openComparison = useOpenRoute('CrossSell', {
    screen: 'VantuCashPlusInterstitialComparison',
    params,
  });
  const openOffer = useOpenRoute('CrossSell', {
    screen: 'VantuCashPlusInterstitialCrossSell',
    params,
  });
  useOpenOnBalance({
    module: MODULE,
    isReady: !offer.isLoading && !marker.isLoading,
    isDue: offer.isDue && marker.isFirstTime,
    open: () => {
      const variation = getVariation();
      if (variation === 'variation_not_eligible') return free();
      void marker.markAsSeen();
      if (variation === 'variation_test') openComparison();
      else openOffer();
    },
  });
}

const SETTLED_IN_AFTER_DAYS = 3;

/** For customers who came from the wallet, know the account by now, and don't get their pay on it. */
function useIsCashPlusOfferDue() {
  const isKnown = hasSettled(useBankingL1Queries(), useAppSelector(selectIsBankingActiveUser));
  const origin = useGetDidTamloToDDACrossSell();
  const openDate = useBankingUserOpenDate();
  const hasDirectDeposit = useAppSelector(selectBankingUserHasCompletedDirectDepositSetup);
  return {
    isLoading: !isKnown || origin.isLoading,
    isDue:
      origin.didTamloToDDACrossSell === true &&
      !hasDirectDeposit &&
      openDate !== undefined &&
      differenceInDays(currentDate(), openDate) >= SETTLED_IN_AFTER_DAYS,
  };
}

/** Whether the customer came to the checking account from the wallet. */
function useGetDidTamloToDDACrossSell() {
  const userId = useAppSelector(selectUserId);
  const { data, isLoading } = useGetAndParseFromAsyncStorage<boolean>(
    `${userId}:DID_DDA_CROSS_SELL`,
  );
  return { isLoading, didTamloToDDACrossSell: data };
}
