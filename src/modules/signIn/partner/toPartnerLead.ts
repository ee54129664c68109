/*
 * Maps a partner link's query, together with the partner, the products and the campaign, to the
 * lead that is submitted to the back end.
 */
import type { PartnerLead } from '@/core/authUser/partnerSignUpTypes';
import {
  CODE_QUERY_PARAM_KEY,
  CONTEXT_QUERY_PARAM_KEY,
  SHARE_PROFILE_QUERY_PARAM_KEY,
  SHOPPER_OAUTH_PARTNER_APP_VERSION_QUERY_PARAM_KEY,
  SIGNATURE_QUERY_PARAM_KEY,
  TIMESTAMP_QUERY_PARAM_KEY,
  TRANSACTION_ID_QUERY_PARAM_KEY,
} from '@/core/links/queryParamKeys';
import type { PartnerLeadLink } from './routes';

type Handover = Pick<PartnerLeadLink, 'partner' | 'productIntent'> & {
  /** Of the link that the partner sent the customer with. */
  query: URLSearchParams;
  metadata: Record<string, string>;
};

/**
 * Compared exactly, so "Y" or "yes" doesn't share the profile, and neither does a missing key.
 */
const AGREED = 'y';

export function toPartnerLead({ partner, productIntent, query, metadata }: Handover): PartnerLead {
  // Turns an empty value into undefined like a missing one. Fields with ?? '' are then sent empty,
  // while the others stay undefined.
  const read = (key: string) => query.get(key) || undefined;
  return {
    auth_token: read(CODE_QUERY_PARAM_KEY),
    product_types: productIntent,
    partner_id: partner,
    signature: read(SIGNATURE_QUERY_PARAM_KEY) ?? '',
    timestamp: read(TIMESTAMP_QUERY_PARAM_KEY) ?? '',
    shopper_context: read(CONTEXT_QUERY_PARAM_KEY),
    share_profile: read(SHARE_PROFILE_QUERY_PARAM_KEY) === AGREED,
    transaction_id: read(TRANSACTION_ID_QUERY_PARAM_KEY) ?? '',
    partner_app_version: read(SHOPPER_OAUTH_PARTNER_APP_VERSION_QUERY_PARAM_KEY),
    metadata,
  };
}
