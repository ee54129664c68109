import type { CashControlItemId } from './cashControlIds';

/** The items whose screens are built. A product adds its own when it registers them. */
export const ITEMS_IN_PLACE: readonly CashControlItemId[] = [
  'add-money',
  'transfer-money',
  'transfer-funds',
  'recurring-transfers',
  'find-atm',
  'vantu-to-vantu-transfer',
  'linked-accounts',
];
