/*
 * Turns the query of a matched link into typed values for the link routers. The link parsers take
 * the result of a regular-expression match, rebuild the query from its first group and read
 * parameters by key, so a link that didn't match gives the same shape as one without a query.
 * Texts pass through as they came, while partners, and products outside the OAuth links, are held
 * against a list of allowed values. Nothing here dispatches or logs: callers decide what a missing
 * value means.
 */
import * as keys from '@/core/links/queryParamKeys';
import { isPosLoanFlow, isPosLoanFlowV2, Partner } from '@/core/products/partner';
import { ShopperContext } from '@/core/products/partnerContexts';
import { PRODUCT_TYPES, type ProductType } from '@/core/products/productTypes';

/** What matching a link gave. Its one group is the query, if the link has one. */
type LinkMatch = RegExpMatchArray | null;

/**
 * Without a match, or with a group that took no part in it, the query is empty, so parsers needn't
 * check for null. URLSearchParams turns a plus into a space: +1555 reads as 1555 with a space in
 * front unless the plus was written as %2B.
 */
const readQuery = (match: LinkMatch) => new URLSearchParams(match?.[1] ?? '');

/**
 * The keys of Partner, not its values, are what a link is compared with. The cast holds as long as
 * each key is spelled like its value.
 */
const PARTNERS = Object.keys(Partner) as Partner[];
const PRODUCTS: ProductType[] = Object.values(PRODUCT_TYPES);

const PAY_LATER_SHOPPER_CONTEXTS = [
  'POS_LOAN_CATEGORY',
  'POS_LOAN_INSTORE',
  'POS_LOAN_ITEM',
  'VANTU_APP_SPENDING_POWER_CARD',
  'POS_LOAN_TAMLO_WEBSITE',
] as const;

/** A value that says something, and one of those allowed where there are such. */
export function getParamIfValid<Value extends string = string>(
  query: URLSearchParams,
  key: string,
  allowed?: readonly Value[],
): Value | undefined {
  // For a repeated parameter get gives the first, and for a missing one null. Null and the empty
  // text both become undefined, so a key with nothing after its equals sign counts as absent.
  const value = query.get(key) || undefined;
  // The comparison is exact, case included. Without a list any text passes, and the cast then
  // rests on the caller's choice of Value.
  return allowed ? allowed.find((each) => each === value) : (value as Value | undefined);
}

/**
 * Just the text true counts: TRUE, 1 and a missing parameter are all false.
 */
export const getBooleanParamIfValid = (query: URLSearchParams, key: string): boolean =>
  query.get(key) === 'true';

/** A partner brings customers for one product only. */
export function parseProductIntentBasedOnPartner(
  partner?: Partner,
  partnerChannel?: string,
): ProductType | null {
  // The channel alone is enough: one of the second loan flow gives the loan product even when the
  // link has no partner.
  if (isPosLoanFlow(partner) || isPosLoanFlowV2(partnerChannel))
    return PRODUCT_TYPES.VANTU_POS_LOAN;
  // Null tells parseOnboardingUrlParams that no partner decides, so it falls back to the product
  // that the link names.
  return partner ? PRODUCT_TYPES.VANTU_BANKING : null;
}

/**
 * Partner and channel are read ahead of the object because the product depends on both. A link
 * with a known partner outside the loan flows gives VANTU_BANKING, whatever product it names. An
 * unlisted partner is dropped, and the link is then read as one without a partner.
 */
export function parseOnboardingUrlParams(match: LinkMatch) {
  const query = readQuery(match);
  const read = (key: string) => getParamIfValid(query, key);
  const partner = getParamIfValid(query, keys.PARTNER_QUERY_PARAM_KEY, PARTNERS);
  const partnerChannel = read(keys.PARTNER_CHANNEL_QUERY_PARAM_KEY);
  return {
    posLoanId: read(keys.POS_LOAN_ID_QUERY_PARAM_KEY),
    productIntent:
      parseProductIntentBasedOnPartner(partner, partnerChannel) ??
      getParamIfValid(query, keys.PRODUCT_INTENT_QUERY_PARAM_KEY, PRODUCTS),
    partner,
    partnerChannel,
    consentId: read(keys.CONSENT_ID_QUERY_PARAM_KEY),
    incomingPhoneNumber: read(keys.PHONE_NUMBER_QUERY_PARAM_KEY),
    applicationLeadId: read(keys.APPLICATION_LEAD_ID_QUERY_PARAM_KEY),
    partnerContext: partner === Partner.GROVANE_SHOPPER ? shopperContextOf(query) : null,
    loanAmount: read(keys.LOAN_AMOUNT_QUERY_PARAM_KEY),
    shopperContext: read(keys.POS_LOAN_SHOPPER_CONTEXT_KEY),
    payLaterShopperContext: getParamIfValid(
      query,
      keys.PAY_LATER_SHOPPER_CONTEXT_KEY,
      PAY_LATER_SHOPPER_CONTEXTS,
    ),
    partnerOnboardingReturnUrl: read(keys.PARTNER_RETURN_URL_QUERY_PARAM_KEY),
    partnerAppVersion: read(keys.PARTNER_APP_VERSION_QUERY_PARAM_KEY),
    grovaneAppVersion: read(keys.GROVANE_APP_VERSION_QUERY_PARAM_KEY),
    auth_code: read(keys.CODE_QUERY_PARAM_KEY),
    shareProfile: read(keys.SHARE_PROFILE_QUERY_PARAM_KEY),
    transactionId: read(keys.TRANSACTION_ID_QUERY_PARAM_KEY),
    isInPaidMedia: getBooleanParamIfValid(query, keys.PAID_MEDIA_QUERY_PARAM_KEY),
  };
}

/**
 * Anything but true under its key, a missing parameter included, means a shopper who is logged in.
 */
const shopperContextOf = (query: URLSearchParams) =>
  getBooleanParamIfValid(query, keys.GROVANE_GUEST_SHOPPER_QUERY_PARAM_KEY)
    ? ShopperContext.GUEST_SHOPPER
    : ShopperContext.LOGGED_IN;

/**
 * The product has another key here than in parseOnboardingUrlParams and keeps its raw text, so a
 * caller can log the wrong value it got.
 */
export function parseOAuthUrlParams(match: LinkMatch) {
  const query = readQuery(match);
  return {
    /** Unchecked: whoever follows the link compares it. */
    productIntent: getParamIfValid(query, keys.PRODUCT_TYPE_QUERY_PARAM_KEY),
    partner: getParamIfValid(query, keys.PARTNER_QUERY_PARAM_KEY, PARTNERS),
  };
}

export const parsePrequalPosLoanOAuthUrlParams = (match: LinkMatch) => ({
  ...parseOAuthUrlParams(match),
  loanAmount: getParamIfValid(readQuery(match), keys.LOAN_AMOUNT_QUERY_PARAM_KEY),
});

/**
 * An unlisted product comes out as undefined, the same as a missing one, so callers can't tell the
 * two apart.
 */
export function parseReferAFriendUrlParams(match: LinkMatch) {
  const query = readQuery(match);
  return {
    productIntent: getParamIfValid(query, keys.PRODUCT_QUERY_PARAM_KEY, PRODUCTS),
    referralCode: getParamIfValid(query, keys.REFERRAL_CODE_QUERY_PARAM_KEY),
    campaignId: getParamIfValid(query, keys.REFERRER_CAMPAIGN_ID_QUERY_PARAM_KEY),
  };
}

export function parseCreditCardOnboardingUrlParams(match: LinkMatch) {
  const query = readQuery(match);
  const read = (key: string) => getParamIfValid(query, key);
  return {
    creditCardApplicationFlow: read(keys.CREDIT_CARD_APPLICATION_FLOW),
    creditCardGRVCode: read(keys.CREDIT_CARD_GRV_CODE),
    creditCardGRVTransactionId: read(keys.CREDIT_CARD_GRV_TRANSACTION_ID),
    creditCardPartner: read(keys.CREDIT_CARD_PARTNER),
    creditCardQuickscreenUserId: read(keys.CREDIT_CARD_GRV_QUICKSCREEN_USER_ID),
    creditCardQuickscreenSig: read(keys.CREDIT_CARD_GRV_QUICKSCREEN_SIG),
  };
}

export function parseEcommUrlParams(match: LinkMatch) {
  const query = readQuery(match);
  return {
    source: getParamIfValid(query, keys.SOURCE_QUERY_PARAM_KEY),
    code: getParamIfValid(query, keys.CODE_QUERY_PARAM_KEY),
    transactionId: getParamIfValid(query, keys.TRANSACTION_ID_QUERY_PARAM_KEY),
    crewlineData: getParamIfValid(query, keys.CREWLINE_DATA_PARAM_KEY),
  };
}
