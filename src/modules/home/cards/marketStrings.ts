import { addStrings } from '@/core/strings/stringTable';

addStrings({
  cardPerformanceToday: 'today',
  cardMarketClosed: 'Market closed',
  cryptoPromoUnlock: 'Unlock',
});
