import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { PRODUCT_TYPES } from '@/core/products/productTypes';

export const WalletEnhancedLogger = new EnhancedLogger({
  namespace: 'Wallet',
  teamTag: 'PAY',
}).setContext({ product_intent: PRODUCT_TYPES.TAMLO });
