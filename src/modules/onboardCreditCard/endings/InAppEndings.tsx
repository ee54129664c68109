import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { HOME_LANDING, landOn } from '@/core/navigation/landOn';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { waitAtMost } from '@/core/time/delay';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import {
  selectCreditCardApplication,
  selectCreditCardApplicationOffer,
} from '@/domain/creditCard/application/applicationSelectors';
import { leaveInAppApplication } from '../stack/leaveInAppApplication';
import { CreditCardOnboardingAcceptedTemplate } from './Accepted';
import { awaitCard, LONGEST_WAIT_MS } from './awaitCard';
import {
  CreditCardOnboardingCallStepUpTemplate,
  CreditCardOnboardingDeclinedTemplate,
} from './SupportEnding';
import './strings';

/** Home shows the card only once the customer holds it. */
export function CreditCardInAppOnboardingAcceptedScreen() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const [isLoading, setIsLoading] = useState(false);
  const arrival = useRef<Promise<boolean>>(undefined);
  // From the beginning, as not everybody leaves by the button.
  useEffect(() => {
    arrival.current = awaitCard(dispatch);
  }, [dispatch]);
  const leave = async () => {
    setIsLoading(true);
    const isThere = await waitAtMost(LONGEST_WAIT_MS, arrival.current ?? awaitCard(dispatch));
    setIsLoading(false);
    // A link or a notification may have led elsewhere meanwhile.
    if (!navigation.isFocused()) return;
    landOn(navigation, HOME_LANDING);
    if (!isThere) {
      toast.show({
        header: templateTs1('creditCardOnboardingCardComesSoon'),
        product: 'CreditCard',
        delay: ONE_SEC_IN_MS,
      });
    }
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
