import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '../accounts/TransferAccount';
import { getAccountName } from './accountTexts';
import '@/domain/banking/pockets/strings';
import '@/domain/financialDevices/strings';

/** As customers know the account: the back end has other names for the checking pocket. */
export function getPocketAccountName(account: TransferAccount): string {
  const name = getAccountName(account);
  const isChecking = [templateTs1('originalCheckingPocketName'), templateTs1('debit')].includes(
    name,
  );
  return isChecking ? templateTs1('vantuDebit') : name;
}
