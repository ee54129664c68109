/*
 * Answers which features are out of service, restricted or available, given a finished record of
 * statuses. The list functions share keysWhere, which tests each known flag's status with a
 * predicate, and the yes-or-no functions build on such a list or on the keys they are given.
 */
import { AVAILABILITY_FLAG_KEYS, type BankingAvailabilityFlagKey } from './availabilityFlags';
import type { BankingFeatureStatus } from './availabilityStatuses';
import type { BankingFlagsAvailability } from './getBankingFeatureFlagsAvailability';
import {
  isBankingFeatureAvailable,
  isBankingFeatureBreakingCodeError,
  isBankingFeatureInRestrictedStatus,
  isBankingFeatureLedgerOutage,
  isBankingFeatureVendorServiceOutage,
} from './statusPredicates';

type Flags = BankingFlagsAvailability;

/**
 * Keys come back in the order of AVAILABILITY_FLAG_KEYS, and an undefined status reaches the test
 * as it is.
 */
const keysWhere = (flags: Flags, test: (status?: BankingFeatureStatus) => boolean) =>
  AVAILABILITY_FLAG_KEYS.filter((key) => test(flags[key]));

/**
 * Undefined matches none of the three tests, so a feature with an unknown code isn't listed,
 * though it isn't available either.
 */
export const getBankingFeaturesWithServiceOutage = (flags: Flags) =>
  keysWhere(
    flags,
    (status) =>
      isBankingFeatureVendorServiceOutage(status) ||
      isBankingFeatureLedgerOutage(status) ||
      isBankingFeatureBreakingCodeError(status),
  );

/** What the customer lacks, such as an age or a phone number, blocks nothing for everybody. */
export const getAllBlockedBankingAvailabilityFlags = getBankingFeaturesWithServiceOutage;

export const getBankingFeaturesWithRestrictedStatus = (flags: Flags) =>
  keysWhere(flags, isBankingFeatureInRestrictedStatus);

export const hasBankingFeaturesWithRestrictedStatus = (flags: Flags): boolean =>
  getBankingFeaturesWithRestrictedStatus(flags).length > 0;

/** Whether all of them are. */
export const isBankingFeaturesAvailable = ({
  availabilityFlagKeys,
  flags,
}: {
  /**
   * An empty list gives true.
   */
  availabilityFlagKeys: BankingAvailabilityFlagKey[];
  flags: Flags;
}): boolean => availabilityFlagKeys.every((key) => isBankingFeatureAvailable(flags[key]));
