/*
 * Begins an application, with the sign-in in between if the session can't apply yet. Someone who
 * can apply goes straight through begin: name, application, then the page to go on with. Otherwise
 * begin is left with the sign-in as a callback and the sign-in page opens, so the returned promise
 * resolves before the application has begun.
 */
import { CommonActions, type NavigationProp, useNavigation } from '@react-navigation/native';
import { useStepOf } from '@/components/onboarding/ApplicationTitle';
import { useAuthForOnboardingContext } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import type { Names } from '@/components/onboarding/NameFields';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { getSession } from '@/core/session/getSession';
import { useLazySelector } from '@/core/store/hooks';
import { selectCreditCardApplicationLeadId } from '@/domain/creditCard/application/applicationSelectors';
import { useCreateApplicationIfNeeded } from '@/domain/creditCard/application/useCreditCardApplication';
import { canApply } from '@/domain/onboarding/scopeRules';
import type { CreditCardOnboardingRoutes } from '../routes';
import { useTellFailure } from '../stack/useTellFailure';
import {
  useDetermineInitialNavigation,
  useSaveNameIfNeeded,
} from './useDetermineInitialNavigation';

const logger = new EnhancedLogger({
  namespace: 'Credit Card Onboarding Determine Initial',
  teamTag: 'CRCD',
});

/** Gives a function that begins the application of whoever has this name, once their number is proven. */
export function useBeginApplication() {
  const navigation = useNavigation<NavigationProp<CreditCardOnboardingRoutes>>();
  const auth = useAuthForOnboardingContext();
  const saveNameIfNeeded = useSaveNameIfNeeded();
  const createApplicationIfNeeded = useCreateApplicationIfNeeded();
  const determineInitialNavigation = useDetermineInitialNavigation();
  const getLeadId = useLazySelector(selectCreditCardApplicationLeadId);
  const progress = useStepOf('AuthForOnboarding');
  const tellFailure = useTellFailure();

  const begin = async ({ firstName, lastName }: Names) => {
    // The order counts: the page is chosen last, since it depends on the application's state, and
    // a failure in one step keeps the later ones from running.
    await saveNameIfNeeded(firstName, lastName);
    await createApplicationIfNeeded(getLeadId());
    const page = await determineInitialNavigation(firstName, lastName);
    navigation.dispatch(CommonActions.navigate(page));
    auth.exitAuthForOnboarding(navigation);
  };

  return async (names: Names) => {
    // Here a rejection goes to the caller; after the sign-in it goes to whoever runs the
    // callbacks.
    if (canApply(await getSession())) return begin(names);
    // Holds the latest failure of goOn for onUnrecoverableError, which takes no error of its own.
    let failure: unknown;
    // The page of the sign-in hears of it, too: it tells the applicant and lets them try again.
    const goOn = () =>
      begin(names).catch((error: unknown) => {
        logger.error('The application can’t begin after the sign-in', { error });
        failure = error;
        // Thrown on so that the sign-in sees the callback fail; swallowed, it would look like
        // success.
        throw error;
      });
    // Set before navigating, so that the sign-in page finds them in place.
    auth.setOnboardingCallbacks({
      onUserCreatedAndReadyToOnboard: goOn,
      onUnrecoverableError: () => tellFailure(failure),
      onExistingUserEnteredPasscode: goOn,
      onExistingUserEnteredNonPasscodeSecondFactor: goOn,
    });
    auth.setAuthForOnboardingProduct(PRODUCT_TYPES.VANTU_CREDIT_CARD);
    auth.setAuthForOnboardingLogger(logger);
    navigation.navigate('AuthForOnboarding', progress);
  };
}
