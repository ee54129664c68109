import type { BankingFlagsAvailability } from '@/domain/banking/availability/availabilityFlags';
import {
  type CashControlItemId,
  DISABLED_ITEMS,
  ITEMS_IN_PLACE,
} from '@/domain/cashControl/cashControlIds';
import type { CashControlPromoTag } from '@/domain/cashControl/cashControlPromos';
import { shouldDisplayCashControlItem } from '../rules/itemAvailability';

export type MenuSection = { key: string; title: string; items: CashControlItemId[] };

/** The cards of the menu, below what sends money to people. */
export const MENU_SECTIONS: MenuSection[] = [
  {
    key: 'move-money',
    title: 'cashControlV2MoveMoneyTitle',
    items: ['add-money', 'transfer-money', 'transfer-funds'],
  },
  {
    key: 'cash-and-checks',
    title: 'cashControlV2CashAndChecksTitle',
    items: [
      'barcode-deposit-cash',
      'barcode-withdraw-cash',
      'find-atm',
      'rdc-deposit-check',
      'mail-a-check',
    ],
  },
  {
    key: 'pay-and-bills',
    title: 'cashControlV2PayAndBillsTitle',
    items: ['direct-deposit', 'vantu-crewline-fennix-deposit', 'bill-pay', 'payment-switch'],
  },
  {
    key: 'manage',
    title: 'cashControlV2ManageTitle',
    items: ['linked-accounts', 'recurring-transfers'],
  },
];

type Customer = {
  bankingFlagsAvailability: BankingFlagsAvailability;
  /** Whether transfers begin on the newer of their two screens. */
  hasNewTransfers: boolean;
  isCrewlineUser: boolean;
};

/** Whether the menu offers an item to this customer at all. */
export function isListed(id: CashControlItemId, customer: Customer): boolean {
  const { bankingFlagsAvailability, hasNewTransfers, isCrewlineUser } = customer;
  if (!ITEMS_IN_PLACE.includes(id) || DISABLED_ITEMS.includes(id)) return false;
  if (id === 'transfer-money' && !hasNewTransfers) return false;
  if (id === 'transfer-funds' && hasNewTransfers) return false;
  if (id === 'vantu-crewline-fennix-deposit' && !isCrewlineUser) return false;
  return shouldDisplayCashControlItem({ id, bankingFlagsAvailability });
}

/** What every part of the menu needs to know of its items. */
export type MenuItemProps = {
  bankingFlagsAvailability: BankingFlagsAvailability;
  onPress: (id: CashControlItemId) => void;
  getPromoTag: (id: CashControlItemId) => CashControlPromoTag | undefined;
};
