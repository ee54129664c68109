import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import {
  HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
  HALDEN_REWARDS_CAMPAIGNS_TAG,
} from '@/core/api/constants/haldenConstants';
import { selectUserId } from '@/core/store/slices/userSlice';
import { pointsLedgerApi } from '@/domain/points/pointsLedgerApi';
import type { PaymentKind } from './PaymentKind';

/** Points turned into money: wherever that goes, the ledger tells that they were redeemed. */
export const inPointsLedger: PaymentKind<unknown> = {
  toldAt: 'points',
  touches: [
    HALDEN_REWARDS_CAMPAIGNS_TAG,
    BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
    HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
  ],
  async read({ dispatch, getState }, { cents }, options) {
    const { initiate } = pointsLedgerApi.endpoints.getPointsLedgerEntries;
    const request = initiate({ userId: selectUserId(getState()) }, options);
    const { pages } = await dispatch(request).unwrap();
    return pages
      .flatMap(({ entries }) => entries)
      .filter(
        // A point is worth a cent.
        ({ entry_type, entry_amount }) => entry_type === 'REDEEM' && entry_amount === -cents,
      )
      .map(({ entry_id, created_ts }) => ({ id: entry_id, madeAt: Date.parse(created_ts) }));
  },
};
