import { purchaseAt } from '../purchaseAt.ts';
import type { Example } from './examplesOf.ts';

/** The entry in the ledger of points that tells of the same purchase. */
export const MARKET_ENTRY_ID = 'points-harbor-street-market';
const PURCHASE_ID = 'harbor-street-market';

/** A purchase that gave something back. */
export const earnedPoints: Example = (daysAgo) => [
  {
    ...purchaseAt('Harbor Street Market', 'Groceries'),
    trn_id: PURCHASE_ID,
    cents: -64_20,
    date: daysAgo(2),
    rewards: [{ amount: 1.28, percentage: 0.02, linked_transaction_id: PURCHASE_ID }],
    points: [
      {
        payout: 64,
        linked_transaction_id: PURCHASE_ID,
        linked_ledger_entry_id: MARKET_ENTRY_ID,
      },
    ],
  },
];
