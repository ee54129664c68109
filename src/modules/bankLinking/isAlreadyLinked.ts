import type { LinkedAccount } from '@/domain/banking/endpoints';

/** Whether a customer has linked the account before, as far as its bank, number and kind tell. */
export const isAlreadyLinked = (
  linkedAccounts: LinkedAccount[],
  bank: string,
  { mask, subtype }: { mask: string; subtype: string },
): boolean =>
  linkedAccounts.some(
    (account) =>
      account.plaid_institution_name === bank &&
      account.account_number_last_four === mask &&
      account.plaid_account_subtype === subtype,
  );
