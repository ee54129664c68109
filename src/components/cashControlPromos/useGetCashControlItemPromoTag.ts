/*
 * Starts the loading of the customer's campaigns and returns a function that finds the promotion
 * for a menu item. The campaigns reach it through the store: the query hook's result is not used,
 * and the selector reads the tiles.
 */
import { useAppSelector } from '@/core/store/hooks';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import { ITEMS_IN_PLACE } from '@/domain/cashControl/itemsInPlace';
import { selectUserCampaignsBonusTiles } from '@/domain/points/pointsApi';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import { useUserCampaigns } from '@/domain/points/useUserCampaigns';
import {
  type CashControlPromoTag,
  getCashControlPromoTag,
  type PromoCashControlItem,
} from './cashControlPromoTag';

/**
 * Translates menu IDs into the names campaigns use: "bill-pay" is looked up as "BILL_PAY". An item
 * missing here gets no promotion.
 */
const PROMOTABLE = new Map<CashControlItemId, PromoCashControlItem>([
  ['global-transfer-item', 'GLOBAL_TRANSFER'],
  ['bill-pay', 'BILL_PAY'],
  ['vantu-to-vantu-transfer', 'VANTU_TO_VANTU'],
  ['payment-switch', 'PAYMENT_SWITCH'],
]);

/** What the customer earns by using the items of the menu. */
export function useGetCashControlItemPromoTag({ skip = false }: { skip?: boolean } = {}) {
  const canViewPoints = useCanUserViewPoints();
  // Without a promotable item in the menu, the campaigns are not asked for.
  const hasPromotable = ITEMS_IN_PLACE.some((id) => PROMOTABLE.has(id));
  useUserCampaigns({ skip: skip || !hasPromotable });
  const tiles = useAppSelector(selectUserCampaignsBonusTiles);

  const getItemPromoTagById = (id: CashControlItemId): CashControlPromoTag | undefined => {
    const item = PROMOTABLE.get(id);
    // Checked on each call, since tiles may be in the store even when this hook skipped its own
    // request.
    if (!item || !canViewPoints || !ITEMS_IN_PLACE.includes(id)) return undefined;
    return getCashControlPromoTag(item, tiles);
  };
  return { getItemPromoTagById };
}
