import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { isPosLoanOnboardingForbiddenUserError } from '@/core/api/apiErrorPredicates';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { useLazyGetInAppLoanQuery } from '@/domain/posLoan/inApp/inAppLoanApi';
import { LoadedLoan, type LoadedLoanProps } from './LoadedLoan';

const logger = baseLogger.extend('Pos Loan Onboarding');

/** Reads the loan anew whenever the page is opened or come back to; what is known shows meanwhile. */
export function FreshLoan(props: LoadedLoanProps) {
  const getOwnLoanId = useLazySelector(selectPosLoanId);
  const [getLoan] = useLazyGetInAppLoanQuery();
  const navigation = useNavigation();
  const read = useLatestRef(async () => {
    const posLoanId = props.loanId ?? getOwnLoanId();
    if (!posLoanId) return;
    const { error } = await getLoan({ posLoanId });
    if (!error) return;
    logger.error('Failed to get the pos loan from the endpoint', { error, posLoanId });
    if (isPosLoanOnboardingForbiddenUserError(error)) {
      navigation.navigate('PosLoanOnboardingUnassociatedUserModal');
    }
  });
  useFocusEffect(useCallback(() => void read.current(), [read]));
  return <LoadedLoan {...props} />;
}
