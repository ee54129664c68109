import { isWeb } from '@/platform/os';

/** Everything the cash-control menu can offer. */
export const CASH_CONTROL_IDS = [
  'add-money',
  'transfer-money',
  'transfer-funds',
  'barcode-deposit-cash',
  'rdc-deposit-check',
  'barcode-withdraw-cash',
  'mail-a-check',
  'find-atm',
  'bill-pay',
  'global-transfer-item',
  'vantu-to-vantu-transfer',
  'payment-switch',
  'ctx-transfer-to-pocket',
  'ctx-transfer-from-pocket',
  'vantu-crewline-fennix-deposit',
  'direct-deposit',
  'linked-accounts',
  'recurring-transfers',
] as const;

export type CashControlItemId = (typeof CASH_CONTROL_IDS)[number];

/** What partners' pages don't offer. */
export const DISABLED_ITEMS: CashControlItemId[] = isWeb()
  ? [
      'barcode-deposit-cash',
      'barcode-withdraw-cash',
      'rdc-deposit-check',
      'bill-pay',
      'payment-switch',
    ]
  : [];

/** Still there while no money can be moved. */
export const CASH_CONTROL_IDS_BLOCKED_EXCLUDE_LIST: CashControlItemId[] = [
  'find-atm',
  'direct-deposit',
];

/** The items whose screens are built. A product adds its own when it registers them. */
export const ITEMS_IN_PLACE: readonly CashControlItemId[] = [
  'add-money',
  'transfer-money',
  'transfer-funds',
  'recurring-transfers',
  'find-atm',
  'vantu-to-vantu-transfer',
  'payment-switch',
  'direct-deposit',
  'linked-accounts',
  'vantu-crewline-fennix-deposit',
  'mail-a-check',
  'barcode-deposit-cash',
  'barcode-withdraw-cash',
  'rdc-deposit-check',
  'bill-pay',
  'global-transfer-item',
];
