/** What the milestones service takes and answers, below `MILESTONES_BASE_URL`. */
export const MILESTONES_PATHS = {
  /** Takes `user_id` and, to leave out what was celebrated, `is_celebrated`. */
  MILESTONES: '/v1',
  /** Takes `user_id`. */
  MILESTONE: '/v1/:name',
  /** A customer's answer to a poll, which this service counts too. */
  POLL_RESPONSE: '/v1/pollResponse',
} as const;

/** Moments of a customer's life with the app. */
export type MilestoneName =
  | 'GLOBAL_TRANSFER_FIRST_TRANSACTION'
  | 'GOALS_FIRST_SAVINGS_GOAL'
  | 'VANTU_ANNIVERSARY'
  | 'VANTU_BIRTHDAY'
  | 'VANTU_PLUS_STATUS_GRANTED'
  | 'VANTU_TO_VANTU_FIRST_TRANSFER'
  | 'CREDIT_BUILDER_COMPLETION'
  | 'LOANS_FTUX'
  | 'CREDIT_SCORE_FTUX';

type MilestoneRecord = { milestone_id: string; name: MilestoneName; is_celebrated: boolean };

export type MilestoneMetadata = {
  /** Without a title only some milestones have a celebration. */
  title?: string;
  subtitle?: string;
  buttonText?: string;
  /** A colour, such as "Blue". */
  confettiType?: string;
  /** A product, such as "VantuWallet". */
  productType?: string;
  /** The first version of the app that can celebrate it. */
  minAppVersion?: string;
  /** An offer that the customer can switch on with one press. */
  offerId?: string;
};

/** Comes with its metadata as JSON text. */
export type MilestoneReply = MilestoneRecord & { metadata?: string };
export type Milestone = MilestoneRecord & { metadata?: MilestoneMetadata };

export type MilestonesReply = { milestones: MilestoneReply[] };
export type MilestoneByNameReply = { milestone?: MilestoneReply };

export type MilestoneUpdate = { milestone_id: string; user_id: string; is_celebrated: boolean };

export type PollAnswer = { community_poll_id: string; user_id: string; answer_option_id: string };
/** How everybody has answered so far. */
export type PollVotes = { results: { answer_option_id: string; vote_total: number }[] };
