import type { BankingFlagsAvailability } from '@/modules/banking/availability/getBankingFeatureFlagsAvailability';
import type { CashControlItemId } from '../items/cashControlIds';
import type { CashControlPromoTag } from '../promos/cashControlPromoTag';

/** What every part of the menu needs to know of its items. */
export type MenuItemProps = {
  bankingFlagsAvailability: BankingFlagsAvailability;
  onPress: (id: CashControlItemId) => void;
  getPromoTag: (id: CashControlItemId) => CashControlPromoTag | undefined;
};
