import { useHeaderHeight } from '@react-navigation/elements';
import { ButtonsContainer, PrimaryButton } from 'vantu-ui/organisms/interstitial/footer';
import { SectionTitleInterstitial } from 'vantu-ui/organisms/interstitial/SectionTitleInterstitial';
import { ModularInterstitial } from 'vantu-ui/templates/ModularInterstitial';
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
    <ModularInterstitial
      product="CreditCard"
      backgroundColor="backgroundSecondary"
      headerHeight={useHeaderHeight()}
      Body={
        <SectionTitleInterstitial
          icon="AccountSupport"
          cellSize="xxl"
          iconSize="xxl"
          title={title}
          subtitle={subtitle}
          testID={`${testID}-button`}
        />
      }
      Footer={
        <ButtonsContainer>
          <PrimaryButton
            analytics={[analytics]}
            onPress={() => runOneAtATime(leave)}
            testID={`${testID}-button`}
          >
            {templateTs1('done')}
          </PrimaryButton>
        </ButtonsContainer>
      }
      testID={`${testID}-screen`}
    />
  );
}
