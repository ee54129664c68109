import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect, useEffectEvent, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isChecked } from '@/domain/creditBuilder/onboarding/creditBuilderApplication';
import {
  selectCreditBuilderApplication,
  useCreditBuilderCommandAckFactaMutation,
} from '@/domain/creditBuilder/onboarding/creditBuilderApplicationApi';
import { CreditBuilderState } from '@/domain/creditBuilder/onboarding/endpoints';
import { useCreditBuilderDecision } from '@/domain/creditBuilder/onboarding/useCreditBuilderDecision';
import type { CreditBuilderOnboardingRoutes } from '../routes';
import { useCreditBuilderStep } from '../useCreditBuilderStep';
import { useNextCreditBuilderPage } from '../useNextCreditBuilderPage';
import './strings';

/** The credit file holds a fraud alert, on which the applicant has to agree to be checked. */
export function OnboardingCreditBuilderFactaConsentScreen() {
  const { navigate } = useNavigation<NavigationProp<CreditBuilderOnboardingRoutes>>();
  const { state, credit_builder_id = '' } = useAppSelector(selectCreditBuilderApplication) ?? {};
  const isMismatched = state === CreditBuilderState.FactaMismatchedNumber;
  const [acknowledge] = useCreditBuilderCommandAckFactaMutation();
  const { run, isBusy } = useCreditBuilderStep({
    loadingText: templateTs1('creditBuilderFactaConsentLoading'),
    isOver: isChecked,
  });
  const agree = () =>
    run(async () => {
      const { error } = await acknowledge({ credit_builder_id });
      if (error || !isMismatched) return !error;
      navigate('OnboardingCreditBuilderFactaTextConfirmScreen');
      return false;
    });
  return (
    <FraudAlertPage
      title={templateTs1('creditBuilderFactaConsentTitle')}
      subtitle={templateTs1(
        isMismatched
          ? 'creditBuilderFactaConsentMismatchedSubtitle'
          : 'creditBuilderFactaConsentMatchedSubtitle',
      )}
      footer={
        <Button
          color="productCreditBuilder"
          onPress={agree}
          loading={isBusy}
          analytics={['OnboardingCreditBuilderFactaContinue']}
          testID="credit-builder-facta-consent-button"
        >
          {templateTs1('continue')}
        </Button>
      }
      testID="credit-builder-facta-consent"
    />
  );
}

/** The text may come late, and its answer too. */
const HALF_AN_HOUR = 1800;

/** Waits for the applicant's answer to a text message, and for what becomes of it. */
export function OnboardingCreditBuilderFactaTextConfirmScreen() {
  const awaitDecision = useCreditBuilderDecision({ maxSeconds: HALF_AN_HOUR });
  const openNext = useNextCreditBuilderPage();
  const [isWaiting, setIsWaiting] = useState(true);
  const wait = async () => {
    setIsWaiting(true);
    const application = await awaitDecision(isChecked);
    if (application) openNext(application);
    else setIsWaiting(false);
  };
  const waitAtOnce = useEffectEvent(wait);
  useEffect(() => void waitAtOnce(), []);
  return (
    <FraudAlertPage
      title={templateTs1('creditBuilderFactaTextTitle')}
      subtitle={templateTs1(
        isWaiting ? 'creditBuilderFactaTextSubtitle' : 'creditBuilderFactaTextStoppedSubtitle',
      )}
      footer={
        isWaiting ? undefined : (
          <Button
            color="productCreditBuilder"
            onPress={wait}
            analytics={['OnboardingCreditBuilderFactaCheckAgain']}
            testID="credit-builder-facta-text-confirm-button"
          >
            {templateTs1('creditBuilderFactaTextCheckAgain')}
          </Button>
        )
      }
      testID="credit-builder-facta-text-confirm"
    >
      {isWaiting ? (
        <Box alignItems="center" marginTop="l">
          <LoaderDots size={20} variant="productCreditBuilderPrimary" />
        </Box>
      ) : null}
    </FraudAlertPage>
  );
}

type FraudAlertPageProps = {
  title: string;
  subtitle: string;
  children?: ReactNode;
  footer?: ReactNode;
  testID: string;
};

const FraudAlertPage = (props: FraudAlertPageProps) => (
  <Confirmation {...props} icon="GenericWarningCircle" product="CreditBuilder" />
);
