/** What the referral service takes and answers, below `REFERRALS_BASE_URL`. */
export const REFERRALS_BASE_URL = 'referrals/v1';

export const REFERRAL_PATHS = {
  /** Asked by POST: the customer's phone book has no place in an address. */
  SEARCH_INVITATIONS: '/invitations/search',
  INVITATIONS: '/invitations',
  REFERRER_CODE: '/referrer-code',
  /** For friends, who have no session. */
  LANDING: '/landing',
} as const;

/** How far an invitation has come. */
export const REFER_A_FRIEND_INVITED_STATUS = {
  Invited: 'INVITED',
  Joined: 'JOINED',
  Earned: 'EARNED',
} as const;
export type ReferAFriendInvitedStatus =
  (typeof REFER_A_FRIEND_INVITED_STATUS)[keyof typeof REFER_A_FRIEND_INVITED_STATUS];

export type ReferralInvitation = {
  /** As the customer's contact shows it. */
  name: string;
  /** "+1" and ten digits. */
  phone_numbers: string[];
  rewards_status: ReferAFriendInvitedStatus;
  /** The day on which the friend joined. */
  joined_at?: string;
  points_earned?: number;
};

export type ReferralInvitationsResponse = {
  invited: ReferralInvitation[];
  /** Points for people who joined without being on that list. */
  rewards_from_app_onboarded_users: number;
};

type OfCampaign = { user_id: string; current_active_campaign_id: string };

export type InvitationsSearch = OfCampaign & {
  contacts: { name: string; phone_numbers: string[] }[];
};

/** A person who is on the list already stays there as they are. */
export type SentInvitation = OfCampaign & Pick<ReferralInvitation, 'name' | 'phone_numbers'>;

export type ReferrerCodeReply = { referral_code: string };

/** What a campaign says to those who may invite friends. */
export type ReferralCampaignContent = {
  /** What there is to earn. */
  header: string;
  /** Told instead of what comes next, once a customer has earned all that they can. */
  max_rewards_subheader: string;
  /** The most that one customer can earn. */
  max_points: number;
  /** The text to a friend, up to the link that ends it. */
  invite_message: string;
  /** How it works, in order. */
  steps: { title: string; text: string }[];
  terms_url: string;
};

/** A part of the small print, of which some words may lead to a page. */
export type RefereeDisclaimerBullet = { text: string; spans?: { text: string; url?: string }[] };

/** What greets a friend who follows an invitation. */
export type RefereeStartingMetadata = {
  landing_screen: {
    title: string;
    subtitle: string;
    disclaimer_header: string;
    disclaimer_bullets: RefereeDisclaimerBullet[];
  };
};

/** The service names the first three; the last stands for any other failure. */
export const ReferAFriendApiErrorType = {
  REFERRER_NOT_FOUND: 'REFERRER_NOT_FOUND',
  CAMPAIGN_NOT_FOUND: 'CAMPAIGN_NOT_FOUND',
  CAMPAIGN_EXPIRED: 'CAMPAIGN_EXPIRED',
  SERVER_ERROR: 'SERVER_ERROR',
} as const;
export type ReferAFriendApiErrorType = keyof typeof ReferAFriendApiErrorType;
