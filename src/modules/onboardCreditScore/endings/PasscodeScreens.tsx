import { type ComponentType, useState } from 'react';
import { ApplicationTitle } from '@/components/onboarding/ApplicationTitle';
import { SetPasscodeInOnboardingBaseScreen } from '@/components/onboarding/auth/SetPasscodeInOnboardingBaseScreen';
import { Alert } from '@/core/dialogs/Alert';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { CreditScoreTitle } from '@/core/header/productTitles';
import { useLoader } from '@/core/loader/useLoader';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { templateTs1 } from '@/core/strings/templateTs1';
import { creditScoreLogger as logger } from '@/domain/creditInsights/creditScoreLogger';
import '@/components/onboarding/strings';
import '../strings';

export const CreditScoreOnboardingSetPasscodeScreen = () => (
  <SetPasscode awaitsScore HeaderTitle={ApplicationTitle} testID="credit-score-onboarding" />
);

/** For whoever had an account without a passcode, and has proven that it is theirs. */
export const ExistingUserSetPasscodeScreen = () => (
  <SetPasscode testID="credit-score-onboarding-no-header" />
);

/** The same at the end of the onboarding that all products share. */
export const CreditScoreSetPasscodeScreen = () => (
  <SetPasscode awaitsScore HeaderTitle={CreditScoreTitle} testID="credit-score-onboarding" />
);

type Props = {
  /** The score is new, and takes its time. */
  awaitsScore?: boolean;
  HeaderTitle?: ComponentType;
  testID: string;
};

function SetPasscode({ awaitsScore = false, HeaderTitle, testID }: Props) {
  const { signIn } = useSessionManager();
  const awaitScore = usePollForEnrollment({ enrollment: 'vantu_credit_insights', logger });
  const [state, setState] = useState<'choosing' | 'entering' | 'failed'>('choosing');
  useLoader({ isLoading: state === 'entering', variant: 'opaque' });

  /** The passcode is saved by now, so that only the way in is tried again. */
  const enter = async () => {
    setState('entering');
    try {
      if (awaitsScore) await awaitScore();
      await signIn();
      setState('choosing');
    } catch (error) {
      logger.error('Error setting passcode', { error });
      setState('failed');
    }
  };
  return (
    <>
      <SetPasscodeInOnboardingBaseScreen
        onSetPasscodeSuccess={enter}
        HeaderTitle={HeaderTitle}
        testIDBase={testID}
      />
      <Alert
        isVisible={state === 'failed'}
        headerText={templateTs1('creditScoreNotReadyHeader')}
        subheaderText={templateTs1('creditScoreNotReadySubheader')}
        buttonText={templateTs1('onboardingTryAgain')}
        onPress={() => void enter()}
        product="CreditScore"
      />
    </>
  );
}
