import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import {
  selectApplicationLeadId,
  selectPartner,
  selectProductIntent,
} from '@/core/onboarding/onboardingSelectors';
import { Partner } from '@/core/products/partner';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useLazySelector } from '@/core/store/hooks';
import { storeDeferredLink } from '@/domain/links/deferredLink';
import { AUTHENTICATED_RETAIL_CARD_DEEP_LINK } from '@/domain/links/linkPatterns';
import { isIframe } from '@/platform/os';
import { useExitOnboarding } from '../useExitOnboarding';
import { useHandleOnboardUser } from './useHandleOnboardUser';
import { useReplaceScreen } from './useReplaceScreen';

/**
 * Gives a function that lets whoever signed up into the account that they turned out to have. A partner
 * who sent them is told of it on the way, and one whose page shows the app goes on by itself. Whom the
 * partner sent for a checking account applies for it, if they only hold other products. Whoever bought a card
 * in a store adds it in the app.
 */
export function useOpenFoundAccount() {
  const { signIn } = useSessionManager();
  const replaceScreen = useReplaceScreen();
  const { exitOnboarding } = useExitOnboarding();
  const { handleOnboardUser } = useHandleOnboardUser();
  const getLeadId = useLazySelector(selectApplicationLeadId);
  const getProductIntent = useLazySelector(selectProductIntent);
  const getHasChecking = useLazySelector(selectIsBankingActiveUser);
  const getPartner = useLazySelector(selectPartner);
  return async () => {
    const isForChecking = getProductIntent() === PRODUCT_TYPES.VANTU_BANKING;
    // The service desk has written the visit down, too, under the customer's consent.
    const isFromDesk = getPartner() === Partner.GROVANE_MONEY_SERVICES;
    const isNoted = isFromDesk || Boolean(getLeadId());
    if (isNoted && isForChecking && !getHasChecking()) await handleOnboardUser();
    else if (isFromDesk) {
      replaceScreen('Onboarding', { screen: 'QuilletOnboardingExistingAccountLinkedScreen' });
    } else if (isNoted) replaceScreen('Onboarding', { screen: 'ExistingAccountLinked' });
    else if (isIframe()) exitOnboarding({ manualStatus: 'EXISTING_USER' });
    else {
      if (getPartner() === Partner.GROVANE_RETAIL) {
        storeDeferredLink(AUTHENTICATED_RETAIL_CARD_DEEP_LINK);
      }
      await signIn();
    }
  };
}
