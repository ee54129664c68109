/*
 * Builds the record of feature statuses from the entries the back end sends for a customer. For
 * each known flag, findAvailabilityFlagStatus settles on one code and the code map turns it into a
 * status; flagsWith gathers the results. The two other builders use flagsWith without any codes,
 * taking statuses from the caller.
 */
import type { BankingFeatureAvailability } from '@/core/bankingUser/endpoints';
import {
  AVAILABILITY_FLAG_KEYS,
  BANKING_AVAILABILITY_FLAGS,
  type BankingAvailabilityFlagKey,
} from './availabilityFlags';
import {
  AVAILABILITY_FLAG_CODE_STATUS_MAP,
  type BankingFeatureStatus,
  FEATURE_AVAILABLE_CODE,
  FEATURE_UNDISCOVERABLE_CODE,
} from './availabilityStatuses';

/** Every feature with its status, or with none when the back end gave a reason we don't know. */
export type BankingFlagsAvailability = Record<
  BankingAvailabilityFlagKey,
  BankingFeatureStatus | undefined
>;

/** Only customers of whom the back end says so get these. */
const DEFAULT_UNDISCOVERABLE: string[] = [
  BANKING_AVAILABILITY_FLAGS.REFER_A_FRIEND_V2,
  BANKING_AVAILABILITY_FLAGS.CASH_ADVANCE,
];

/**
 * Object.fromEntries loses the key type, hence the cast; it holds because each flag key gets a
 * pair, even with undefined as its status.
 */
const flagsWith = (
  statusOf: (key: BankingAvailabilityFlagKey) => BankingFeatureStatus | undefined,
) =>
  Object.fromEntries(
    AVAILABILITY_FLAG_KEYS.map((key) => [key, statusOf(key)]),
  ) as BankingFlagsAvailability;

type Search = {
  features: BankingFeatureAvailability[];
  featureName: string;
  defaultToUnavaiableFeatureNames?: string[];
};

/** The code that is in force for a feature. */
export function findAvailabilityFlagStatus(search: Search): string {
  const { features, featureName, defaultToUnavaiableFeatureNames = [] } = search;
  const entry = features.find(({ feature }) => feature === featureName);
  // Later codes in the list are ignored: ['LEDGER_OUTAGE', 'USER_UNDER_AGE'] gives LEDGER_OUTAGE.
  // With no code, the default decides.
  return (
    entry?.availability.applied_codes?.[0] ??
    (defaultToUnavaiableFeatureNames.includes(featureName)
      ? FEATURE_UNDISCOVERABLE_CODE
      : FEATURE_AVAILABLE_CODE)
  );
}

/**
 * Entries for features outside the flag list have no effect, since the search starts from the
 * flags.
 */
export const getBankingFeatureFlagsAvailability = (
  features: BankingFeatureAvailability[],
): BankingFlagsAvailability =>
  flagsWith((key) =>
    AVAILABILITY_FLAG_CODE_STATUS_MAP.get(
      findAvailabilityFlagStatus({
        features,
        featureName: BANKING_AVAILABILITY_FLAGS[key],
        defaultToUnavaiableFeatureNames: DEFAULT_UNDISCOVERABLE,
      }),
    ),
  );

export const getAllBankingAvailabilityFlagsWithStatus = (status: BankingFeatureStatus) =>
  flagsWith(() => status);

/**
 * A flag missing from keyStatusMap gets undefined rather than AVAILABLE.
 */
export const getAllBankingAvailabilityFlagsDefaultStatus = ({
  keyStatusMap,
}: {
  keyStatusMap: Partial<BankingFlagsAvailability>;
}) => flagsWith((key) => keyStatusMap[key]);
