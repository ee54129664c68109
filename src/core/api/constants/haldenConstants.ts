import { HALDEN_CRYPTO_CACHE_TAGS } from './haldenCryptoTags';
import { HALDEN_INVEST_CACHE_TAGS } from './haldenInvestTags';
import { HALDEN_PAY_LATER_CACHE_TAGS } from './haldenPayLaterTags';

/** Paths and tag names of the Halden services. */
export const CONSTANTS_BASE_URL = 'constants/v1';
export const USER_FEATURES_BASE_URL = 'user-features';
export const USER_FEATURES_BASE_VERSION = 'v1';
export const INVEST_HALDEN_BASE_URL = 'invest/v1';
export const MILESTONES_BASE_URL = 'milestones';
export const MARKET_DATA_BASE_URL = 'market-data';
export const MARKET_DATA_BASE_VERSION = 'v1';
export const POS_LOAN_BASE_URL = 'posloan/v1';
export const PAYMENTS_BASE_URL = 'payments';
export const WALLET_BASE_URL = 'wallet';
export const TAMLO_BASE_URL = 'tamlo';
export const CREDIT_SCORE_APPLICATION_BASE_URL = 'credit-score/v1/applications';
export const DEALS_BASE_URL = 'deals';
export const BANK_COMPARISON_BASE_URL = 'bank-comparison/v1';

/** The partner's discount card for its staff, which pays nothing and so stays out of card lists. */
export const ASSOCIATE_DISCOUNT_CARD = 'ASSOCIATE_DISCOUNT_CARD';

export const HALDEN_MILESTONES = 'HaldenMilestones';
export const HALDEN_REWARDS_CAMPAIGNS_TAG = 'HaldenRewardsCampaigns';
export const HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG = 'HaldenWalletDeviceSources';
export const HALDEN_WALLET_DEFAULT_CARD_CACHE_TAG = 'HaldenWalletDefaultCard';
export const HALDEN_WALLET_PAYMENTS_CACHE_TAG = 'HaldenWalletPayments';
export const HALDEN_WIRELESS_CACHE_TAG = 'HaldenWireless';
export const HALDEN_MARKET_DATA_TAG = 'HaldenMarketData';
export const HALDEN_FINANCIAL_DEVICES_TAG = 'HaldenFinancialDevices';
export const HALDEN_ENROLLMENTS_CACHE_TAG = 'HaldenEnrollments';
export const HALDEN_CREDIT_SCORE_APPLICATIONS_CACHE_TAG = 'HaldenCreditScoreApplications';
export const HALDEN_CREDIT_CARD_CARDS_CACHE_TAG = 'HaldenCreditCardCards';
export const HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG = 'HaldenCreditCardAccount';

export const CACHE_TAGS = [
  HALDEN_MILESTONES,
  HALDEN_REWARDS_CAMPAIGNS_TAG,
  HALDEN_WALLET_DEVICE_SOURCES_CACHE_TAG,
  HALDEN_WALLET_DEFAULT_CARD_CACHE_TAG,
  HALDEN_WALLET_PAYMENTS_CACHE_TAG,
  HALDEN_WIRELESS_CACHE_TAG,
  HALDEN_MARKET_DATA_TAG,
  HALDEN_FINANCIAL_DEVICES_TAG,
  HALDEN_ENROLLMENTS_CACHE_TAG,
  HALDEN_CREDIT_SCORE_APPLICATIONS_CACHE_TAG,
  HALDEN_CREDIT_CARD_CARDS_CACHE_TAG,
  HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
  ...HALDEN_CRYPTO_CACHE_TAGS,
  ...HALDEN_INVEST_CACHE_TAGS,
  ...HALDEN_PAY_LATER_CACHE_TAGS,
] as const;
