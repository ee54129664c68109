import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { selectIsLoansUser } from '@/core/enrollments/enrollmentSelectors';
import { useSeenMarker } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectShowPosLoanDpdInterstitialAlert } from '@/domain/bankingUser/bankingFeatureSelectors';
import { useLoansL1Queries } from '@/domain/home/productL1Queries';
import { useDelinquentLoanAlert } from '@/modules/loans/takeover/useDelinquentLoanAlert';
import { hasSettled, useOpenOnBalance } from './useOpenOnBalance';

/** Tells of a late payment until the customer closes it, once for each level of lateness. */
export function useNavigateToDelinquentLoanAlert() {
  const isKnown = hasSettled(useLoansL1Queries(), useAppSelector(selectIsLoansUser));
  const late = useDelinquentLoanAlert();
  const marker = useSeenMarker(late?.seenKey ?? '');
  const isOn = useAppSelector(selectShowPosLoanDpdInterstitialAlert);
  // Who goes back to home without closing it must not find it open again at once.
  const [openedKey, setOpenedKey] = useState<string>();
  const { navigate } = useNavigation();
  useOpenOnBalance({
    module: 'delinquent-loan-alert',
    isReady: isKnown && !marker.isLoading,
    isDue: isOn && late !== undefined && marker.isFirstTime && late.seenKey !== openedKey,
    open: () => {
      if (!late) return;
      setOpenedKey(late.seenKey);
      const params = { pocketId: late.pocketId, delinquentLoanAlert: late.alert };
      navigate('DelinquentLoan', { screen: 'DelinquentLoanTakeoverScreen', params });
    },
  });
}
