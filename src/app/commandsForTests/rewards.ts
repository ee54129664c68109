import { campaignCommands } from '@/domain/points/campaignCommands';
import { pointsLedgerApi } from '@/domain/points/pointsLedgerApi';
import { offerCommands } from '@/domain/rewards/offerCommands';
import { command, type Visits } from './harness';

const AMARA = { phone: '+12125550134', userId: 'user-2125550134' };

const campaigns = campaignCommands.endpoints;
const offers = offerCommands.endpoints;
const gasOffer = { upside_offer_id: 'offer-1', near: { latitude: 36.2, longitude: -94.1 } };

export const rewardVisits: Visits = {
  lookedFor: [
    [
      'points and offers',
      AMARA,
      [
        command(campaigns.activateCampaign, { campaign_id: 'tap-bakery' }),
        command(campaigns.deactivateCampaign, { campaign_id: 'tap-bakery' }),
        command(pointsLedgerApi.endpoints.autoRedeemPoints, {
          is_enabled: true,
          pocket_id: `pocket-savings-${AMARA.userId}`,
        }),
        command(offers.chooseVantuTapOffer, { offer_id: 'choose-books', is_active: true }),
        command(offers.claimUpsideOffer, {
          ...gasOffer,
          upside_location_id: 'site-1',
          accepted_at: '2031-05-04T12:00:00Z',
        }),
        command(offers.unclaimUpsideOffer, gasOffer),
      ],
    ],
  ],
};
