import { useState } from 'react';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useLoader } from '@/core/loader/useLoader';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectCreditCardActiveApplicationId,
  selectCreditCardApplicationFlow,
  selectCreditCardApplicationOffer,
} from '@/domain/creditCard/application/applicationSelectors';
import { useLazyGetApplicationQuery } from '@/domain/creditCard/application/creditCardOnboardingApi';
import { decisionOf } from '@/domain/creditCard/application/decisionRoutes';
import '@/domain/creditCard/sharedConstants';
import { useShowDecision } from '../../stack/useShowDecision';
import { CreditCardOnboardingOfferTemplate } from './CreditCardOnboardingOfferTemplate';
import { useCreditCardOffer } from './useCreditCardOffer';

interface OfferPageProps {
  /** The flow of pages that the application goes on in. */
  stack: Parameters<typeof useShowDecision>[0];
  testID: string;
}

/** Shows what the application is offered, and the page of the decision once that is taken. */
export function OfferPage({ stack, testID }: OfferPageProps) {
  const application_id = useAppSelector(selectCreditCardActiveApplicationId) ?? '';
  const offer = useShownOffer();
  const constants = useGetConstantsQuery();
  const [readApplication] = useLazyGetApplicationQuery();
  const [isRetrying, setIsRetrying] = useState(false);
  const accept = useCreditCardOffer();
  const showDecision = useShowDecision(stack);
  const isReading = isRetrying || (!constants.data && constants.isFetching);
  useLoader({ isLoading: isReading, variant: 'opaque' });
  const retry = async () => {
    // The wait for a decision reads the application, too, but isn't to cover the page.
    setIsRetrying(true);
    await Promise.all([constants.refetch(), readApplication({ application_id })]);
    setIsRetrying(false);
  };
  return (
    <CreditCardOnboardingOfferTemplate
      flow={useAppSelector(selectCreditCardApplicationFlow)}
      offer={offer}
      constants={constants.data?.credit_card}
      onContinue={async () => showDecision(decisionOf(await accept()))}
      onRetry={isReading ? undefined : retry}
      testID={testID}
    />
  );
}

/** While an offer is being taken, the application may no longer name it. */
function useShownOffer() {
  const offer = useAppSelector(selectCreditCardApplicationOffer);
  const [shown, setShown] = useState(offer);
  if (offer && offer !== shown) setShown(offer);
  return offer ?? shown;
}

export const CreditCardInAppOnboardingOfferScreen = () => (
  <OfferPage stack="CreditCardInAppOnboarding" testID="credit-card-in-app" />
);
