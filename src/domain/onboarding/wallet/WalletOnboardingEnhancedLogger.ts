import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { PRODUCT_TYPES } from '@/core/products/productTypes';

/** For all that happens on the way into the wallet. */
export const WalletOnboardingEnhancedLogger = new EnhancedLogger({
  namespace: 'WalletOnboarding',
  teamTag: 'PAY',
}).setContext({ product_intent: PRODUCT_TYPES.TAMLO });
