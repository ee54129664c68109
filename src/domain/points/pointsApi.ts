import {
  HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
  HALDEN_REWARDS_CAMPAIGNS_TAG,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { fillIn } from '@/core/api/fillIn';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  type ActivationChecklistCampaign,
  type CrossSellTile,
  POINTS_BASE_URL,
  POINTS_PATHS,
  type PointsLedgerSummary,
  type PowerUpTile,
  type UserCampaigns,
} from './endpoints';
import { useCanUserViewPoints } from './useCanUserViewPoints';
import { hasEnded } from './welcomeBonusEarned';

type CampaignArgs = {
  userId: string;
  mode: 'EARN';
  /** Never sent: it keeps the reply from those who read of points, where these aren't shown. */
  besidePoints?: true;
};

/** A checklist without steps is completed. */
type CampaignsReply = Omit<UserCampaigns, 'checklists'> & {
  checklists?: Partial<ActivationChecklistCampaign>[];
};

export const pointsApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getUserCampaigns: build.query<UserCampaigns, CampaignArgs>({
      query: ({ userId, mode }) => ({
        url: `/${POINTS_BASE_URL}${POINTS_PATHS.USER_CAMPAIGNS}`,
        params: { user_id: userId, mode },
      }),
      transformResponse: (reply: CampaignsReply | null) => ({
        ...reply,
        checklists: reply?.checklists?.map(fillIn<ActivationChecklistCampaign>({ steps: [] })),
      }),
      // Autopay of the credit card is a step of one.
      providesTags: [HALDEN_REWARDS_CAMPAIGNS_TAG, HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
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

/** The customer's campaigns, and what follows from them: nothing before they are loaded. */
export const selectUserCampaigns = (state: RootState) =>
  pointsApi.endpoints.getUserCampaigns.select({ userId: selectUserId(state), mode: 'EARN' })(state)
    .data;

export const selectPointsLedgerSummary = (state: RootState) =>
  pointsApi.endpoints.getPointsLedgerSummary.select({ userId: selectUserId(state) })(state).data;

const listOf =
  <Kind extends keyof UserCampaigns>(kind: Kind) =>
  (state: RootState) =>
    selectUserCampaigns(state)?.[kind];
const firstOf =
  <Kind extends keyof UserCampaigns>(kind: Kind) =>
  (state: RootState) =>
    selectUserCampaigns(state)?.[kind]?.[0] as NonNullable<UserCampaigns[Kind]>[number] | undefined;

export const selectUserCampaignsBonusTiles = listOf('bonus_tiles');
export const selectUserCampaignsCarouselTasks = listOf('carousel_tasks');
export const selectUserCampaignsPromoTiles = listOf('promo_tiles');
export const selectUserCampaignsPowerUpTiles = listOf('power_up_tiles');
export const selectWalletWelcomeBonus = (state: RootState) =>
  selectUserCampaigns(state)?.welcome_bonus?.find((bonus) => !hasEnded(bonus));
export const selectWalletTieredBonus = firstOf('wallet_tiered_bonus');
export const selectCryptoPromoTile = firstOf('crypto_promos');
export const selectUserCampaignsCryptoWelcomePromoTile = (state: RootState) =>
  findInvitation(selectUserCampaigns(state), 'crypto');
export const selectUserPointsCashXSellTile = (state: RootState) =>
  findInvitation(selectUserCampaigns(state), 'cash');
export const selectUserCampaignsGrovanePromo = firstOf('grovane_promos');
export const selectUserGlobalBoost = firstOf('global_boosts');
export const selectUserCampaignsRewardsInterstitial = firstOf('rewards_interstitial');
export const selectUserCampaignsBalanceInterstitial = firstOf('balance_interstitial');

const INVITATIONS = {
  cash: { list: 'cash_xsell_tiles', tag: 'CASH_XSELL_PROMO' },
  crypto: { list: 'crypto_welcome_promos', tag: 'CRYPTO_XSELL_PROMO' },
} as const;

/** What invites to a product, from a list of its own or among the power-ups. */
export function findInvitation(
  campaigns: UserCampaigns | undefined,
  to: keyof typeof INVITATIONS,
): CrossSellTile | undefined {
  const { list, tag } = INVITATIONS[to];
  return campaigns?.[list]?.[0] ?? campaigns?.power_up_tiles?.find((tile) => tile.tag === tag);
}

export const isInvitation = ({ tag }: PowerUpTile) =>
  Object.values(INVITATIONS).some((invitation) => invitation.tag === tag);

export const selectUserCampaignsPromoTilesById = (campaignId: string) => (state: RootState) =>
  selectUserCampaignsPromoTiles(state)?.find(({ campaign_id }) => campaign_id === campaignId);
export const selectUserCampaignsVantuTapTilesById = (campaignId: string) => (state: RootState) =>
  selectUserCampaigns(state)?.vantu_tap_tiles?.find(
    ({ campaign_id }) => campaign_id === campaignId,
  );

export const selectUserCampaignsPowerUpStarterBonusTile = (state: RootState) =>
  selectUserCampaignsPowerUpTiles(state)?.find(({ tag }) => tag === 'STARTER_BONUS');
export const selectUserCampaignsPowerUpTileNonStarterBonus = (state: RootState) =>
  selectUserCampaignsPowerUpTiles(state)?.find(
    (tile) => tile.tag !== 'STARTER_BONUS' && !isInvitation(tile) && !hasEnded(tile),
  );
/** The one that raises what Grovane gives back. */
export const selectUserCampaignsPowerUpTile = (state: RootState) =>
  selectUserCampaignsPowerUpTiles(state)?.find(({ multiplier }) => multiplier !== undefined);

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

/** What else the customer is invited to, also where points aren't shown. */
export function useCampaignsBesidePoints({ skip }: { skip: boolean }) {
  const userId = useAppSelector(selectUserId);
  const canViewPoints = useCanUserViewPoints();
  return useGetUserCampaignsQuery(
    { userId, mode: 'EARN', ...(!canViewPoints && { besidePoints: true }) },
    { skip: skip || !userId },
  );
}
