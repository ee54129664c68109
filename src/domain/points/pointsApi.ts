import { HALDEN_REWARDS_CAMPAIGNS_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  POINTS_BASE_URL,
  POINTS_PATHS,
  type PointsLedgerSummary,
  type UserCampaigns,
} from './endpoints';
import { useCanUserViewPoints } from './useCanUserViewPoints';

type CampaignArgs = { userId: string; mode: 'EARN' };

export const pointsApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getUserCampaigns: build.query<UserCampaigns, CampaignArgs>({
      query: ({ userId, mode }) => ({
        url: `/${POINTS_BASE_URL}${POINTS_PATHS.USER_CAMPAIGNS}`,
        params: { user_id: userId, mode },
      }),
      providesTags: [HALDEN_REWARDS_CAMPAIGNS_TAG],
      // Without campaigns there is nothing to earn, and nothing else is amiss.
      extraOptions: { showErrorModal: false },
    }),
    getPointsLedgerSummary: build.query<PointsLedgerSummary, { userId: string }>({
      query: ({ userId }) => ({
        url: `/${POINTS_BASE_URL}${POINTS_PATHS.LEDGER_SUMMARY}`,
        params: { user_id: userId },
      }),
      // What a campaign has paid is part of the balance.
      providesTags: [HALDEN_REWARDS_CAMPAIGNS_TAG],
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetUserCampaignsQuery, useGetPointsLedgerSummaryQuery } = pointsApi;

const selectCampaigns = (state: RootState) =>
  pointsApi.endpoints.getUserCampaigns.select({ userId: selectUserId(state), mode: 'EARN' })(state)
    .data;

export const selectPointsLedgerSummary = (state: RootState) =>
  pointsApi.endpoints.getPointsLedgerSummary.select({ userId: selectUserId(state) })(state).data;

/** Each gives nothing before the campaigns are loaded. */
export const selectUserCampaignsBonusTiles = (state: RootState) =>
  selectCampaigns(state)?.bonus_tiles;
export const selectWalletWelcomeBonus = (state: RootState) =>
  selectCampaigns(state)?.welcome_bonus?.[0];
export const selectWalletTieredBonus = (state: RootState) =>
  selectCampaigns(state)?.wallet_tiered_bonus?.[0];
export const selectCryptoPromoTile = (state: RootState) =>
  selectCampaigns(state)?.crypto_promos?.[0];
export const selectUserCampaignsBalanceInterstitial = (state: RootState) =>
  selectCampaigns(state)?.balance_interstitial?.[0];
export const selectUserCampaignsCarouselTasks = (state: RootState) =>
  selectCampaigns(state)?.carousel_tasks;
export const selectUserCampaignsPromoTiles = (state: RootState) =>
  selectCampaigns(state)?.promo_tiles;
export const selectUserCampaignsPromoTilesById = (campaignId: string) => (state: RootState) =>
  selectUserCampaignsPromoTiles(state)?.find(({ campaign_id }) => campaign_id === campaignId);

/** The customer's points; never asked for where points aren't shown. */
export function usePointsSummary() {
  const userId = useAppSelector(selectUserId);
  const canViewPoints = useCanUserViewPoints();
  return useGetPointsLedgerSummaryQuery({ userId }, { skip: !userId || !canViewPoints });
}

/** An outage lasts until there is a balance, so that its notice doesn't blink with each new try. */
export function useGetPointsFeatureAvailability() {
  const { currentData, error, refetch } = usePointsSummary();
  return { isPointsOutage: error !== undefined && currentData === undefined, refetch };
}

/** What the customer can earn points with; never asked for where points aren't shown. */
export function useUserCampaigns({ skip = false }: { skip?: boolean } = {}) {
  const userId = useAppSelector(selectUserId);
  const canViewPoints = useCanUserViewPoints();
  return useGetUserCampaignsQuery(
    { userId, mode: 'EARN' },
    { skip: skip || !userId || !canViewPoints },
  );
}
