import type {
  InvitationsSearch,
  RefereeStartingMetadata,
  ReferralInvitation,
  ReferralInvitationsResponse,
  ReferrerCodeReply,
  SentInvitation,
} from '@/domain/referAFriend/endpoints';
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import { REFERRAL_PATHS, REFERRALS_BASE_URL } from '../../../src/domain/referAFriend/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { type CustomerSeed, customerSeeds } from '../../customers/customerSeeds.ts';
import { typeError } from '../../framework/ApiError.ts';
import { dayOf } from '../../framework/bankTime.ts';
import { perCustomer } from '../../framework/perState.ts';
import { get, openGet, post } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { DAY_IN_MS } from '../banking/calendar.ts';
import { EXPIRED_CAMPAIGN, REFERRAL_POINTS, referralCampaign } from './campaign.ts';

/** The customer with everything has friends at each stage. */
const invitationsOf = perCustomer(({ situation, clock }: Customer): ReferralInvitation[] =>
  situation === 'everything'
    ? [
        {
          name: 'Hannah Lee',
          phone_numbers: ['+14795550161'],
          rewards_status: 'EARNED',
          points_earned: REFERRAL_POINTS,
        },
        {
          name: 'Marcus Bell Jr.',
          phone_numbers: ['+14795550162'],
          rewards_status: 'JOINED',
          joined_at: dayOf(clock.now() - 5 * DAY_IN_MS),
        },
      ]
    : [],
);

/** Has a sign in it that an address can only carry encoded. */
const codeOf = ({ profile }: Pick<CustomerSeed, 'profile'>) =>
  `${profile.first_name}&${profile.last_name}`;

function checkCampaign(id?: string) {
  if (id === EXPIRED_CAMPAIGN) throw typeError(400, 'CAMPAIGN_EXPIRED');
  if (id !== referralCampaign.campaign_id) throw typeError(404, 'CAMPAIGN_NOT_FOUND');
}

const landing: RefereeStartingMetadata = {
  landing_screen: {
    title: 'Your friend has 2,500 points for you',
    subtitle:
      'Open a checking account and get your first direct deposit. That’s $25 to spend, for each of you.',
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
        return {
          invited: invitationsOf(customer),
          rewards_from_app_onboarded_users:
            customer.situation === 'everything' ? REFERRAL_POINTS : 0,
        };
      },
    ),
    post<SentInvitation>(REFERRAL_PATHS.INVITATIONS, ({ customer, body }) => {
      checkCampaign(body.current_active_campaign_id);
      const invited = invitationsOf(customer);
      const isKnown = invited.some(({ phone_numbers }) =>
        phone_numbers.some((number) => body.phone_numbers.includes(number)),
      );
      if (isKnown) return;
      invited.push({
        name: body.name,
        phone_numbers: body.phone_numbers,
        rewards_status: 'INVITED',
      });
    }),
    get<ReferrerCodeReply>(REFERRAL_PATHS.REFERRER_CODE, ({ customer, query }) => {
      checkCampaign(query.campaign_id);
      return { referral_code: codeOf(customer) };
    }),
    openGet<RefereeStartingMetadata>(REFERRAL_PATHS.LANDING, ({ query }) => {
      checkCampaign(query.campaign_id);
      const isKnown = customerSeeds.some((seed) => codeOf(seed) === query.referral_code);
      if (!isKnown) throw typeError(404, 'REFERRER_NOT_FOUND');
      return landing;
    }),
  ],
};
