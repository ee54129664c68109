import { selectShowPosLoanDpdInterstitialAlert } from '@/core/bankingUser/bankingFeatureSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useSeenMarker } from '@/core/storage/useSeenMarker';
import { useAppSelector } from '@/core/store/hooks';
import { useDelinquentLoanAlert } from '@/modules/loans/takeover/useDelinquentLoanAlert';
import { useLoansL1Queries } from '../../firstLevel/useLoansL1Queries';
import { useOpenOnBalance } from '../../interstitials/useOpenOnBalance';

/** Tells of a late payment until the customer closes it, once for each level of lateness. */
export function DelinquentLoanAlert() {
  const loans = useLoansL1Queries();
  const late = useDelinquentLoanAlert();
  const marker = useSeenMarker(late?.seenKey ?? '');
  const isOn = useAppSelector(selectShowPosLoanDpdInterstitialAlert);
  const openTakeover = useOpenRoute('DelinquentLoan', {
    screen: 'DelinquentLoanTakeoverScreen',
    params: { pocketId: late?.pocketId, delinquentLoanAlert: late?.alert },
  });
  useOpenOnBalance({
    module: 'delinquent-loan-alert',
    isReady: !loans.isLoading && !marker.isLoading,
    isDue: isOn && late !== undefined && marker.isFirstTime && openTakeover !== undefined,
    open: () => openTakeover?.(),
  });
  return null;
}
