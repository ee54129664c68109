import type { CashControlPromoTag } from '@/components/cashControlPromos/cashControlPromoTag';
import type { BankingFlagsAvailability } from '@/domain/banking/availability/getBankingFeatureFlagsAvailability';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';

/** What every part of the menu needs to know of its items. */
export type MenuItemProps = {
  bankingFlagsAvailability: BankingFlagsAvailability;
  onPress: (id: CashControlItemId) => void;
  getPromoTag: (id: CashControlItemId) => CashControlPromoTag | undefined;
};
