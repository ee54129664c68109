/*
 * Holds the patterns and fixed paths by which links are recognised, and from which their ids and
 * queries are read. Paths are written without a leading slash, so a link has to lose its slash
 * before it is tested. The patterns are anchored at both ends where they are built by the two
 * helpers, so a longer path doesn't match a shorter one's pattern. None has the global flag, so
 * test and exec keep no position between calls and the patterns can be shared.
 */
import { MAGIC_LINK_PATH, PASSCODE_RESET_LINK_PATH } from '@/domain/authUser/endpoints';

/** A link at exactly this path. The one group holds its query, where it has one. */
const at = (path: string) => new RegExp(`^${path}/?(?:\\?(.*))?$`, 's');
/** The same with the query in a group of that name. */
const atWithQuery = (path: string) => new RegExp(`^${path}/?(?:\\?(?<query>.*))?$`, 's');

// For customers who are signed in.
export const PAY_LATER_DEEP_LINK_REGEX = /^link\/pay-later\/(.+)$/;
/**
 * PAY_LATER_DEEP_LINK_REGEX matches these links as well, so this one has to be tried first. The
 * group runs to the end of the link: for link/pay-later/barcode/b7?x=1 it holds b7?x=1, and the
 * query must still be cut off.
 */
export const PAY_LATER_BARCODE_DEEP_LINK_REGEX = /^link\/pay-later\/barcode\/(.+)$/;
/**
 * Also covered by PAY_LATER_DEEP_LINK_REGEX, which would take purchase-power for a loan id if it
 * were asked first.
 */
export const PAY_LATER_PURCHASE_POWER_DEEP_LINK_REGEX = at('link/pay-later/purchase-power');
/**
 * Group 1 is the pocket id, group 2 is the word repayment or undefined. Any other second segment
 * makes the whole match fail.
 */
export const POS_LOAN_POCKET_DETAILS_PAYMENT_DEEP_LINK_REGEX =
  /^link\/loan\/([^/?]+)(?:\/(repayment))?\/?(?:\?.*)?$/;
export const POCKET_DETAIL_DEEP_LINK_REGEX = /^link\/pocket\/([^/?]+)\/?(?:\?.*)?$/;
/**
 * The groups are pocket, transaction id, sequence number and type:
 * link/transaction/spend/t1/2/CARD gives spend, t1, 2 and CARD. Only digits pass as the third, so
 * it can be turned into a number without a check for NaN.
 */
export const TRANSACTION_DETAIL_DEEP_LINK_REGEX =
  /^link\/transaction\/([^/?]+)\/([^/?]+)\/(\d+)\/([^/?]+)\/?(?:\?.*)?$/;
export const SUPPORT_CHAT_DEEP_LINK_REGEX = /^link\/support-chat\/([^/?]+)\/?(?:\?.*)?$/;

/**
 * The query group is undefined for link/points/power-up, but an empty string when a bare question
 * mark follows. Code that reads it has to cope with both.
 */
export const CAMPAIGN_POWER_UP_DEEP_LINK_REGEX = at('link/points/power-up');
export const CAMPAIGN_TILE_SHEET_CONTEXT_DEEP_LINK_REGEX = at('link/points/campaign-sheet');
export const CAMPAIGN_INTERSTITIAL_CONTEXT_DEEP_LINK_REGEX = at('link/points/campaign');
export const REWARDS_UPSIDE_OFFER_CONTEXT_DEEP_LINK_REGEX = at('link/rewards/upside-offer');
export const REWARDS_TILE_SHEET_CONTEXT_DEEP_LINK_REGEX = at('link/rewards/tile-sheet');
export const REWARDS_TILE_CONTEXT_DEEP_LINK_REGEX = at('link/rewards/tile');
export const REWARDS_VANTU_TAP_CONTEXT_DEEP_LINK_REGEX = at('link/rewards/tap');

export const TRANSFER_MONEY_LINK_REGEX = at('link/banking/transfer-money');
export const ADD_MONEY_LINK_REGEX = at('link/banking/add-money');
/**
 * The reminder path below begins with this one, yet neither pattern matches the other's link, so
 * their order doesn't matter.
 */
export const BANKING_REFER_A_FRIEND_DEEP_LINK_REGEX = at('link/banking/refer-a-friend');
export const BANKING_REFER_A_FRIEND_REMINDER_DEEP_LINK_REGEX = at(
  'link/banking/refer-a-friend/reminder',
);
export const RETAIL_PATH_TO_YES_DEEP_LINK_REGEX = at('link/banking/path-to-yes');

export const CREDIT_BUILDER_MANUAL_PAYMENT = at('link/credit-builder/payment');
export const CREDIT_BUILDER_GET_STARTED_REGEX = at('link/credit-builder/get-started');
export const CREDIT_SCORE_REGEX = at('link/credit-score');
export const CREDIT_SCORE_INCREASE_DEEP_LINK_REGEX = at('link/credit-score/increase');
/**
 * Group 2 includes its slash: it is /new-account or undefined, which makes it a yes-or-no answer
 * more than a name.
 */
export const CREDIT_SCORE_FACTORS_NEW_ACCOUNT_DEEPLINK_REGEX =
  /^link\/credit-score\/factors\/([^/?]+)(\/new-account)?\/?(?:\?.*)?$/;
/**
 * The alternatives don't capture, so the query stays in group 1 as with the other patterns. A
 * plain pair of brackets would move it to group 2.
 */
export const CREDIT_INSIGHTS_CROSS_SELL_REGEX = at('link/credit-score/(?:cross-sell|get-started)');
export const CREDIT_CARD_CROSS_SELL_DEEP_LINK_REGEX = at('link/credit-card/cross-sell');

// For everybody else.
export const MAGIC_LINK_STEP_UP_REGEX = at(MAGIC_LINK_PATH);
/**
 * The imported path becomes part of the pattern as it is, so a special character in it would act
 * as regex syntax.
 */
export const AUTH_RESET_PASSCODE_WITH_TOKEN_REGEX = at(PASSCODE_RESET_LINK_PATH);
export const OAUTH_DEEP_LINK_REGEX = at('link/oauth/authorize');
export const PARTNER_LEAD_OAUTH_CALLBACK_DEEP_LINK_REGEX = at('link/partner-lead/callback');
export const PREQUAL_POS_LOAN_OAUTH_CALLBACK_DEEP_LINK_REGEX = at('link/pos-loan/prequal/callback');

export const ONBOARDING_DEEP_LINK_REGEX = at('link/onboarding');
export const WEB_ONLY_ONBOARDING_DEEP_LINK_REGEX = at('link/web/sign-up');
export const WEB_RETAIL_LINK_CARD_ONBOARDING_DEEP_LINK_REGEX = at('link/onboarding/activate-card');
export const WEB_SLIM_ONLY_ONBOARDING_DEEP_LINK_REGEX = at('link/web/onboarding');
export const WEB_ONLY_VANTU_CASH_AUTOLINKED_ACCOUNT_LINK_REGEX = at('link/web/linked-account');
export const WEB_ONLY_REFER_A_FRIEND_DEEP_LINK_REGEX = at('link/refer-a-friend');

export const TAMLO_ONBOARDING_DEEP_LINK_REGEX = at('link/wallet/onboarding');
export const TAMLO_V2_ONBOARDING_DEEP_LINK_REGEX = at('link/wallet/v2/onboarding');
/**
 * The query can be read as groups.query here, and still as group 1, since named groups are
 * numbered too.
 */
export const TAMLO_DEEP_LINK_REGEX = atWithQuery('link/wallet/checkout');
export const TAMLO_MANAGE_DEEP_LINK_REGEX = atWithQuery('link/wallet/checkout/manage');
export const TAMLO_V2_DEEP_LINK_REGEX = at('link/wallet/v2/checkout');
export const TAMLO_V2_MANAGE_DEEP_LINK_REGEX = at('link/wallet/v2/checkout/manage');
export const TAMLO_LATEST_DEAL_DEEP_LINK_REGEX = at('link/wallet/latest-deal');

export const CREDIT_INSIGHTS_CS_DEEP_LINK_REGEX = atWithQuery('link/credit-score/onboarding');
export const CREDIT_CARD_ONBOARDING_DEEP_LINK_REGEX = at('link/credit-card/onboarding');
export const WEB_ONLY_CREDIT_CARD_ONBOARDING_DEEP_LINK_REGEX = at('link/web/credit-card');
export const WEB_ONLY_CREDIT_CARD_ECOM_ONBOARDING_DEEP_LINK_REGEX = at(
  'link/web/credit-card/checkout',
);

/** Whoever follows such a link starts with the phone number, and finds the link's screen after it. */
export const BYPASS_WELCOME_DEEP_LINK_REGEX = /^[^?]+\?(?:.*&)?bypassWelcome(?:[=&]|$)/s;

/**
 * From here on these are plain strings, not patterns, and allow for no query or closing slash by
 * themselves. Compare them whole: link/cash-advance is also the beginning of
 * link/cash-advance/activity.
 */
export const AUTHENTICATED_RETAIL_CARD_DEEP_LINK = 'link/banking/add-store-card';
export const RETURN_FROM_BANK_LINK = 'link/banking/return-from-bank';
export const BILL_PAY_PROMO_LINK = 'link/banking/billpay/promo';
export const CASH_ADVANCE_ACTIVITY_LINK = 'link/cash-advance/activity';
export const CASH_ADVANCE_FTUX_LINK = 'link/cash-advance';
export const GLOBAL_TRANSFER_COUNTRY_SELECT_LINK = 'link/global-transfer/countries';
export const GLOBAL_TRANSFER_ONBOARDING_LINK = 'link/global-transfer/onboarding';
export const GLOBAL_TRANSFER_PROMO_LINK = 'link/global-transfer/promo';

/** Stand in the path of a support chat that concerns no product. */
export const SUPPORT_CHAT_PRODUCT_EMPTY_PRODUCT_TYPE = 'no-product';
export const SUPPORT_CHAT_PRODUCT_EMPTY_PRODUCT_ID = 'no-id';
