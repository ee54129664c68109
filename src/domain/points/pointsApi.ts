import { HALDEN_REWARDS_CAMPAIGNS_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  POINTS_BASE_URL,
  POINTS_PATHS,
  type PointsLedgerSummary,
  type UserCampaigns,
} from './endpoints';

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
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetUserCampaignsQuery, useGetPointsLedgerSummaryQuery } = pointsApi;

const selectCampaigns = (state: RootState) =>
  pointsApi.endpoints.getUserCampaigns.select({ userId: selectUserId(state), mode: 'EARN' })(state)
    .data;

/** Each gives nothing before the campaigns are loaded. */
export const selectUserCampaignsBonusTiles = (state: RootState) =>
  selectCampaigns(state)?.bonus_tiles;
export const selectWalletWelcomeBonus = (state: RootState) =>
  selectCampaigns(state)?.welcome_bonus?.[0];
export const selectCryptoPromoTile = (state: RootState) =>
  selectCampaigns(state)?.crypto_promos?.[0];
export const selectUserCampaignsBalanceInterstitial = (state: RootState) =>
  selectCampaigns(state)?.balance_interstitial?.[0];
export const selectUserCampaignsCarouselTasks = (state: RootState) =>
  selectCampaigns(state)?.carousel_tasks;
