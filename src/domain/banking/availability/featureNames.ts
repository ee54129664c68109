/*
 * Looks up the text that names a feature, in one of two wordings: the general one or the one for a
 * banner. NAMES holds text keys rather than texts, and nameOf passes the chosen key to templateTs1
 * for the result. The './strings' import is there for its side effects alone, as nothing is taken
 * from it.
 */
import { exhaustiveMatchingGuard } from '@/core/errors/exhaustiveMatchingGuard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingAvailabilityFlagKey } from './availabilityFlags';
import './strings';

/**
 * The member names double as the place argument of nameOf, so a further wording needs a member
 * here and a key in each entry of NAMES.
 */
type Names = {
  /** Keys of the texts. */
  feature: string;
  banner: string;
};

/**
 * One object serves both ways of adding money, so getFeatureNameByFlagKeys given ADD_MONEY_ACH_IN
 * and ADD_MONEY_DEBIT_AFT returns a single name.
 */
const ADD_MONEY: Names = {
  feature: 'bankingFeatureNameAddMoney',
  banner: 'cashControlV2AddMoneyHeader',
};
const MOVE_MONEY: Names = {
  feature: 'bankingFeatureNameMoveMoney',
  banner: 'cashControlV2MoveMoneyHeader',
};

/**
 * The Record type makes a flag without names a compile error.
 */
const NAMES: Record<BankingAvailabilityFlagKey, Names> = {
  ADD_MONEY_ACH_IN: ADD_MONEY,
  ADD_MONEY_DEBIT_AFT: ADD_MONEY,
  BARCODE_CASH_IN: {
    feature: 'bankingFeatureNameDepositCash',
    banner: 'cashControlV2DepositCashHeader',
  },
  BARCODE_CASH_OUT: {
    feature: 'bankingFeatureNameWithdrawCash',
    banner: 'cashControlV2GetCashHeader',
  },
  BILL_PAY: { feature: 'bankingFeatureNameBillPay', banner: 'cashControlV2BillPayHeader' },
  CASH_ADVANCE: {
    feature: 'bankingFeatureNameCashAdvance',
    banner: 'cashControlV2CashAdvanceHeader',
  },
  DEBIT_AFT_APPLE_PAY: {
    feature: 'bankingFeatureNameDebitAFTApplePay',
    banner: 'cashControlV2ApplePayHeader',
  },
  DEBIT_AFT_GOOGLE_PAY: {
    feature: 'bankingFeatureNameDebitAFTGooglePay',
    banner: 'cashControlV2GooglePayHeader',
  },
  DIRECT_DEPOSIT: {
    feature: 'bankingFeatureNameDirectDeposit',
    banner: 'cashControlV2DirectDepositHeader',
  },
  GLOBAL_TRANSFER: {
    feature: 'bankingFeatureNameGlobalTransfer',
    banner: 'cashControlV2GlobalTransfersHeader',
  },
  MAIL_A_CHECK: {
    feature: 'bankingFeatureNameMailACheck',
    banner: 'cashControlV2MailACheckHeader',
  },
  MOVE_MONEY_ACH_OUT: MOVE_MONEY,
  MOVE_MONEY_DEBIT_OCT: MOVE_MONEY,
  MOVE_MONEY_POCKET_TO_POCKET: MOVE_MONEY,
  VANTU_CREWLINE_FENNIX: {
    feature: 'bankingFeatureNameVantuCrewlineFennix',
    banner: 'cashControlV2FennixHeader',
  },
  VANTU_TO_VANTU: {
    feature: 'bankingFeatureNameVantuToVantu',
    banner: 'cashControlV2VantuToVantuHeader',
  },
  RDC: { feature: 'bankingFeatureNameRDC', banner: 'cashControlV2DepositChecksHeader' },
  RECURRING_TRANSFERS: {
    feature: 'bankingFeatureNameRecurringTransfers',
    banner: 'cashControlV2RecurringTransfersHeader',
  },
  REFER_A_FRIEND_V2: {
    feature: 'bankingFeatureNameReferAFriend',
    banner: 'cashControlV2ReferAFriendHeader',
  },
  PAYMENT_SWITCHING: {
    feature: 'cashControlV2PaymentSwitchHeader',
    banner: 'cashControlV2PaymentSwitchFeatureName',
  },
  CONTACT_SYNC: {
    feature: 'bankingFeatureNameContactSync',
    banner: 'cashControlV2ContactSyncHeader',
  },
};

/**
 * The guard is reached when templateTs1 gives null or undefined. The optional chaining covers a
 * key unknown to NAMES at run time, and the cast to never is needed because the compiler still
 * sees every flag as possible here.
 */
const nameOf = (key: BankingAvailabilityFlagKey, place: keyof Names): string =>
  templateTs1(NAMES[key]?.[place]) ?? exhaustiveMatchingGuard(key as never);

/**
 * getFeatureNameByFlagKeys hands this straight to map, which also passes an index and the array; a
 * second parameter added here would receive that index.
 */
export const getFeatureNameByFlagKey = (key: BankingAvailabilityFlagKey) => nameOf(key, 'feature');

/** What the banner of the cash-control menu calls the feature. */
export const getCashControlV2BannerFeatureName = (key: BankingAvailabilityFlagKey) =>
  nameOf(key, 'banner');

/** Features that share a name are named once. */
export const getFeatureNameByFlagKeys = (keys: BankingAvailabilityFlagKey[]): string[] => [
  ...new Set(keys.map(getFeatureNameByFlagKey)),
];
