import type { RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { useIdentityCheck } from '@/components/onboarding/stepUps/useIdentityCheck';
import { VerifyIdentityTemplate } from '@/components/onboarding/stepUps/VerifyIdentityTemplate';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import { PollingError } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useGetPosLoanQuery } from '@/domain/posLoan/posLoanApplicationApi';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';
import { usePosLoanExitOnboardingV2 } from '@/domain/posLoan/usePosLoanExitOnboardingV2';
import { useNextPosLoanPage } from '../useNextPosLoanPage';
import './strings';

const TEST_ID = 'pos-loan-onboarding-verify-identity';
const MAX_READS = 50;
const NO_CHECK = { personaInquiryId: '', personaSessionToken: '' };

type Props = {
  route: RouteProp<PosLoanOnboardingScreens, 'PosLoanOnboardingVerifyIdentityScreen'>;
};

/** Has the applicant's identity checked, before the lender decides. */
export function PosLoanOnboardingVerifyIdentityScreen({ route }: Props) {
  const { personaInquiryId = '', personaSessionToken = '' } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { openNext } = useNextPosLoanPage();
  const awaitDecision = usePollPendingIdvDecision();
  const { exitOnboarding } = usePosLoanExitOnboardingV2();
  const [isChecked, setIsChecked] = useState(false);
  const { start } = useIdentityCheck({
    product: 'Loans',
    // A check is taken once: after it, only the decision may have to be asked for again.
    credentials: isChecked ? NO_CHECK : { personaInquiryId, personaSessionToken },
    async onChecked() {
      setIsChecked(true);
      try {
        await openNext(await awaitDecision(), 'alone');
      } catch (error) {
        if (!(error instanceof PollingError)) throw error;
        // The page was left.
        if (error.type === 'UNINITIALIZED') return;
        logger.error('Pay Later Onboarding - Failure - Polling for the identity decision', {
          error,
        });
        dispatch(
          showErrorModal({
            product: 'Loans',
            headerText: templateTs1('posLoanIdentityUndecidedHeader'),
            subheaderText: templateTs1('posLoanIdentityUndecidedText'),
          }),
        );
      }
    },
  });
  return (
    <VerifyIdentityTemplate
      product="Loans"
      analytics="PosLoanVerifyIdentityButton"
      onButtonPress={start}
      onLeave={() => exitOnboarding()}
      testID={TEST_ID}
    />
  );
}

/** Gives a function that waits until the lender has taken in what the check found. */
function usePollPendingIdvDecision() {
  const getPosLoanId = useLazySelector(selectPosLoanIdV2);
  const [poll] = usePromisifiedPolling({
    query: useGetPosLoanQuery,
    pollingInterval: ONE_SEC_IN_MS,
    pollingMaxIteration: MAX_READS,
    continuePollingIfError: true,
  });
  const wait = async () => {
    const { application } = await poll(
      { posLoanId: getPosLoanId() ?? '' },
      ({ application: { application_id: applicationId, state } }) => {
        logger.info('Pay Later Onboarding - Info - Polling for application state', {
          applicationId,
          state,
        });
        return state !== 'IDV_STEPUP';
      },
    );
    return application;
  };
  return useAsyncLoader(wait, { variant: 'opaque', iconColor: 'productLoansPrimary' });
}
