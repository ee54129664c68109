import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { HALDEN_REWARDS_CAMPAIGNS_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { selectUserId } from '@/core/store/slices/userSlice';
import { POINTS_BASE_URL, POINTS_PATHS } from './endpoints';
import { pointsApi } from './pointsApi';

type Campaign = { campaign_id: string };

/** Whether the back end lists the campaign as switched on; absent where it doesn't list it. */
async function isCampaignActive(store: ApiStore, id: string): Promise<boolean | undefined> {
  const args = { userId: selectUserId(store.getState()), mode: 'EARN' } as const;
  const campaigns = await readNow(store, pointsApi.endpoints.getUserCampaigns, args);
  const lists: (Campaign & { is_active?: boolean })[][] = Object.values(campaigns);
  const campaign = lists.flat().find(({ campaign_id }) => campaign_id === id);
  return campaign && campaign.is_active === true;
}

/** Both end once the campaigns show it, so that callers needn't ask for them, nor change what is held. */
export const campaignCommands = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    activateCampaign: build.mutation<void, Campaign>({
      query: ({ campaign_id }) => ({
        url: `/${POINTS_BASE_URL}${POINTS_PATHS.ACTIVATE_CAMPAIGN}`,
        method: 'POST',
        body: { campaign_id },
        touches: [HALDEN_REWARDS_CAMPAIGNS_TAG],
        isDone: async (store) => (await isCampaignActive(store, campaign_id)) === true,
        mustShow: true,
      }),
      // The caller tells of it, where there is anything to tell.
      extraOptions: { showErrorModal: false },
    }),
    deactivateCampaign: build.mutation<void, Campaign>({
      query: ({ campaign_id }) => ({
        url: `/${POINTS_BASE_URL}${POINTS_PATHS.DEACTIVATE_CAMPAIGN}`,
        method: 'POST',
        body: { campaign_id },
        touches: [HALDEN_REWARDS_CAMPAIGNS_TAG],
        // One that is chosen by location is listed only while it is on.
        isDone: async (store) => (await isCampaignActive(store, campaign_id)) !== true,
        mustShow: true,
      }),
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useActivateCampaignMutation, useDeactivateCampaignMutation } = campaignCommands;
