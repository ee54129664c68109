import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { config } from '@/core/settings/config';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

interface EndingProps {
  onContinue: () => unknown;
  testID: string;
}

/** The card's bank said no. */
export const CreditCardOnboardingDeclinedTemplate = ({ onContinue, testID }: EndingProps) => (
  <SupportEnding
    title={templateTs1('creditCardOnboardingDeclinedTitle')}
    subtitle={templateTs1('creditCardOnboardingDeclinedSubtitle')}
    analytics="CreditCardDeclinedButton"
    onContinue={onContinue}
    testID={`${testID}-declined`}
  />
);

interface CallProps extends EndingProps {
  /** Where the card's bank expects the call. */
  phoneNumber?: string;
}

/** The card's bank wants to speak with the applicant before it decides. */
export const CreditCardOnboardingCallStepUpTemplate = (props: CallProps) => (
  <SupportEnding
    title={templateTs1('creditCardOnboardingCallStepUpTitle')}
    subtitle={templateTs1('creditCardOnboardingCallStepUpSubtitle', {
      phoneNumber: formatPhoneNumberForDisplay(
        props.phoneNumber || config.CREDIT_CARD_OSN_STEP_UPS_PHONE_NUMBER,
      ),
    })}
    analytics="CreditCardCallStepUpButton"
    onContinue={props.onContinue}
    testID={`${props.testID}-call-step-up`}
  />
);

interface Props extends EndingProps {
  title: string;
  subtitle: string;
  analytics: string;
}

function SupportEnding({ title, subtitle, analytics, onContinue, testID }: Props) {
  const dispatch = useAppDispatch();
  const runOneAtATime = useOneAtATime();
  const leave = async () => {
    try {
      await onContinue();
    } catch {
      dispatch(showErrorModal());
    }
  };
  return (
    <LowContentInterstitialTemplate
      iconName="AccountSupport"
      product="CreditCard"
      title={title}
      subtitle={subtitle}
      primaryButtonLabel={templateTs1('done')}
      primaryAnalyticsKey={analytics}
      onContinue={() => void runOneAtATime(leave)}
      testID={testID}
    />
  );
}
