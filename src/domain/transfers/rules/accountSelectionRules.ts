import { LinkedAccountPermission } from '@/domain/banking/endpoints';
import { isDebitCard, isLinkedAccount, isPocketAccount } from '../accounts/accountKinds';
import {
  isLinkedAccountODFIPullRestricted,
  isPermissionEnabledOnLinkedAccount,
} from '../accounts/linkedAccountRules';
import type { TransferAccount } from '../accounts/TransferAccount';
import {
  isFeatureEnabledOnPocket,
  isFromAndToAccountsUnique,
  isNotAutoSavePocket,
  isNotCreditBuilderV2Pocket,
  isNotCreditLinePocket,
  isNotPosLoanPocket,
  isOriginAccountValidForDebitCardTargetAccount,
} from './accountChecks';
import { runRules } from './runRules';

/** Whether a list of accounts may offer the one to go with the other. */
export const runAccountSelectionRules = (
  from: TransferAccount,
  to: TransferAccount,
  checkPermissions = true,
): boolean =>
  runRules(() => {
    isFromAndToAccountsUnique(from, to);
    isOriginAccountValidForDebitCardTargetAccount(from, to);
    if (isPocketAccount(from) && isPocketAccount(to)) {
      isFeatureEnabledOnPocket(from, 'transfer_out');
      isNotAutoSavePocket(to);
      isNotBorrowed(from);
    }
    if (isPocketAccount(from) && isLinkedAccount(to)) {
      isFeatureEnabledOnPocket(from, 'ach_out');
      if (checkPermissions)
        isPermissionEnabledOnLinkedAccount(to, LinkedAccountPermission.OdfiPush);
      isNotBorrowed(from);
    }
    if (isLinkedAccount(from) && isPocketAccount(to)) {
      if (checkPermissions)
        isPermissionEnabledOnLinkedAccount(from, LinkedAccountPermission.OdfiPull);
      isNotAutoSavePocket(to);
    }
    if (isDebitCard(from) && isPocketAccount(to)) {
      isNotAutoSavePocket(to);
      isNotBorrowed(to);
    }
  }).allow;

/** Refuses pockets whose money is the bank's. */
const isNotBorrowed = (pocket: TransferAccount) =>
  isNotCreditLinePocket(pocket) && isNotPosLoanPocket(pocket) && isNotCreditBuilderV2Pocket(pocket);

/** Whether a list may show the account as one from which no money can be taken. */
export const runODFIPullRestrictedLinkedAccountSelectionRules = (
  candidate: TransferAccount,
  base: TransferAccount,
): boolean =>
  runRules(() => isFromAndToAccountsUnique(candidate, base)).allow &&
  isLinkedAccountODFIPullRestricted(candidate);
