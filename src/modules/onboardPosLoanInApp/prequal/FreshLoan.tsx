import { useFocusEffect } from '@react-navigation/native';
import { type ComponentProps, useCallback } from 'react';
import { isPosLoanOnboardingForbiddenUserError } from '@/core/api/apiErrorPredicates';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { useLazyGetInAppLoanQuery } from '@/domain/posLoan/inApp/inAppLoanApi';
import { LoadedLoan } from '../LoadedLoan';
import { useNextLoanPage } from '../useNextLoanPage';

const logger = baseLogger.extend('Pos Loan Onboarding');

/** Reads the loan anew whenever the page is opened or come back to; what is known shows meanwhile. */
export function FreshLoan(props: ComponentProps<typeof LoadedLoan>) {
  const getPosLoanId = useLazySelector(selectPosLoanId);
  const [getLoan] = useLazyGetInAppLoanQuery();
  const { navigation } = useNextLoanPage();
  const read = useLatestRef(async () => {
    const posLoanId = getPosLoanId();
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
