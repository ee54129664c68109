import { useNavigation } from '@react-navigation/native';
import { selectShowPosLoanDpdInterstitialAlert } from '@/core/bankingUser/bankingFeatureSelectors';
import { selectIsLoansUser } from '@/core/enrollments/enrollmentSelectors';
import { useSeenMarker } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { useLoansL1Queries } from '@/domain/home/productL1Queries';
import { useDelinquentLoanAlert } from '@/modules/loans/takeover/useDelinquentLoanAlert';
import { hasSettled, useOpenOnBalance } from './useOpenOnBalance';

/** Tells of a late payment, once for each level of lateness. */
export function useNavigateToDelinquentLoanAlert() {
  const isKnown = hasSettled(useLoansL1Queries(), useAppSelector(selectIsLoansUser));
  const late = useDelinquentLoanAlert();
  const marker = useSeenMarker(late?.seenKey ?? '');
  const isOn = useAppSelector(selectShowPosLoanDpdInterstitialAlert);
  const { navigate } = useNavigation();
  useOpenOnBalance({
    module: 'delinquent-loan-alert',
    isReady: isKnown && !marker.isLoading,
    isDue: isOn && late !== undefined && marker.isFirstTime,
    open: () => {
      if (!late) return;
      const params = { pocketId: late.pocketId, delinquentLoanAlert: late.alert };
      navigate('DelinquentLoan', { screen: 'DelinquentLoanTakeoverScreen', params });
    },
  });
}
