import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { FraudAlertPage } from '@/components/posLoan/fraudAlert/FraudAlertPage';
import { LoadedLoan } from '@/components/posLoan/inApp/LoadedLoan';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { useAcknowledgeAlert, useAwaitAlertDecision } from '@/domain/posLoan/inApp/loanSteps';
import { useNextLoanPage } from '../useNextLoanPage';

const TIMING = { eventContext: 'Onboarding - POS Loan' };

/** The credit file holds a fraud alert, and names the applicant's own phone number. */
export function PosLoanOnboardingFactaConsentScreen() {
  const acknowledge = useAcknowledgeAlert();
  const awaitDecision = useAwaitAlertDecision();
  const { openNext } = useNextLoanPage();
  const button = useAlertButton(async (posLoanId) => {
    await acknowledge(posLoanId);
    openNext(await awaitDecision(posLoanId));
  });
  return <FraudAlertPage kind="consent" {...button} testID="pos-loan-facta-consent-page" />;
}

/** The alert names another number, so that the lender asks by text message. */
export function PosLoanOnboardingFactaPhoneNumberScreen() {
  const acknowledge = useAcknowledgeAlert();
  const { navigation } = useNextLoanPage();
  const button = useAlertButton(async (posLoanId) => {
    await acknowledge(posLoanId);
    navigation.navigate('PosLoanOnboardingFactaFinishTextSentScreen');
  });
  return (
    <LoadedLoan>
      {({ phone_last_4 }) => (
        <FraudAlertPage
          kind="otherNumber"
          last4PhoneNumber={phone_last_4}
          {...button}
          testID="pos-loan-onboarding-facta-phone-number-screen"
        />
      )}
    </LoadedLoan>
  );
}

function useAlertButton(goOn: (posLoanId: string) => Promise<void>) {
  const getPosLoanId = useLazySelector(selectPosLoanId);
  const { openError } = useNextLoanPage();
  const { startTimeTracking } = useTimeTracker();
  const [isBusy, setIsBusy] = useState(false);
  const runAlone = useOneAtATime();
  useLoader({ isLoading: isBusy, variant: 'opaque', iconColor: 'productLoansPrimary' });
  const press = async () => {
    const posLoanId = getPosLoanId();
    if (!posLoanId) return;
    startTimeTracking('Submit', TIMING);
    setIsBusy(true);
    await goOn(posLoanId).catch(openError);
    setIsBusy(false);
  };
  return { onContinue: () => runAlone(press), isBusy };
}

/** Waits for the applicant's answer, and for what the lender makes of it. */
export function PosLoanOnboardingFactaFinishTextSentScreen() {
  // Nobody is led on from a page that they have left.
  const isFocused = useIsFocused();
  return (
    <LoadedLoan>
      {({ phone_last_4 }) => (
        <>
          {isFocused ? <AwaitAnswer /> : null}
          <FraudAlertPage
            kind="textSent"
            last4PhoneNumber={phone_last_4}
            testID="pos-loan-facta-phone-nubmer-screen"
          />
        </>
      )}
    </LoadedLoan>
  );
}

function AwaitAnswer() {
  const posLoanId = useAppSelector(selectPosLoanId) ?? '';
  const awaitDecision = useAwaitAlertDecision({ isTextSent: true });
  const { openNext, openError } = useNextLoanPage();
  const { startTimeTracking } = useTimeTracker();
  const wait = useEffectEvent(() => {
    startTimeTracking('Loading', TIMING);
    awaitDecision(posLoanId).then(openNext, openError);
  });
  useEffect(() => wait(), []);
  return null;
}
