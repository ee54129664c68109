import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { selectIsCreditCardUser } from '@/core/enrollments/enrollmentSelectors';
import { HOME_LANDING, landOn } from '@/core/navigation/landOn';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import {
  selectCreditCardApplication,
  selectCreditCardApplicationOffer,
} from '@/domain/creditCard/application/applicationSelectors';
import { leaveInAppApplication } from '../stack/leaveInAppApplication';
import { CreditCardOnboardingAcceptedTemplate, LONGEST_WAIT_MS } from './Accepted';
import {
  CreditCardOnboardingCallStepUpTemplate,
  CreditCardOnboardingDeclinedTemplate,
} from './SupportEnding';
import './strings';

/** Home shows the card only once the customer holds it. */
export function CreditCardInAppOnboardingAcceptedScreen() {
  const navigation = useNavigation();
  const toast = useToast();
  const hasCard = useAppSelector(selectIsCreditCardUser);
  const [isLeaving, setIsLeaving] = useState(false);

  const leave = useEffectEvent(() => {
    setIsLeaving(false);
    // A link or a notification may have led elsewhere meanwhile.
    if (!navigation.isFocused()) return;
    landOn(navigation, HOME_LANDING);
    if (!hasCard) {
      toast.show({
        header: templateTs1('creditCardOnboardingCardComesSoon'),
        product: 'CreditCard',
        delay: ONE_SEC_IN_MS,
      });
    }
  });
  useEffect(() => {
    if (!isLeaving) return undefined;
    const timer = setTimeout(leave, hasCard ? 0 : LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [isLeaving, hasCard]);
  return (
    <CreditCardOnboardingAcceptedTemplate
      offer={useAppSelector(selectCreditCardApplicationOffer)}
      buttonText={templateTs1('creditCardOnboardingAcceptedButton')}
      isLoading={isLeaving}
      onContinue={async () => setIsLeaving(true)}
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
