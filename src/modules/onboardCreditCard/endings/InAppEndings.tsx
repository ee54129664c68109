import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { baseLogger } from '@/core/logger/baseLogger';
import { HOME_LANDING, landOn } from '@/core/navigation/landOn';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  selectCreditCardApplication,
  selectCreditCardApplicationOffer,
} from '@/domain/creditCard/application/applicationSelectors';
import { leaveInAppApplication } from '../stack/leaveInAppApplication';
import { CreditCardOnboardingAcceptedTemplate } from './Accepted';
import {
  CreditCardOnboardingCallStepUpTemplate,
  CreditCardOnboardingDeclinedTemplate,
} from './SupportEnding';
import './strings';

const logger = baseLogger.extend('Credit Card Onboarding');

/** Home shows the card only once the customer holds it. */
export function CreditCardInAppOnboardingAcceptedScreen() {
  const navigation = useNavigation();
  const awaitCard = usePollForEnrollment({ enrollment: PRODUCT_TYPES.VANTU_CREDIT_CARD, logger });
  const [isLoading, setIsLoading] = useState(false);
  const leave = async () => {
    setIsLoading(true);
    // The card is granted all the same, and shows up later.
    await awaitCard().catch(() => {});
    setIsLoading(false);
    // A link or a notification may have led elsewhere meanwhile.
    if (navigation.isFocused()) landOn(navigation, HOME_LANDING);
  };
  return (
    <CreditCardOnboardingAcceptedTemplate
      offer={useAppSelector(selectCreditCardApplicationOffer)}
      buttonText={templateTs1('creditCardOnboardingAcceptedButton')}
      isLoading={isLoading}
      onContinue={leave}
      testID="credit-card-in-app"
    />
  );
}

function useLeaveApplication() {
  const navigation = useNavigation();
  return () => leaveInAppApplication(navigation);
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
