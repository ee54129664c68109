import type {
  InvitationsSearch,
  RefereeStartingMetadata,
  ReferralInvitationsResponse,
  ReferrerCodeReply,
  SentInvitation,
} from '@/domain/referAFriend/endpoints';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { REFERRAL_PATHS, REFERRALS_BASE_URL } from '../../../src/domain/referAFriend/endpoints.ts';
import { typeError } from '../../framework/ApiError.ts';
import { get, openGet, post } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { upToDate } from '../banking/upToDate.ts';
import { playsWebsites } from '../websites/playsWebsites.ts';
import { EXPIRED_CAMPAIGN, referralCampaign } from './campaign.ts';
import { codeOf, findReferrer, invitationsOf, invite } from './invitations.ts';

function checkCampaign(id?: string) {
  if (id === EXPIRED_CAMPAIGN) throw typeError(400, 'CAMPAIGN_EXPIRED');
  if (id !== referralCampaign.campaign_id) throw typeError(404, 'CAMPAIGN_NOT_FOUND');
}

const landing: RefereeStartingMetadata = {
  landing_screen: {
    title: 'Your friend has 2,500 points for you',
    subtitle:
      'Open a checking account and get a first direct deposit of $500 or more. That’s $25 to spend, for each of you.',
    disclaimer_header: 'How you get the points',
    disclaimer_bullets: [
      {
        text: 'They come within two days of your first direct deposit of $500 or more. See the offer terms.',
        spans: [{ text: 'offer terms', url: referralCampaign.campaign_content.terms_url }],
      },
      { text: 'For people who are new to Tamlo checking.' },
    ],
  },
};

/** Customers invite friends by a link that holds their code. */
export const referrals: Service = {
  at: `${STAND_IN_PATHS.HALDEN}/${REFERRALS_BASE_URL}`,
  routes: [
    post<InvitationsSearch, ReferralInvitationsResponse>(
      REFERRAL_PATHS.SEARCH_INVITATIONS,
      ({ customer, body }) => {
        checkCampaign(body.current_active_campaign_id);
        return invitationsOf(customer);
      },
    ),
    post<SentInvitation>(REFERRAL_PATHS.INVITATIONS, ({ customer, body }) => {
      checkCampaign(body.current_active_campaign_id);
      invite(customer, body.name, body.phone_numbers);
    }),
    get<ReferrerCodeReply>(REFERRAL_PATHS.REFERRER_CODE, ({ state, customer, query }) => {
      checkCampaign(query.campaign_id);
      return { referral_code: codeOf(state, customer) };
    }),
    openGet<RefereeStartingMetadata>(REFERRAL_PATHS.LANDING, ({ state, query }) => {
      checkCampaign(query.campaign_id);
      if (!findReferrer(state, query.referral_code)) throw typeError(404, 'REFERRER_NOT_FOUND');
      return landing;
    }),
  ]
    .map(upToDate)
    .map(playsWebsites),
  mayLack: ['invited', 'rewards_from_app_onboarded_users', 'joined_at', 'points_earned'],
};
