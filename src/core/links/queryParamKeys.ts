/** Under what links carry what partners and other services hand over. */
export const PARTNER_QUERY_PARAM_KEY = 'partner';
export const PRODUCT_TYPE_QUERY_PARAM_KEY = 'productType';
export const CODE_QUERY_PARAM_KEY = 'code';
export const SIGNATURE_QUERY_PARAM_KEY = 'signature';
export const TIMESTAMP_QUERY_PARAM_KEY = 'timestamp';
export const CONTEXT_QUERY_PARAM_KEY = 'context';
export const SHARE_PROFILE_QUERY_PARAM_KEY = 'shareProfile';
export const TRANSACTION_ID_QUERY_PARAM_KEY = 'transactionId';
export const SHOPPER_OAUTH_PARTNER_APP_VERSION_QUERY_PARAM_KEY = 'partnerAppVersion';
export const COOKIELESS_QUERY_PARAM_KEY = 'cookieless';

export const CLIENT_ID_QUERY_PARAM_KEY = 'client_id';
export const STATE_QUERY_PARAM_KEY = 'state';
