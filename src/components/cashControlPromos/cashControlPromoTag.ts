import type { BonusTile, CampaignDisclaimerPart } from '@/domain/points/endpoints';

/** The items that points can be promised for, as campaigns call them. */
export type PromoCashControlItem =
  'GLOBAL_TRANSFER' | 'BILL_PAY' | 'VANTU_TO_VANTU' | 'PAYMENT_SWITCH';

/** What the customer earns by using an item. */
export type CashControlPromoTag = {
  campaignId: string;
  endTime: string;
  bonusPoints: number;
  interstitialDetails: { promoBannerText?: string; disclaimer?: CampaignDisclaimerPart[] };
};

/** The promotion of an item, taken from the first campaign for it. */
export function getCashControlPromoTag(
  item: PromoCashControlItem,
  tiles: BonusTile[] = [],
): CashControlPromoTag | undefined {
  const tile = tiles.find(({ payout_details }) => payout_details.cashControlItem === item);
  return (
    tile && {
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
