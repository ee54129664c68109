/** Where chats begin and are looked up, on the Halden services. */
export const INTERACTIONS_URL = 'customer-service/v1/interactions';

export const SUPPORT_CHAT_PRODUCT_TYPES = [
  'CREDIT_CARD',
  'DDA',
  'INVEST',
  'LOAN',
  'VANTU_PARTNER_POS_LOAN',
  'VANTU_WALLET',
  'WIRELESS_PLAN',
  'CRYPTO',
  'CREWLINE',
] as const;

/** What a chat may be about. */
export type ChatProductType = (typeof SUPPORT_CHAT_PRODUCT_TYPES)[number];

export type InteractionState = 'INITIALIZED' | 'CONNECTED' | 'DISCONNECTED';

/** A chat as the back end keeps it. */
export type Interaction = {
  state: InteractionState;
  product_type?: ChatProductType;
  product_id?: string;
  /** ISO date-time; there once an agent has joined. */
  connected_to_agent_timestamp?: string;
};

export type InteractionRequest = {
  /** The place in the app that the customer came from. */
  chat_origin: string;
  display_name: string;
  product_type?: ChatProductType;
  product_id?: string;
};

export type CreateInteractionRequest = InteractionRequest & {
  token_type: 'PARTICIPANT_TOKEN';
  client_type: 'RN_WEB' | 'RN_MOBILE';
  device_id: string;
  app_version: string;
};

/** The customer's seat in a chat. A chat that is still open is given again. */
export type ChatParticipant = {
  /** The chat's own id, also called the interaction id. */
  contact_id: string;
  /** Opens the in-house chat. */
  participant_token?: string;
  /** Opens the pay-later chat, without any further credential. */
  websocket_url?: string;
  product_type?: ChatProductType;
  product_id?: string;
  /** False when a chat about another product is open, which comes instead. */
  is_requested_product_type: boolean;
  /** The card issuer's own id of the conversation, and two texts that its agents' side sends. */
  partner_interaction_id?: string;
  cc_agent_connected_message?: string;
  cc_agent_waiting_message?: string;
};

export type UpdateInteractionRequest = {
  interaction_id: string;
  state: 'CONNECTED' | 'DISCONNECTED';
  partner_interaction_id?: string;
};

/** More signs in one message are refused. */
export const LONGEST_MESSAGE = 1024;

/** What the participant service gives for a participant token. */
export type ChatConnection = {
  Websocket?: { Url?: string };
  ConnectionCredentials?: { ConnectionToken?: string };
};

/** One entry of an in-house chat, as the transcript and the socket deliver it. */
export type TranscriptItem = {
  Id: string;
  Type: string;
  ContentType: string;
  /** The text, or for interactive messages a JSON document. */
  Content?: string;
  ParticipantRole?: string;
  DisplayName?: string;
  /** ISO date-time. */
  AbsoluteTime: string;
};

export type TranscriptPage = { Transcript: TranscriptItem[]; NextToken?: string };

type PayLaterEntry<Type extends string, Payload> = {
  id: string;
  type: Type;
  participant_role: string;
  /** ISO date-time. */
  created_at: string;
  payload: Payload;
};

/** One entry of a pay-later chat, as its transcript and its socket deliver it. */
export type PayLaterChatMessage =
  | PayLaterEntry<'MESSAGE', { content: string }>
  | PayLaterEntry<
      'ACTION',
      { action_type: string; action_id: string; action_label: string; product_id: string }
    >
  | PayLaterEntry<'LINK_MESSAGE', { link: string; link_type: string; label: string }>
  | PayLaterEntry<'ATTACHMENT', { attachment_id: string; attachment_state: string }>
  | PayLaterEntry<
      'UPDATE_EVENT',
      { update_type: 'ROUTED_TO_AGENT' | 'CONNECTED_TO_AGENT' | 'CHAT_ENDED' }
    >
  | PayLaterEntry<'TYPING', Record<string, never>>;

export type PayLaterTranscriptPage = {
  messages: PayLaterChatMessage[];
  pagination_token?: string;
};

/** What the pay-later chat answers, below the customer service's address. */
export const PAY_LATER_CHAT_PATHS = {
  MESSAGES: '/interactions/:interactionId/messages',
  CHAT_URL: '/interactions/:interactionId/chat-url',
  ESCALATION: '/interactions/:interactionId/escalation',
  UPLOADS: '/interactions/:interactionId/uploads',
  SUPPORT_ACTIONS: '/support-actions',
} as const;

export type SupportActionRequest = { product_id: string; action: string; return_screen: string };
export type SupportActionReply = { url: string; redirect_url: string };

export type UploadRequest = { interaction_id: string; content_type: string; file_name: string };
