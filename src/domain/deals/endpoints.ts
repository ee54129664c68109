import type { WalletWelcomeBonus } from '@/domain/points/endpoints';

/** Below the deals service's address. */
export const LATEST_DEAL_PATH = '/v1/deal/latest';

/** The code is the one that the partner's link brought. */
export type LatestDealRequest = { auth_code: string };

export type PointsDeal = { bonus_tiles: WalletWelcomeBonus[] };

/** Money instead of points, which is shown at the checkout only. */
type CashDeal = { deals: unknown[] };

export type LatestDealReply = PointsDeal | CashDeal;
