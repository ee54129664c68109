/*
 * Registers the texts of the market cards when imported, so cards import it without using a value.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  cardPerformanceToday: 'today',
  cardMarketClosed: 'Market closed',
  cryptoCardEmpty: 'No crypto yet',
  investCardEmpty: 'No investments yet',
  investCardWaiting: 'Your shares are on their way',
  cryptoPromoUnlock: 'See how',
});
