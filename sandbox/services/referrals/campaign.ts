import type { PromoTileCampaign } from '@/domain/points/endpoints';

const POINTS = 2500;
const MAX_POINTS = 10 * POINTS;

/** What a friend earns each time; the customer gets the same. */
export const REFERRAL_POINTS = POINTS;

export const EXPIRED_CAMPAIGN = 'expired';

/** The one campaign in which friends can be invited. */
export const referralCampaign = {
  campaign_id: 'referral-campaign-1',
  campaign_name: 'invite-friends',
  campaign_content: {
    header: 'Invite friends, and you both get 2,500 points',
    max_rewards_subheader:
      'You’ve earned all the points you can. Your friends can still earn theirs.',
    max_points: MAX_POINTS,
    invite_message:
      'Open a Tamlo checking account with my link. After your first direct deposit of $500 or more, we both get 2,500 points:',
    steps: [
      {
        title: 'Invite a friend',
        text: 'Your link goes out in a text message from your own phone.',
      },
      {
        title: 'They open an account',
        text: 'It has to be their first checking account with Tamlo.',
      },
      {
        title: 'You both earn',
        text: 'The points come once their first direct deposit of $500 or more has arrived.',
      },
    ],
    terms_url: 'https://legal.tamlo.example/refer-a-friend',
  },
} satisfies PromoTileCampaign;
