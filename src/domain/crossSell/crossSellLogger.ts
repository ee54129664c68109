import { EnhancedLogger } from '@/core/logger/EnhancedLogger';

/** Of the screens that offer a checking account to customers of another product. */
export const crossSellBankingLogger = new EnhancedLogger({
  namespace: 'CrossSellBanking',
  teamTag: 'DOR',
});

/** Of how such an offer begins and ends. */
export const crossSellPlatformLogger = new EnhancedLogger({
  namespace: 'CrossSellPlatform',
  teamTag: 'SOAP',
});
