/*
 * Works out one status for each feature of the checking account from the codes the back end
 * applies to a customer, and answers questions about the result. The key list drives this:
 * flagsWith runs over it to build a complete record, and keysWhere runs over it to pick keys out
 * of such a record. Codes become statuses once, while the record is built; the later questions
 * look at statuses only, through the predicates of availabilityStatuses.
 */
import type { BankingFeatureAvailability } from '@/domain/bankingUser/endpoints';
import {
  AVAILABILITY_FLAG_CODE_STATUS_MAP,
  type BankingFeatureStatus,
  FEATURE_AVAILABLE_CODE,
  FEATURE_UNDISCOVERABLE_CODE,
  isBankingFeatureAvailable,
  isBankingFeatureBreakingCodeError,
  isBankingFeatureInRestrictedStatus,
  isBankingFeatureLedgerOutage,
  isBankingFeatureVendorServiceOutage,
} from './availabilityStatuses';

/** The features of the checking account that can be out of service, as the back end calls them. */
export const BANKING_AVAILABILITY_FLAGS = {
  ADD_MONEY_ACH_IN: 'ADD_MONEY_ACH_IN',
  ADD_MONEY_DEBIT_AFT: 'ADD_MONEY_DEBIT_AFT',
  BARCODE_CASH_IN: 'BARCODE_CASH_IN',
  BARCODE_CASH_OUT: 'BARCODE_CASH_OUT',
  BILL_PAY: 'BILL_PAY',
  CASH_ADVANCE: 'CASH_ADVANCE',
  DEBIT_AFT_APPLE_PAY: 'DEBIT_AFT_APPLE_PAY',
  DEBIT_AFT_GOOGLE_PAY: 'DEBIT_AFT_GOOGLE_PAY',
  DIRECT_DEPOSIT: 'DIRECT_DEPOSIT',
  GLOBAL_TRANSFER: 'GLOBAL_TRANSFER',
  MAIL_A_CHECK: 'MAIL_A_CHECK',
  MOVE_MONEY_ACH_OUT: 'MOVE_MONEY_ACH_OUT',
  MOVE_MONEY_DEBIT_OCT: 'MOVE_MONEY_DEBIT_OCT',
  MOVE_MONEY_POCKET_TO_POCKET: 'MOVE_MONEY_POCKET_TO_POCKET',
  VANTU_CREWLINE_FENNIX: 'VANTU_CREWLINE_FENNIX',
  VANTU_TO_VANTU: 'VANTU_TO_VANTU',
  RDC: 'RDC',
  RECURRING_TRANSFERS: 'RECURRING_TRANSFERS',
  REFER_A_FRIEND_V2: 'REFER_A_FRIEND_V2',
  PAYMENT_SWITCHING: 'PAYMENT_SWITCHING',
  CONTACT_SYNC: 'CONTACT_SYNC',
} as const;

/**
 * Derived from the object above, so a new entry there widens the type, and Record tables keyed by
 * it then demand an entry too.
 */
export type BankingAvailabilityFlagKey = keyof typeof BANKING_AVAILABILITY_FLAGS;

/**
 * Object.keys is typed as string[], hence the cast. Its order is that of the entries above, and
 * the lists that keysWhere returns follow it.
 */
export const AVAILABILITY_FLAG_KEYS = Object.keys(
  BANKING_AVAILABILITY_FLAGS,
) as BankingAvailabilityFlagKey[];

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
 * With an empty array, REFER_A_FRIEND_V2 and CASH_ADVANCE come out UNDISCOVERABLE and the rest
 * AVAILABLE. An entry for RDC whose first code is VENDOR_MAINTENANCE gives VENDOR_SERVICE_OUTAGE;
 * a code that isn't in the map gives undefined.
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

type Search = {
  features: BankingFeatureAvailability[];
  featureName: string;
  defaultToUnavaiableFeatureNames?: string[];
};

/** The code that is in force for a feature. */
export function findAvailabilityFlagStatus(search: Search): string {
  const { features, featureName, defaultToUnavaiableFeatureNames = [] } = search;
  // When a feature is listed twice, the first entry wins.
  const entry = features.find(({ feature }) => feature === featureName);
  // Only the first applied code counts. A missing entry, missing codes and an empty list all end
  // in the default, so an entry without codes still leaves a feature of the default list
  // undiscoverable.
  return (
    entry?.availability.applied_codes?.[0] ??
    (defaultToUnavaiableFeatureNames.includes(featureName)
      ? FEATURE_UNDISCOVERABLE_CODE
      : FEATURE_AVAILABLE_CODE)
  );
}

export const getAllBankingAvailabilityFlagsWithStatus = (status: BankingFeatureStatus) =>
  flagsWith(() => status);

/**
 * Keys left out of keyStatusMap are still present in the result, with undefined.
 */
export const getAllBankingAvailabilityFlagsDefaultStatus = ({
  keyStatusMap,
}: {
  keyStatusMap: Partial<BankingFlagsAvailability>;
}) => flagsWith((key) => keyStatusMap[key]);

/**
 * The functions above use this constant before its line, which works because they run only when
 * called, after the module has loaded.
 */
const flagsWith = (
  statusOf: (key: BankingAvailabilityFlagKey) => BankingFeatureStatus | undefined,
) =>
  Object.fromEntries(
    AVAILABILITY_FLAG_KEYS.map((key) => [key, statusOf(key)]),
  ) as BankingFlagsAvailability;

export const getBankingFeaturesWithServiceOutage = (flags: BankingFlagsAvailability) =>
  keysWhere(
    flags,
    (status) =>
      isBankingFeatureVendorServiceOutage(status) ||
      isBankingFeatureLedgerOutage(status) ||
      isBankingFeatureBreakingCodeError(status),
  );

/** What the customer lacks, such as an age or a phone number, blocks nothing for everybody. */
export const getAllBlockedBankingAvailabilityFlags = getBankingFeaturesWithServiceOutage;

export const getBankingFeaturesWithRestrictedStatus = (flags: BankingFlagsAvailability) =>
  keysWhere(flags, isBankingFeatureInRestrictedStatus);

export const hasBankingFeaturesWithRestrictedStatus = (flags: BankingFlagsAvailability): boolean =>
  getBankingFeaturesWithRestrictedStatus(flags).length > 0;

/** Whether all of them are. */
export const isBankingFeaturesAvailable = ({
  availabilityFlagKeys,
  flags,
}: {
  /**
   * An empty list passes, as every holds for no items; a key with an undefined status fails.
   */
  availabilityFlagKeys: BankingAvailabilityFlagKey[];
  flags: BankingFlagsAvailability;
}): boolean => availabilityFlagKeys.every((key) => isBankingFeatureAvailable(flags[key]));

/**
 * Has to stand above the two constants below, which call it while the module loads. With
 * isDownStateEnabled false the answer is true whatever the flags say. With it true, one available
 * key is enough: ADD_MONEY_ACH_IN in an outage and ADD_MONEY_DEBIT_AFT available still gives true.
 */
const isAnyAvailable =
  (...keys: BankingAvailabilityFlagKey[]) =>
  (isDownStateEnabled: boolean, flags: BankingFlagsAvailability): boolean =>
    !isDownStateEnabled || keys.some((key) => isBankingFeatureAvailable(flags[key]));

/** Whether there is any way left to add money. */
export const getAddMoneyFeatureAvailability = isAnyAvailable(
  'ADD_MONEY_ACH_IN',
  'ADD_MONEY_DEBIT_AFT',
);
/** Whether there is any way left to move it. */
export const getMoveMoneyFeatureAvailability = isAnyAvailable(
  'MOVE_MONEY_ACH_OUT',
  'MOVE_MONEY_DEBIT_OCT',
  'MOVE_MONEY_POCKET_TO_POCKET',
);

const keysWhere = (
  flags: BankingFlagsAvailability,
  test: (status?: BankingFeatureStatus) => boolean,
) => AVAILABILITY_FLAG_KEYS.filter((key) => test(flags[key]));
