/*
 * Tells what kind of status a feature has, one question per predicate. They are pure comparisons
 * with the constants of availabilityStatuses; only the recurring-transfer one combines others, and
 * it does so by ruling out two kinds instead of naming the good one.
 */
import {
  ACCOUNT_RESTRICTIONS,
  BANKING_FEATURE_AVAILABLE,
  BANKING_FEATURE_BREAKING_CODE_ERROR,
  BANKING_FEATURE_LEDGER_OUTAGE,
  BANKING_FEATURE_UNDISCOVERABLE,
  BANKING_FEATURE_USER_PHONE_NUMBER_MISSING,
  BANKING_FEATURE_USER_UNDER_AGE,
  BANKING_FEATURE_VENDOR_SERVICE_OUTAGE,
  type BankingFeatureStatus,
} from './availabilityStatuses';

/**
 * The status is optional because a feature may have none; for undefined the plain comparisons give
 * false, but isRecurringTransferFeatureAvailable gives true.
 */
type Predicate = (status?: BankingFeatureStatus) => boolean;

export const isBankingFeatureAvailable: Predicate = (status) =>
  status === BANKING_FEATURE_AVAILABLE;
export const isBankingFeatureUndiscoverable: Predicate = (status) =>
  status === BANKING_FEATURE_UNDISCOVERABLE;
/**
 * Follows ACCOUNT_RESTRICTIONS, so an overdrawn account counts and USER_UNDER_AGE doesn't.
 */
export const isBankingFeatureInRestrictedStatus: Predicate = (status) =>
  ACCOUNT_RESTRICTIONS.some((restriction) => restriction === status);

export const isBankingFeatureVendorServiceOutage: Predicate = (status) =>
  status === BANKING_FEATURE_VENDOR_SERVICE_OUTAGE;
export const isBankingFeatureLedgerOutage: Predicate = (status) =>
  status === BANKING_FEATURE_LEDGER_OUTAGE;
export const isBankingFeatureBreakingCodeError: Predicate = (status) =>
  status === BANKING_FEATURE_BREAKING_CODE_ERROR;

export const isBankingFeatureUserAgeRestriction: Predicate = (status) =>
  status === BANKING_FEATURE_USER_UNDER_AGE;
export const isBankingFeatureUserPhoneNumberMissing: Predicate = (status) =>
  status === BANKING_FEATURE_USER_PHONE_NUMBER_MISSING;

/** During an outage the entry stays where customers look for it, and says so. */
export const isRecurringTransferFeatureAvailable: Predicate = (status) =>
  !isBankingFeatureUndiscoverable(status) && !isBankingFeatureInRestrictedStatus(status);
