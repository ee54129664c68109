import { exhaustiveMatchingGuard } from '@/core/errors/exhaustiveMatchingGuard';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type BankingFlagsAvailability,
  getAllBlockedBankingAvailabilityFlags,
} from '@/domain/banking/availability/availabilityFlags';
import { getCashControlV2BannerFeatureName } from '@/domain/banking/availability/featureNames';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';
import '../strings';
import '@/domain/banking/availability/strings';

/** What the head of the menu says of features that are out of use; nothing when none is. */
export function getCashControlV2BannerText(
  isMoneyMovementUIFeaturesBlocked: boolean,
  hasRestrictedStatus: boolean,
  bankingFlagsAvailability: BankingFlagsAvailability,
): { header: string; subHeader: string } | undefined {
  const several = templateTs1('cashControlV2BannerMultipleUnavailableFeaturesHeader');
  const later = templateTs1('cashControlV2BannerSubheader');
  if (isMoneyMovementUIFeaturesBlocked) return { header: several, subHeader: later };
  if (hasRestrictedStatus) {
    return {
      header: several,
      subHeader: templateTs1('cashControlV2BannerUnusualActivitySubheader'),
    };
  }
  const [blocked, ...others] = getAllBlockedBankingAvailabilityFlags(bankingFlagsAvailability);
  if (!blocked) return undefined;
  if (others.length > 0) return { header: several, subHeader: later };
  return {
    header: templateTs1('cashControlV2BannerSingleUnavailableFeatureHeader', {
      featureName: getCashControlV2BannerFeatureName(blocked),
    }),
    subHeader:
      blocked === 'BARCODE_CASH_OUT' ? templateTs1('cashControlV2BannerGetCashSubheader') : later,
  };
}

const MOVE_MONEY = 'bankingFeatureNameMoveMoney';

const FEATURE_NAMES: Record<CashControlItemId, string> = {
  'add-money': 'bankingFeatureNameAddMoney',
  'transfer-money': MOVE_MONEY,
  'transfer-funds': MOVE_MONEY,
  'ctx-transfer-to-pocket': MOVE_MONEY,
  'ctx-transfer-from-pocket': MOVE_MONEY,
  'global-transfer-item': 'bankingFeatureNameGlobalTransfer',
  'barcode-deposit-cash': 'bankingFeatureNameDepositCash',
  'barcode-withdraw-cash': 'bankingFeatureNameWithdrawCash',
  'recurring-transfers': 'bankingFeatureNameRecurringTransfers',
  'vantu-to-vantu-transfer': 'bankingFeatureNameVantuToVantu',
  'rdc-deposit-check': 'bankingFeatureNameRDC',
  'mail-a-check': 'bankingFeatureNameMailACheck',
  'direct-deposit': 'bankingFeatureNameDirectDeposit',
  'linked-accounts': 'bankingFeatureNameLinkedAccounts',
  'find-atm': 'bankingFeatureNameFindATM',
  'bill-pay': 'bankingFeatureNameBillPay',
  'vantu-crewline-fennix-deposit': 'bankingFeatureNameVantuCrewlineFennix',
  'payment-switch': 'cashControlV2PaymentSwitchFeatureName',
};

/** What an item is called in dialogs. */
export const getFeatureNameByCashControlId = (id: CashControlItemId): string =>
  templateTs1(FEATURE_NAMES[id] ?? exhaustiveMatchingGuard(id as never)) ?? '';

export function getFeatureOfflineHeaderDialog(id: CashControlItemId): string | undefined {
  const productName = getFeatureNameByCashControlId(id);
  if (!productName || id === 'linked-accounts' || id === 'find-atm') return undefined;
  return id === 'barcode-withdraw-cash'
    ? templateTs1('featureOfflineBarcodeDialogHeader')
    : templateTs1('featureOfflineDialogHeader', { productName });
}

export function getFeatureOfflinePrimaryBodyDialog(id: CashControlItemId): string | undefined {
  if (!FEATURE_NAMES[id]) exhaustiveMatchingGuard(id as never);
  switch (id) {
    case 'linked-accounts':
    case 'find-atm':
    case 'vantu-crewline-fennix-deposit':
      return undefined;
    case 'barcode-withdraw-cash':
      return templateTs1('featureOfflineBarcodeWithdrawCashDialogPrimaryBody');
    default:
      return templateTs1('featureOfflineDialogPrimaryBody');
  }
}
