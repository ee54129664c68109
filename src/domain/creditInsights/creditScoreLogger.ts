import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { PRODUCT_TYPES } from '@/core/products/productTypes';

export const creditScoreLogger = new EnhancedLogger({
  namespace: 'CreditScoreOnboarding',
  teamTag: 'CRED',
}).setContext({ product_intent: PRODUCT_TYPES.VANTU_CREDIT_INSIGHTS });
