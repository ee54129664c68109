import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { PRODUCT_TYPES } from '@/core/products/productTypes';

/** Of the application for a checking account that a customer of another product makes in the app. */
export const logger = new EnhancedLogger({
  namespace: 'InAppBankingOnboarding',
  teamTag: 'DOR',
}).setContext({ product_intent: PRODUCT_TYPES.VANTU_BANKING });
