/** Under what links carry what partners and other services hand over. */
export const PARTNER_QUERY_PARAM_KEY = 'partner';
export const PARTNER_CHANNEL_QUERY_PARAM_KEY = 'partnerChannel';
export const PARTNER_RETURN_URL_QUERY_PARAM_KEY = 'returnUrl';
export const GROVANE_GUEST_SHOPPER_QUERY_PARAM_KEY = 'isGuest';
export const PRODUCT_INTENT_QUERY_PARAM_KEY = 'productIntent';
export const PRODUCT_TYPE_QUERY_PARAM_KEY = 'productType';
export const PRODUCT_QUERY_PARAM_KEY = 'product';
export const CONSENT_ID_QUERY_PARAM_KEY = 'consentId';
export const PHONE_NUMBER_QUERY_PARAM_KEY = 'phoneNumber';
export const APPLICATION_LEAD_ID_QUERY_PARAM_KEY = 'leadId';
export const PARTNER_APP_VERSION_QUERY_PARAM_KEY = 'partnerAppVersion';
export const GROVANE_APP_VERSION_QUERY_PARAM_KEY = 'grovaneAppVersion';
export const POS_LOAN_ID_QUERY_PARAM_KEY = 'loanId';
export const LOAN_AMOUNT_QUERY_PARAM_KEY = 'loanAmount';
export const POS_LOAN_SHOPPER_CONTEXT_KEY = 'shopperContext';
export const PAY_LATER_SHOPPER_CONTEXT_KEY = 'payLaterContext';
export const CODE_QUERY_PARAM_KEY = 'code';
export const SHARE_PROFILE_QUERY_PARAM_KEY = 'shareProfile';
export const TRANSACTION_ID_QUERY_PARAM_KEY = 'transactionId';
export const PAID_MEDIA_QUERY_PARAM_KEY = 'paidMedia';
export const SOURCE_QUERY_PARAM_KEY = 'source';
export const CREWLINE_DATA_PARAM_KEY = 'crewlineData';
export const REFERRAL_CODE_QUERY_PARAM_KEY = 'referralCode';
export const REFERRER_CAMPAIGN_ID_QUERY_PARAM_KEY = 'campaignId';

export const CREDIT_CARD_APPLICATION_FLOW = 'applicationFlow';
export const CREDIT_CARD_GRV_CODE = 'grvCode';
export const CREDIT_CARD_GRV_TRANSACTION_ID = 'grvTransactionId';
export const CREDIT_CARD_PARTNER = 'cardPartner';
export const CREDIT_CARD_GRV_QUICKSCREEN_USER_ID = 'quickscreenUserId';
export const CREDIT_CARD_GRV_QUICKSCREEN_SIG = 'quickscreenSig';

/** Read by the screens that a partner's page sends its customers to. */
export const SIGNATURE_QUERY_PARAM_KEY = 'signature';
export const TIMESTAMP_QUERY_PARAM_KEY = 'timestamp';
export const CONTEXT_QUERY_PARAM_KEY = 'context';
export const SHOPPER_OAUTH_PARTNER_APP_VERSION_QUERY_PARAM_KEY = 'partnerAppVersion';
export const COOKIELESS_QUERY_PARAM_KEY = 'cookieless';

export const TOKEN_QUERY_PARAM_KEY = 'token';
export const CLIENT_ID_QUERY_PARAM_KEY = 'client_id';
export const STATE_QUERY_PARAM_KEY = 'state';
