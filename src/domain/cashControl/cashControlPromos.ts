import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';
import { useGetAndParseFromAsyncStorage } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { BonusTile, CampaignDisclaimerPart } from '@/domain/points/endpoints';
import { selectUserCampaignsBonusTiles, useUserCampaigns } from '@/domain/points/pointsApi';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import { CASH_CONTROL_IDS, type CashControlItemId, ITEMS_IN_PLACE } from './cashControlIds';

/** The items that points can be promised for, as campaigns call them. */
type PromoCashControlItem = 'GLOBAL_TRANSFER' | 'BILL_PAY' | 'VANTU_TO_VANTU' | 'PAYMENT_SWITCH';

/** What the customer earns by using an item. */
export type CashControlPromoTag = {
  campaignId: string;
  endTime?: string;
  bonusPoints: number;
  interstitialDetails: { promoBannerText?: string; disclaimer?: CampaignDisclaimerPart[] };
};

const PROMOTABLE = new Map<CashControlItemId, PromoCashControlItem>([
  ['global-transfer-item', 'GLOBAL_TRANSFER'],
  ['bill-pay', 'BILL_PAY'],
  ['vantu-to-vantu-transfer', 'VANTU_TO_VANTU'],
  ['payment-switch', 'PAYMENT_SWITCH'],
]);

/** What the customer earns by using the items of the menu. */
export function useGetCashControlItemPromoTag({ skip = false }: { skip?: boolean } = {}) {
  const canViewPoints = useCanUserViewPoints();
  const hasPromotable = ITEMS_IN_PLACE.some((id) => PROMOTABLE.has(id));
  useUserCampaigns({ skip: skip || !hasPromotable });
  const tiles = useAppSelector(selectUserCampaignsBonusTiles);

  const getItemPromoTagById = (id: CashControlItemId): CashControlPromoTag | undefined => {
    const item = PROMOTABLE.get(id);
    if (!item || !canViewPoints || !ITEMS_IN_PLACE.includes(id)) return undefined;
    return getCashControlPromoTag(item, tiles);
  };
  return { getItemPromoTagById };
}

/** The promotion of an item, taken from the first campaign for it. */
export function getCashControlPromoTag(
  item: PromoCashControlItem,
  tiles: BonusTile[] = [],
): CashControlPromoTag | undefined {
  const tile = tiles.find(({ payout_details }) => payout_details?.cashControlItem === item);
  return (
    tile?.payout_details && {
      campaignId: tile.campaign_id,
      endTime: tile.end_time_utc,
      bonusPoints: tile.payout_details.amount,
      interstitialDetails: {
        promoBannerText: tile.subtitle,
        disclaimer: tile.interstitial?.disclaimer,
      },
    }
  );
}

/** The promotions that run now. One that runs again later has another id. */
export function useGetCashControlItemActivePromoIds(options?: { skip?: boolean }): string[] {
  const { getItemPromoTagById } = useGetCashControlItemPromoTag(options);
  return CASH_CONTROL_IDS.map(getItemPromoTagById)
    .filter((tag) => tag !== undefined)
    .map(({ campaignId, endTime = '' }) => `${campaignId}-${endTime}`);
}

/** Whether the menu has promotions that the customer hasn't seen. */
export function useShowCashControlFireIcon(options?: { skip?: boolean }) {
  const key = `${useAppSelector(selectUserId)}:SEEN_CASH_CONTROL_PROMOS`;
  const activeIds = useGetCashControlItemActivePromoIds(options);
  const { data, isLoading } = useGetAndParseFromAsyncStorage<string[]>(key);
  const seenIds = Array.isArray(data) ? data : [];
  return {
    shouldShowFireIcon: isLoading ? undefined : activeIds.some((id) => !seenIds.includes(id)),
    markPromosAsSeen() {
      // What isn't read yet must not be lost.
      if (isLoading) return;
      void setItemInAsyncStorage(key, JSON.stringify([...new Set([...seenIds, ...activeIds])]));
    },
  };
}
