import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppDispatch } from '@/core/store/hooks';
import { addUTMS } from '@/core/store/slices/utmsSlice';
import {
  X_SELL_TO_CREDIT_CARD_VIA_DISCOVER_FEATURED_TILE,
  X_SELL_TO_CREDIT_CARD_VIA_DISCOVER_MORE,
} from './campaigns';

const CAMPAIGNS = {
  DISCOVER_MORE: X_SELL_TO_CREDIT_CARD_VIA_DISCOVER_MORE,
  FEATURE_TILE: X_SELL_TO_CREDIT_CARD_VIA_DISCOVER_FEATURED_TILE,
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
    open?.();
  };
}
