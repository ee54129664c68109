import { addStrings } from '@/core/strings/stringTable';

addStrings({
  cardPerformanceToday: 'today',
  cardMarketClosed: 'Market closed',
  cryptoCardEmpty: 'No crypto yet',
  investCardEmpty: 'No investments yet',
  cryptoPromoUnlock: 'See how',
});
