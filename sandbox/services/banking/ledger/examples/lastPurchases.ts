import { LIFETIME_REWARD_TRN_CODES } from '../../../../../src/domain/transactions/trnCodes.ts';
import { purchaseAt } from '../purchaseAt.ts';
import type { Example } from './examplesOf.ts';

/** What the money went to: a sofa that brought all the cash back that its offer gives, and a car that broke down. */
export const lastPurchases: Example = (daysAgo) => [
  {
    ...purchaseAt('Bramble Auto Repair', 'Service & Parts'),
    cents: -412_80,
    date: daysAgo(13),
  },
  {
    description: 'Cash back',
    category: 'Rewards',
    trn_id: 'sofa-cash-back',
    trn_code: LIFETIME_REWARD_TRN_CODES.KARD_FUNDING,
    source_type: 'PROMOTION',
    client_display: { title: 'Cash back', description: 'Copper & Kiln' },
    originatingId: 'sofa',
    cents: 50_00,
    date: daysAgo(42),
  },
  {
    ...purchaseAt('Copper & Kiln', 'Home'),
    trn_id: 'sofa',
    rewards: [{ amount: 50, percentage: 0.07, linked_transaction_id: 'sofa-cash-back' }],
    cents: -749_00,
    date: daysAgo(43),
  },
];
