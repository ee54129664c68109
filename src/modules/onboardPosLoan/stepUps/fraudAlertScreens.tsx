import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { FraudAlertPage } from '@/components/posLoan/fraudAlert/FraudAlertPage';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { PollingError } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { AckPosLoanFactaError } from '@/domain/onboarding/onboardingErrors';
import type { PosLoanApplication, PosLoanState } from '@/domain/posLoan/endpoints';
import { useGetPosLoanQuery } from '@/domain/posLoan/posLoanApplicationApi';
import { useAckPosLoanFactaMutation } from '@/domain/posLoan/posLoanCommandsApi';
import { selectPosLoanIdV2 } from '@/domain/posLoan/posLoanOnboardingSlice';
import { selectPosLoanLast4PhoneNumber } from '@/domain/posLoan/posLoanSelectors';
import { useNextPosLoanPage } from '../useNextPosLoanPage';

const logger = baseLogger.extend('Pos Loan Onboarding');
const TIMING = { eventContext: 'Pos Loan Onboarding V2' };

/** The credit file holds a fraud alert, and names the applicant's own phone number. */
export function PosLoanOnboardingFactaConsentScreen() {
  const { openNext } = useNextPosLoanPage();
  const acknowledge = useAcknowledge((application) => openNext(application, 'alone'));
  return <FraudAlertPage kind="consent" {...acknowledge} testID="pos-loan-facta-consent-page" />;
}

/** The alert names another number, so that the lender asks by text message. */
export function PosLoanOnboardingFactaPhoneNumberScreen() {
  const { open } = useNextPosLoanPage();
  const acknowledge = useAcknowledge(async () =>
    open({ name: 'PosLoanOnboardingFactaFinishTextSentScreen' }, 'alone'),
  );
  return (
    <FraudAlertPage
      kind="otherNumber"
      last4PhoneNumber={useAppSelector(selectPosLoanLast4PhoneNumber)}
      {...acknowledge}
      testID="pos-loan-onboarding-facta-phone-number-screen"
    />
  );
}

/** Waits for the applicant's answer, and for what the lender makes of it. */
export function PosLoanOnboardingFactaFinishTextSentScreen() {
  const { startTimeTracking } = useTimeTracker();
  const wait = useLatestRef(useWaitForAnswer());
  useFocusEffect(
    useCallback(() => {
      startTimeTracking('Loading', TIMING);
      void wait.current();
    }, [startTimeTracking, wait]),
  );
  return (
    <FraudAlertPage
      kind="textSent"
      last4PhoneNumber={useAppSelector(selectPosLoanLast4PhoneNumber)}
      testID="pos-loan-onboarding-facta-finish-text-sent-screen"
    />
  );
}

/** The button that says that the alert was read. */
function useAcknowledge(goOn: (application: PosLoanApplication) => Promise<void>) {
  const getPosLoanId = useLazySelector(selectPosLoanIdV2);
  const [acknowledge] = useAckPosLoanFactaMutation();
  const { openError } = useNextPosLoanPage();
  const { startTimeTracking } = useTimeTracker();
  const [isBusy, setIsBusy] = useState(false);
  const runOneAtATime = useOneAtATime();
  useLoader({ isLoading: isBusy, variant: 'opaque', iconColor: 'productLoansPrimary' });

  const press = async () => {
    startTimeTracking('Submit', TIMING);
    setIsBusy(true);
    try {
      const posLoanId = getPosLoanId() ?? '';
      const { application } = await acknowledge({ posLoanId })
        .unwrap()
        .catch(() => {
          throw new AckPosLoanFactaError('Failed: Ack Pos Loan Facta during onboarding', posLoanId);
        });
      await goOn(application);
    } catch (error) {
      openError(error, 'Acknowledge the fraud alert');
    }
    setIsBusy(false);
  };
  return { onContinue: () => runOneAtATime(press), isBusy };
}

/** As long as these last, the lender waits for the applicant, or decides. */
const WAITING: PosLoanState[] = [
  'FACTA_MATCH_STEPUP',
  'FACTA_MISMATCH_STEPUP',
  'PROCESSING',
  'PENDING_DECISION',
];

/** About half an hour: the text message may come late, and its answer too. */
const MAX_READS = 1800;

function useWaitForAnswer() {
  const getPosLoanId = useLazySelector(selectPosLoanIdV2);
  const { open, openNext } = useNextPosLoanPage();
  const [poll] = usePromisifiedPolling({
    query: useGetPosLoanQuery,
    pollingInterval: ONE_SEC_IN_MS,
    pollingMaxIteration: MAX_READS,
    continuePollingIfError: true,
  });
  return async () => {
    const posLoanId = getPosLoanId() ?? '';
    try {
      const { application } = await poll(
        { posLoanId },
        ({ application }) => !WAITING.includes(application.state),
      );
      await openNext(application, 'alone');
    } catch (error) {
      // The page was left, or waits anew.
      if (error instanceof PollingError && error.type === 'UNINITIALIZED') return;
      logger.error(explain(error), { error, posLoanId });
      open({ name: 'PosLoanOnboardingSystemErrorScreen' });
    }
  };
}

function explain(error: unknown) {
  if (!(error instanceof PollingError)) return 'Failed to poll pos loan facta with unknown error';
  return error.queryError?.status === 404
    ? 'Reached max polls when trying to retrieve approved pos loan'
    : 'Pos loan polling on the onboarding facta screen failed';
}
