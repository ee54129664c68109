import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppDispatch } from '@/core/store/hooks';
import { addUTMS, type Utms } from '@/core/store/slices/utmsSlice';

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

/** Opens the credit card offer, and keeps where the customer came from for the application. */
export function useCreditCardCrossSellEntryPoint() {
  const dispatch = useAppDispatch();
  const open = useOpenRoute('CreditCardInAppOnboarding', {
    screen: 'CreditCardInAppOnboardingFOOCScreen',
    params: { goBack: true },
  });
  return (entry: keyof typeof CAMPAIGNS) => {
    dispatch(addUTMS(CAMPAIGNS[entry]));
    open();
  };
}
