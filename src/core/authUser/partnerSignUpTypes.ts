/** What a partner's page hands over with a customer who comes to open an account. */
export type PartnerLead = {
  auth_token?: string;
  product_types: string[];
  partner_id: string;
  signature: string;
  timestamp: string;
  shopper_context?: string;
  share_profile: boolean;
  transaction_id: string;
  partner_app_version?: string;
  /** The campaign fields that have a value. */
  metadata: Record<string, string>;
};

/** The answer to a service that asked for access to the customer's account. */
export type OauthAnswer = {
  status: string;
  state: string;
  client_id: string;
  error: string;
  error_description: string;
  error_uri: string;
};

export type PartnerSignUpCommands = {
  SUBMIT_PARTNER_LEAD_OAUTH_CODE(lead: PartnerLead): { offers: { redirect_url: string }[] };
  OAUTH_ACCEPT(answer: OauthAnswer): { redirect_uri: string };
};
