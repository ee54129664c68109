import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { GenericLastFourVerificationForm } from '@/components/codeEntry/GenericLastFourVerificationForm';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import type {
  PasscodeResetLastFourAnswer,
  PasscodeResetLastFourStatus,
  PasscodeResetStep,
} from '@/domain/authUser/endpoints';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import { usePasscodeReset } from '@/domain/onboarding/signUp/usePasscodeReset';
import type { SignInRoutes } from '../routes';
import type { useSignInNavigation } from '../useSignInNavigation';
import './strings';

const logger = baseLogger.extend('PasscodeReset');

/** The keys of what each last-four step says. */
const LAST_FOUR_STEPS: Record<PasscodeResetLastFourStatus, { title: string; label: string }> = {
  LAST_FOUR_TIN: { title: 'passcodeResetIdTitle', label: 'passcodeResetIdLabel' },
  LAST_FOUR_CARD: { title: 'passcodeResetCardTitle', label: 'passcodeResetCardLabel' },
  LAST_FOUR_WALLET_CARD: {
    title: 'passcodeResetWalletCardTitle',
    label: 'passcodeResetWalletCardLabel',
  },
};

type Props = NativeStackScreenProps<SignInRoutes, 'PasscodeResetStart'>;

/** Proves who the customer is by four last digits. */
export function PasscodeResetStartScreen({ route, navigation }: Props) {
  const { status } = route.params;
  const { submit, isLoading, apiErrorText } = useLastFourStep({ ...route.params, navigation });
  const { uiProduct } = useGetProduct();
  if (!isLastFourStatus(status)) return null;
  const { title, label } = LAST_FOUR_STEPS[status];
  return (
    <GenericLastFourVerificationForm
      headerText={templateTs1(title) ?? ''}
      subHeaderText={templateTs1('passcodeResetLastFourSubtitle')}
      inputPlaceholderText={templateTs1(label) ?? ''}
      buttonText={templateTs1('next')}
      buttonAnalytics={['PasscodeResetV2StartButton']}
      onSubmit={({ lastFour }) => submit(lastFour)}
      isLoading={isLoading}
      apiErrorText={apiErrorText}
      product={uiProduct}
    />
  );
}

type Options = SignInRoutes['PasscodeResetStart'] & {
  navigation: Pick<ReturnType<typeof useSignInNavigation>, 'dispatch'>;
};

function useLastFourStep({ status, decisionId, navigation }: Options) {
  const [isLoading, setIsLoading] = useState(false);
  const [apiErrorText, setApiErrorText] = useState<string>();
  const reset = usePasscodeReset({ navigation, setIsLoading });
  const isKnown = isLastFourStatus(status);

  const refuse = useEffectEvent(() => {
    logger.error('PasscodeResetStart: Invalid status', { status });
    reset.navigateOnStatus();
  });
  useEffect(() => {
    if (!isKnown) refuse();
  }, [isKnown]);

  /** The same proof again, or another one instead of it. The next step has a decision of its own. */
  const isRefusal = (step: PasscodeResetStep) => {
    const { decision_id = decisionId } = step as { decision_id?: string };
    return step.status === status || (isLastFourStatus(step.status) && decision_id === decisionId);
  };

  const submit = async (digits: string) => {
    if (!isKnown) return;
    setApiErrorText(undefined);
    logger.info('PasscodeResetStart: schema data');
    try {
      const answer = toLastFourAnswer(status, digits);
      const step = await reset.submitPasscodeResetStepUp({ decision_id: decisionId, ...answer });
      if (isRefusal(step)) setApiErrorText(templateTs1('passcodeResetLastFourError'));
      else reset.navigateOnStatus(step);
    } catch (error) {
      logger.error('PasscodeResetStart: Error submitting passcode reset step up', { error });
      reset.explainFailedStep(error);
    }
  };
  return { submit, isLoading, apiErrorText };
}

const isLastFourStatus = (status: string): status is PasscodeResetLastFourStatus =>
  Object.hasOwn(LAST_FOUR_STEPS, status);

function toLastFourAnswer(
  status: PasscodeResetLastFourStatus,
  digits: string,
): PasscodeResetLastFourAnswer {
  switch (status) {
    case 'LAST_FOUR_CARD':
      return { type: status, last4_card: digits };
    case 'LAST_FOUR_WALLET_CARD':
      return { type: status, last4_wallet_card: digits };
    default:
      return { type: 'LAST_FOUR_TIN', last4_tin: digits };
  }
}
