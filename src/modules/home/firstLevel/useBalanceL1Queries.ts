import { combineL1Statuses, type L1Options, type L1Status } from './l1Status';
import { useBankingL1Queries } from './useBankingL1Queries';

/** What the home screen shows at first sight, over all products: one line for each. */
export const useBalanceL1Queries = (options: L1Options = {}): L1Status =>
  combineL1Statuses([useBankingL1Queries(options)]);
