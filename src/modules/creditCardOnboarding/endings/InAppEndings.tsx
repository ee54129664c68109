import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { selectCreditCardApplication } from '@/domain/creditCard/application/applicationSelectors';
import {
  CreditCardOnboardingCallStepUpTemplate,
  CreditCardOnboardingDeclinedTemplate,
} from './SupportEnding';

/** Closes the application as a whole. */
function useLeaveApplication() {
  const navigation = useNavigation();
  return () => navigation.getParent()?.goBack();
}

export const CreditCardInAppOnboardingDeclinedScreen = () => (
  <CreditCardOnboardingDeclinedTemplate
    onContinue={useLeaveApplication()}
    testID="credit-card-in-app"
  />
);

export const CreditCardInAppOnboardingCallStepUpScreen = () => (
  <CreditCardOnboardingCallStepUpTemplate
    phoneNumber={useAppSelector(selectCreditCardApplication)?.phone_number}
    onContinue={useLeaveApplication()}
    testID="credit-card-in-app"
  />
);
