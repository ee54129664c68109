import { safeToCurrencyFormat, toCurrencyFormat } from '@/core/format/currency';
import { toCityAndOrState } from '@/core/forms/address/formatAddress';
import { isNil } from '@/core/store/selectors';
import { templateTs1 } from '@/core/strings/templateTs1';
import { FundingSource } from '@/domain/payLater/endpoints';
import {
  isCreditLinePocket,
  isDebitCard,
  isLinkedAccount,
  isPocketAccount,
  isPosLoanBankAccount,
  isPosLoanDebitCard,
  isTransferDestination,
} from '../accounts/accountKinds';
import type {
  PocketTransferAccount,
  TransferAccount,
  TransferDestination,
} from '../accounts/TransferAccount';
import { hasCents } from '../accounts/transferTerms';
import { isOutboundTransfer, type TransferType } from '../accounts/transferTypes';
import './strings';

export function getAccountDisplayName(account?: TransferAccount | TransferDestination): string {
  if (!account) return '';
  if (isTransferDestination(account) || isPocketAccount(account)) return account.name;
  if (isPosLoanDebitCard(account)) return account.displayName || account.name;
  return isPosLoanBankAccount(account) ? account.name : account.displayName;
}

/** Cards and banks may lack a name made for display. */
export const getAccountName = (account?: TransferAccount): string =>
  getAccountDisplayName(account) || account?.name || '';

/** For a line that has no other to say which account it is: two at one bank often have one name. */
export const getAccountNameAndDigits = (account?: TransferAccount): string =>
  [getAccountName(account), account?.accountNumberLastFour].filter(Boolean).join(' ');

export const getLastFourText = ({
  accountNumberLastFour,
}: Pick<TransferAccount, 'accountNumberLastFour'>): string =>
  accountNumberLastFour && templateTs1('accountNumberLastFourText', { accountNumberLastFour });

/** Tells an account from others where there is little room: what a pocket holds, or the last digits. */
export const getAccountHint = ({
  isPocketAccount,
  availableBalance = 0,
  accountNumberLastFour,
}: TransferAccount): string =>
  isPocketAccount
    ? toCurrencyFormat(availableBalance, hasCents(availableBalance))
    : accountNumberLastFour;

/** Tells who keeps the payment method, if the app doesn't. */
export const getPayLaterTransferAccountDisplayLabel = (
  type: FundingSource,
  lastFour: string,
): string =>
  type === FundingSource.Vostrel
    ? templateTs1('payLaterVostrelAccountLastFourText', { lastFour })
    : templateTs1('payLaterAccountLastFourText', { lastFour });

const balanceOf = (pocket: PocketTransferAccount): number =>
  isCreditLinePocket(pocket) ? pocket.account.balance : pocket.availableBalance || 0;

type Description = {
  baseAccount: TransferAccount | TransferDestination;
  /** Dollars, once the other bank has told. */
  externalAccountBalance?: number | null;
  useDescriptionSuffix?: boolean;
};

/** What a list says below the name of an account. */
export function getAccountDescription(description: Description): string {
  const { baseAccount, externalAccountBalance, useDescriptionSuffix = true } = description;
  const describe = (balance: number) =>
    [
      toCurrencyFormat(balance),
      ...(useDescriptionSuffix ? [templateTs1('transferAccountBalanceDescriptionSuffixText')] : []),
    ].join(' ');

  if (isTransferDestination(baseAccount)) return toCityAndOrState(baseAccount.address);
  if (isPocketAccount(baseAccount)) return describe(balanceOf(baseAccount));
  if (isLinkedAccount(baseAccount)) {
    return isNil(externalAccountBalance)
      ? getLastFourText(baseAccount)
      : describe(baseAccount.availableBalance || externalAccountBalance);
  }
  const lastFour = baseAccount.accountNumberLastFour;
  return isDebitCard(baseAccount) || !lastFour
    ? getLastFourText(baseAccount)
    : getPayLaterTransferAccountDisplayLabel(baseAccount.account.type, lastFour);
}

/** What an account that money goes to holds is nobody's concern. */
export function getAccountSelectorSecondaryLabel(
  transferType: TransferType | undefined,
  { accountNumberLastFour, availableBalance }: TransferAccount,
): string {
  return availableBalance === undefined || isOutboundTransfer(transferType)
    ? templateTs1('transferAccountSelectorEndingIn', { accountNumberLastFour })
    : templateTs1('transferAccountSelectorEndingInAndBalance', {
        accountNumberLastFour,
        availableBalance: toCurrencyFormat(availableBalance),
      });
}

/** What a pocket holds, or the last digits of a card or bank account. */
export function getAccountDescriptionForCreditBuilderOnboarding(account: TransferAccount): string {
  if (isPocketAccount(account)) return safeToCurrencyFormat({ value: account.availableBalance });
  return isDebitCard(account) || isLinkedAccount(account) ? getLastFourText(account) : '';
}
