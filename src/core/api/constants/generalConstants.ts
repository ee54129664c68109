/** Paths and tag names of the general back end. */
export const POST = 'POST';
export const COMMAND = 'command';

export const BANKING_BASE_URL = 'banking';
export const ONBOARDING_BASE_URL = 'onboarding';
export const CREDIT_INSIGHTS_BASE_URL = 'creditinsights';
export const COMMS_BASE_URL = 'comms';
export const RISK_BASE_URL = 'risk';
export const PROFILE_BASE_URL = 'profile';
export const TC_BASE_URL = 'termsandconditions';

/** How long the back end needs before its queries show what a command changed. */
export const TRANSFER_POST_CREATE_DELAY_MS = 1500;
/** When what a command has changed is read anew, counted from its yes. Most books have followed early, slow ones late. */
export const READ_ON_AFTER_MS = { early: [1500, 4000], late: [10_000, 25_000] };
/** Seconds after which a home card that appears again asks for fresh data. */
export const DEFAULT_L1_CACHE_DURATION = 30;
/** Seconds after which a screen that needs the shared constants asks for them again. */
export const DEFAULT_CONSTANTS_CACHE_DURATION = 3600;
export const BANKING_TRANSACTION_FETCH_LIMIT = 25;
export const MAX_QUERY_RETRY = 3;

/** Form field under which token requests carry the device fingerprint. */
export const SOCURE_DEVICE_SESSION_ID = 'device_session_id';

export const BANKING_MONEY_MOVEMENT_STEP_UP_VERIFICATION_TYPE = {
  SMS: 'SMS',
  LAST_FOUR_SSN: 'LAST_FOUR_SSN',
  OTP: 'OTP',
} as const;

export const BANKING_ENROLLMENT_SENSITIVE_ENDPOINT = 'BankingEnrollmentSensitiveEndpoint';
export const BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG = 'BankingPocketsAndTransactions';
/** What tells of transactions, and is read anew with the one before: either may follow later than the other. */
export const BANKING_ACTIVITY_CACHE_TAG = 'BankingActivity';
export const BANKING_CASH_FLOW_CACHE_TAG = 'BankingCashFlow';
export const BANKING_CARDS_CACHE_TAG = 'BankingCards';
export const BANKING_USER_CACHE_TAG = 'BankingUser';
export const BANKING_USER_CONTACTS_CACHE_TAG = 'BankingUserContacts';
export const BANKING_LINKED_ACCOUNTS_CACHE_TAG = 'BankingLinkedAccounts';
export const BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG = 'BankingWalletDeviceSources';
export const BANKING_USER_VANTU_TO_VANTU_LIMITS_CACHE_TAG = 'BankingUserVantuToVantuLimits';
export const BANKING_USER_DEBIT_OCT_LIMITS_CACHE_TAG = 'BankingUserDebitOctLimits';
export const BANKING_START_GLOBAL_TRANSFER_CACHE_TAG = 'BankingStartGlobalTransfer';
export const IN_APP_SPENDING_POWER_CACHE_TAG = 'InAppSpendingPower';
export const DDA_PARTNER_BANK_CACHE_TAG = 'DdaPartnerBank';
export const USER_CHECKLIST_CACHE_TAG = 'UserChecklist';
export const ENROLLMENTS_CACHE_TAG = 'Enrollments';
export const ONBOARDING_CONSENT_CACHE_TAG = 'OnboardingConsent';
export const ONBOARDING_WHO_AM_I_CACHE_TAG = 'OnboardingWhoAmI';
export const AUTHENTICATION_USER_CACHE_TAG = 'AuthenticationUser';
export const CREDIT_INSIGHTS_CACHE_TAG = 'CreditInsights';
export const BANKING_DOCUMENTS_CACHE_TAG = 'BankingDocuments';

export const CACHE_TAGS = [
  BANKING_ENROLLMENT_SENSITIVE_ENDPOINT,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_ACTIVITY_CACHE_TAG,
  BANKING_CASH_FLOW_CACHE_TAG,
  BANKING_CARDS_CACHE_TAG,
  BANKING_USER_CACHE_TAG,
  BANKING_USER_CONTACTS_CACHE_TAG,
  BANKING_LINKED_ACCOUNTS_CACHE_TAG,
  BANKING_WALLET_DEVICE_SOURCES_CACHE_TAG,
  BANKING_USER_VANTU_TO_VANTU_LIMITS_CACHE_TAG,
  BANKING_USER_DEBIT_OCT_LIMITS_CACHE_TAG,
  BANKING_START_GLOBAL_TRANSFER_CACHE_TAG,
  IN_APP_SPENDING_POWER_CACHE_TAG,
  DDA_PARTNER_BANK_CACHE_TAG,
  USER_CHECKLIST_CACHE_TAG,
  ENROLLMENTS_CACHE_TAG,
  ONBOARDING_CONSENT_CACHE_TAG,
  ONBOARDING_WHO_AM_I_CACHE_TAG,
  AUTHENTICATION_USER_CACHE_TAG,
  CREDIT_INSIGHTS_CACHE_TAG,
  BANKING_DOCUMENTS_CACHE_TAG,
] as const;
export type VantuTag = (typeof CACHE_TAGS)[number];

/**
 * In place of tags, for what is never read anew by itself: what stays the same, such as a text or what was found for
 * an address; what does more than read, such as asking for a token; an offer that the customer looks at; and where a
 * flow stands, which its pages follow themselves.
 */
export const ASKED_ONCE = [] as const;
