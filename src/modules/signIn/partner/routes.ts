/*
 * Types the params of the partner sign-in routes, where the link's query travels as one unparsed
 * string that screens parse themselves.
 */
import type { Partner } from '@/core/products/partner';

export type PartnerLeadLink = {
  partner: Partner;
  productIntent: string[];
  /** The link's whole query. */
  additionalSearchParams: string;
};

export type PartnerSignInRoutes = {
  OAuthCallback: PartnerLeadLink;
  PosLoanOAuthCallback: PartnerLeadLink & { loanAmount?: string };
  IncompleteOnboardingOauthError: undefined;
};
