/*
 * Tells a newcomer that the card was approved and, on continue, waits a limited time for its
 * enrollment before choosing where to go. A session that already carries the ACCOUNT_READY scope
 * enters the app straight away; one without it goes to the passcode page.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { usePollForEnrollmentApi } from '@/core/enrollments/usePollForEnrollmentApi';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { hasScope, SCOPES } from '@/core/session/claims';
import { getSession } from '@/core/session/getSession';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { waitAtMost } from '@/core/time/delay';
import { selectCreditCardApplicationOffer } from '@/domain/creditCard/application/applicationSelectors';
import { useEndSignUp } from '@/domain/onboarding/useEndSignUp';
import { CreditCardOnboardingAcceptedTemplate, LONGEST_WAIT_MS } from '../endings/Accepted';

const logger = new EnhancedLogger({ namespace: 'Credit Card Onboarding', teamTag: 'CRCD' });

/** Someone new has the card, and still needs a passcode to get to it. */
export function CreditCardOnboardingAcceptedScreen() {
  const navigation = useNavigation();
  const awaitCard = usePollForEnrollmentApi({
    enrollment: PRODUCT_TYPES.VANTU_CREDIT_CARD,
    logger,
  });
  const enterApp = useEndSignUp();
  const [isLoading, setIsLoading] = useState(false);

  const goOn = async () => {
    // The card is granted all the same, and shows up later.
    await waitAtMost(LONGEST_WAIT_MS, awaitCard()).catch(() => {});
    // Read after the wait rather than on render, so a scope gained meanwhile counts.
    const session = await getSession();
    if (hasScope(SCOPES.ACCOUNT_READY, session?.token.scope)) return enterApp();
    // Replacing takes this page off the stack, so going back from the passcode can't reopen it.
    navigation.dispatch(StackActions.replace('CreditCardOnboardingSetPasscodeScreen'));
  };
  return (
    <CreditCardOnboardingAcceptedTemplate
      offer={useAppSelector(selectCreditCardApplicationOffer)}
      buttonText={templateTs1('continue')}
      isLoading={isLoading}
      onContinue={async () => {
        // Set before the wait and cleared in finally, so the button stays busy until goOn settles,
        // whether it succeeds or throws.
        setIsLoading(true);
        await goOn().finally(() => setIsLoading(false));
      }}
      testID="credit-card"
    />
  );
}
