/** What the communications service takes and answers, below `COMMS_BASE_URL`. */
export const COMMS_PATHS = {
  SUBSCRIPTION_PREFERENCES: '/users/:userId/subscription-preferences',
  /** Takes `external_id` (the user's id) and `subscription_group_id`. */
  SUBSCRIPTION_GROUP_STATUS: '/braze/subscription-groups-status',
  /** Takes the same arguments as the command VERIFY_COMM, except for the response. */
  COMMUNICATION_STATUS: '/communication/status',
} as const;

export const UPDATE_SUBSCRIPTION_PREFERENCES_COMMAND = 'UPDATE_USER_SUBSCRIPTION_PREFERENCES';
export const VERIFY_COMM_COMMAND = 'VERIFY_COMM';

type GroupStatus = 'SUBSCRIBED' | 'UNSUBSCRIBED';

export type SubscriptionDetail = {
  channel: 'EMAIL' | 'PUSH' | 'SMS';
  subscription_status?: 'OPT_IN' | GroupStatus;
  subscription_group_details: {
    group_name: 'PUSH_OFFER_UPDATES';
    subscription_status: GroupStatus;
  }[];
};

export type SubscriptionPreferencesReply = { subscription_details: SubscriptionDetail[] };

/** Holds only what changes. */
export type SubscriptionPreferencesUpdate = SubscriptionPreferencesReply & {
  user_id: string;
  type: 'UPDATE_GLOBAL_SUBSCRIPTION' | 'UPDATE_SUBSCRIPTION_GROUP';
};

export type SubscriptionGroupStatusReply = {
  /** "success" when the status could be read. */
  message: string;
  /** By the user's id. */
  status: Record<string, 'Subscribed' | 'Unsubscribed'>;
};

export type CommunicationRequest = {
  comm_type_unhashed: string;
  idempotency_key: string;
  user_id: string;
};
export type CommunicationStatusReply = { status: string };
export type VerifyCommBody = CommunicationRequest & { response: 'APPROVE' | 'DENY' };
export type VerifyCommReply = { status: 'APPROVED' | 'DENIED' | 'EXPIRED' };
