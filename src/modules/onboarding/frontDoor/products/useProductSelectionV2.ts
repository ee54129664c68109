import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import {
  updateOnboardingFrontDoorVisited,
  updateProductIntent,
} from '@/core/onboarding/onboardingSlice';
import type { ProductType } from '@/core/products/productTypes';
import { useAppDispatch } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import {
  useHandleCreditCardProductIntent,
  useHandleCreditScoreProductIntent,
  useHandleTamloProductIntent,
  useHandleVantuCashProductIntent,
} from './productIntentHandlers';

const logger = new EnhancedLogger({ namespace: 'ProductSelectionV2', teamTag: 'SOAP' });

type Selection = { productIntent: ProductType; fromDeeplink?: boolean };

/** Gives a function that opens the chosen product's own onboarding. */
export function useProductSelectionV2() {
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();
  const handlers: Partial<Record<ProductType, () => void>> = {
    vantu_wallet: useHandleTamloProductIntent(),
    vantu_credit_insights: useHandleCreditScoreProductIntent(),
    vantu_banking: useHandleVantuCashProductIntent(),
    vantu_credit_card: useHandleCreditCardProductIntent(),
  };

  return ({ productIntent, fromDeeplink = false }: Selection) => {
    dispatch(updateProductIntent(productIntent));
    dispatch(updateOnboardingFrontDoorVisited(!fromDeeplink));
    void track('OnboardingUser', {
      product_intent: productIntent,
      is_front_door_eligible: !fromDeeplink,
    });
    const open = handlers[productIntent];
    if (open) {
      open();
      return;
    }
    dispatch(showErrorModal());
    logger.error('Unhandled product type', { meta: { product_type: productIntent } });
  };
}
