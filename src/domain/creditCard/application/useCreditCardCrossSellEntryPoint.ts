import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppDispatch } from '@/core/store/hooks';
import { addUTMS, type Utms } from '@/core/store/slices/utmsSlice';
import { updateCreditCardApplicationFlow } from './creditCardOnboardingSlice';
import { useFirmOffer } from './useFirmOffer';

const toCreditCard = (utm_content: string): Utms => ({
  utm_source: 'tamlo',
  utm_medium: 'in_app',
  utm_campaign: 'x_sell_to_credit_card',
  utm_content,
});

const CAMPAIGNS = {
  DISCOVER_MORE: toCreditCard('discover_more'),
  FEATURE_TILE: toCreditCard('discover_featured_tile'),
};

const STACK = 'CreditCardInAppOnboarding';

/**
 * Opens the customer's own offer of the credit card, or else the way to apply for it. Keeps where they came from for
 * the application.
 */
export function useCreditCardCrossSellEntryPoint() {
  const dispatch = useAppDispatch();
  const hasOffer = useFirmOffer().offer !== undefined;
  const openOffer = useOpenRoute(STACK, {
    screen: 'CreditCardInAppOnboardingFOOCScreen',
    params: { goBack: true },
  });
  const openCard = useOpenRoute(STACK, { screen: 'CreditCardInAppOnboardingInterstitialScreen' });
  return (entry: keyof typeof CAMPAIGNS) => {
    dispatch(addUTMS(CAMPAIGNS[entry]));
    if (hasOffer) return openOffer();
    dispatch(updateCreditCardApplicationFlow('PRE_QUALIFICATION'));
    openCard();
  };
}
