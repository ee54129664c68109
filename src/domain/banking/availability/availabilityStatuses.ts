/**
 * Defines the statuses a feature can have, the table that turns back-end codes into them, and
 * one-question predicates over a status. Codes and statuses are separate vocabularies even where
 * the strings are the same, and the map is where one becomes the other. A code absent from it
 * yields undefined, so the predicates accept undefined as well.
 */
export const BANKING_FEATURE_AVAILABLE = 'AVAILABLE';
/** Not offered to this customer at all. */
export const BANKING_FEATURE_UNDISCOVERABLE = 'UNDISCOVERABLE';
/**
 * Both VENDOR_OUTAGE and VENDOR_MAINTENANCE are mapped to this, so code that sees only the status
 * can't tell them apart.
 */
export const BANKING_FEATURE_VENDOR_SERVICE_OUTAGE = 'VENDOR_SERVICE_OUTAGE';
export const BANKING_FEATURE_LEDGER_OUTAGE = 'LEDGER_OUTAGE';
/** Switched off because its release is faulty. */
export const BANKING_FEATURE_BREAKING_CODE_ERROR = 'BREAKING_CODE_ERROR';
export const BANKING_FEATURE_USER_UNDER_AGE = 'USER_UNDER_AGE';
export const BANKING_FEATURE_USER_PHONE_NUMBER_MISSING = 'USER_PHONE_NUMBER_MISSING';

/** What can be wrong with the customer's account; analytics report it by these names. */
export const ACCOUNT_RESTRICTIONS = [
  'ACCOUNT_LOCKED',
  'ACCOUNT_OVERDRAWN',
  'ACCOUNT_SUSPICIOUS_ACTIVITY',
] as const;

/**
 * The last member draws the account restrictions from their array, so adding one there extends
 * this union and isBankingFeatureInRestrictedStatus together; its code still needs a row in the
 * map.
 */
export type BankingFeatureStatus =
  | typeof BANKING_FEATURE_AVAILABLE
  | typeof BANKING_FEATURE_UNDISCOVERABLE
  | typeof BANKING_FEATURE_VENDOR_SERVICE_OUTAGE
  | typeof BANKING_FEATURE_LEDGER_OUTAGE
  | typeof BANKING_FEATURE_BREAKING_CODE_ERROR
  | typeof BANKING_FEATURE_USER_UNDER_AGE
  | typeof BANKING_FEATURE_USER_PHONE_NUMBER_MISSING
  | (typeof ACCOUNT_RESTRICTIONS)[number];

/**
 * This and the next are codes, not statuses: findAvailabilityFlagStatus falls back to them when no
 * code is applied, and the map turns FEATURE_AVAILABLE into AVAILABLE.
 */
export const FEATURE_AVAILABLE_CODE = 'FEATURE_AVAILABLE';
export const FEATURE_UNDISCOVERABLE_CODE = 'FEATURE_UNDISCOVERABLE';

/** Every code of the back end that the app knows. */
export const AVAILABILITY_FLAG_CODE_STATUS_MAP: ReadonlyMap<string, BankingFeatureStatus> = new Map(
  [
    [FEATURE_AVAILABLE_CODE, BANKING_FEATURE_AVAILABLE],
    [FEATURE_UNDISCOVERABLE_CODE, BANKING_FEATURE_UNDISCOVERABLE],
    ['ACCOUNT_LOCKED', 'ACCOUNT_LOCKED'],
    ['ACCOUNT_OVERDRAWN', 'ACCOUNT_OVERDRAWN'],
    ['ACCOUNT_SUSPICIOUS_ACTIVITY', 'ACCOUNT_SUSPICIOUS_ACTIVITY'],
    ['VENDOR_OUTAGE', BANKING_FEATURE_VENDOR_SERVICE_OUTAGE],
    ['VENDOR_MAINTENANCE', BANKING_FEATURE_VENDOR_SERVICE_OUTAGE],
    ['LEDGER_OUTAGE', BANKING_FEATURE_LEDGER_OUTAGE],
    ['FAULTY_RELEASE', BANKING_FEATURE_BREAKING_CODE_ERROR],
    ['USER_UNDER_AGE', BANKING_FEATURE_USER_UNDER_AGE],
    ['USER_PHONE_NUMBER_MISSING', BANKING_FEATURE_USER_PHONE_NUMBER_MISSING],
  ],
);

type Predicate = (status?: BankingFeatureStatus) => boolean;

/**
 * An undefined status fails this, so a feature with an unknown code counts as not available.
 */
export const isBankingFeatureAvailable: Predicate = (status) =>
  status === BANKING_FEATURE_AVAILABLE;
export const isBankingFeatureUndiscoverable: Predicate = (status) =>
  status === BANKING_FEATURE_UNDISCOVERABLE;
/**
 * Comparing with some accepts any status, while includes on the readonly tuple would take only its
 * own members and be refused by the compiler.
 */
export const isBankingFeatureInRestrictedStatus: Predicate = (status) =>
  ACCOUNT_RESTRICTIONS.some((restriction) => restriction === status);

export const isBankingFeatureVendorServiceOutage: Predicate = (status) =>
  status === BANKING_FEATURE_VENDOR_SERVICE_OUTAGE;
export const isBankingFeatureLedgerOutage: Predicate = (status) =>
  status === BANKING_FEATURE_LEDGER_OUTAGE;
export const isBankingFeatureBreakingCodeError: Predicate = (status) =>
  status === BANKING_FEATURE_BREAKING_CODE_ERROR;

/**
 * Being too young is neither an outage nor an account restriction, so it passes
 * isRecurringTransferFeatureAvailable.
 */
export const isBankingFeatureUserAgeRestriction: Predicate = (status) =>
  status === BANKING_FEATURE_USER_UNDER_AGE;
export const isBankingFeatureUserPhoneNumberMissing: Predicate = (status) =>
  status === BANKING_FEATURE_USER_PHONE_NUMBER_MISSING;

/** During an outage the entry stays where customers look for it, and says so. */
export const isRecurringTransferFeatureAvailable: Predicate = (status) =>
  !isBankingFeatureUndiscoverable(status) && !isBankingFeatureInRestrictedStatus(status);
