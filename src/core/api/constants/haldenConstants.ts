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
export const HALDEN_OFFERS_TAG = 'HaldenOffers';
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
/** Lists of transactions, which are read anew with the one before. */
export const HALDEN_CREDIT_CARD_ACTIVITY_CACHE_TAG = 'HaldenCreditCardActivity';
export const HALDEN_CASH_ADVANCE_CACHE_TAG = 'HaldenCashAdvance';
export const HALDEN_CREWLINE_CACHE_TAG = 'HaldenCrewline';

export const INVEST_ORDER_CACHE_TAG = 'InvestOrder';
export const INVEST_ORDERS_CACHE_TAG = 'InvestOrders';
export const INVEST_RECURRING_ORDER_CACHE_TAG = 'InvestRecurringOrder';
export const INVEST_RECURRING_ORDERS_CACHE_TAG = 'InvestRecurringOrders';
export const INVEST_TRANSACTIONS_CACHE_TAG = 'InvestTransactions';
export const INVEST_STATEMENTS_CACHE_TAG = 'InvestStatements';
export const INVEST_PORTFOLIO_CACHE_TAG = 'InvestPortfolio';
export const INVEST_ACCOUNT_CACHE_TAG = 'InvestAccount';
export const INVEST_TRUSTED_CONTACT_CACHE_TAG = 'InvestTrustedContact';
export const INVEST_BENEFICIARIES_CACHE_TAG = 'InvestBeneficiaries';
export const INVEST_PROFILE_ACCOUNT_CACHE_TAG = 'InvestProfileAccount';
export const INVEST_PERFORMANCE_CACHE_TAG = 'InvestPerformance';
export const INVEST_WATCHLIST_CACHE_TAG = 'InvestWatchlist';

export const HALDEN_INVEST_CACHE_TAGS = [
  INVEST_ORDER_CACHE_TAG,
  INVEST_ORDERS_CACHE_TAG,
  INVEST_RECURRING_ORDER_CACHE_TAG,
  INVEST_RECURRING_ORDERS_CACHE_TAG,
  INVEST_TRANSACTIONS_CACHE_TAG,
  INVEST_ACCOUNT_CACHE_TAG,
  INVEST_TRUSTED_CONTACT_CACHE_TAG,
  INVEST_BENEFICIARIES_CACHE_TAG,
  INVEST_STATEMENTS_CACHE_TAG,
  INVEST_PERFORMANCE_CACHE_TAG,
  INVEST_PROFILE_ACCOUNT_CACHE_TAG,
  INVEST_WATCHLIST_CACHE_TAG,
  INVEST_PORTFOLIO_CACHE_TAG,
] as const;

export const HALDEN_CRYPTO_APPLICATION_CACHE_TAG = 'HaldenCryptoApplications';
export const HALDEN_CRYPTO_ORDERS_TAG = 'HaldenCryptoOrders';
export const HALDEN_CRYPTO_PORTFOLIO_TAG = 'HaldenCryptoPortfolio';
export const HALDEN_CRYPTO_RECURRING_ORDERS_CACHE_TAG = 'HaldenCryptoRecurringOrders';

export const HALDEN_CRYPTO_CACHE_TAGS = [
  HALDEN_CRYPTO_APPLICATION_CACHE_TAG,
  HALDEN_CRYPTO_ORDERS_TAG,
  HALDEN_CRYPTO_PORTFOLIO_TAG,
  HALDEN_CRYPTO_RECURRING_ORDERS_CACHE_TAG,
] as const;

export const HALDEN_PAY_LATER_ACCOUNT_SUMMARY_CACHE_TAG = 'HaldenPayLaterAccountSummary';
export const HALDEN_PAY_LATER_LOAN_CACHE_TAG = 'HaldenPayLaterLoan';
export const HALDEN_PAY_LATER_LOANS_OVERVIEW_CACHE_TAG = 'HaldenPayLaterLoansOverview';
export const HALDEN_PAY_LATER_SETTLEMENT_OPTIONS_CACHE_TAG = 'HaldenPayLaterSettlementOptions';
export const HALDEN_PAY_LATER_PURCHASE_POWER_CACHE_TAG = 'HaldenPayLaterPurchasePower';
/** Of an application, by its id. */
export const HALDEN_POS_LOAN_PAYMENT_METHODS_CACHE_TAG = 'HaldenPosLoanPaymentMethods';

export const HALDEN_PAY_LATER_CACHE_TAGS = [
  HALDEN_PAY_LATER_ACCOUNT_SUMMARY_CACHE_TAG,
  HALDEN_PAY_LATER_LOAN_CACHE_TAG,
  HALDEN_PAY_LATER_LOANS_OVERVIEW_CACHE_TAG,
  HALDEN_PAY_LATER_SETTLEMENT_OPTIONS_CACHE_TAG,
  HALDEN_PAY_LATER_PURCHASE_POWER_CACHE_TAG,
  HALDEN_POS_LOAN_PAYMENT_METHODS_CACHE_TAG,
] as const;

export const CACHE_TAGS = [
  HALDEN_MILESTONES,
  HALDEN_REWARDS_CAMPAIGNS_TAG,
  HALDEN_OFFERS_TAG,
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
  HALDEN_CREDIT_CARD_ACTIVITY_CACHE_TAG,
  HALDEN_CASH_ADVANCE_CACHE_TAG,
  HALDEN_CREWLINE_CACHE_TAG,
  ...HALDEN_CRYPTO_CACHE_TAGS,
  ...HALDEN_INVEST_CACHE_TAGS,
  ...HALDEN_PAY_LATER_CACHE_TAGS,
] as const;
export type HaldenTag = (typeof CACHE_TAGS)[number];
