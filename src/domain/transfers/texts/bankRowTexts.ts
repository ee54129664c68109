import type { SharedConstants } from '@/core/api/sharedConstants/SharedConstants';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  isLinkedAccountInPendingStatus,
  isLinkedAccountInVerifyStatus,
} from '../accounts/linkedAccountRules';
import type { LinkedTransferAccount, TransferAccount } from '../accounts/TransferAccount';
import {
  isDebitCardToPocketTransfer,
  isPocketToDebitCardTransfer,
  type TransferType,
} from '../accounts/transferTypes';
import { getCardSpeedText } from './cardRowTexts';
import './accountStrings';

type BankTransferConstants = NonNullable<SharedConstants['bank_transfers']>;

/** What the row for transfers by bank is called. */
export function getSpeedSelectorBankTransferPrimaryLabel(accounts: TransferAccount[]): string {
  const [account, ...others] = accounts;
  return account && others.length === 0
    ? templateTs1('transferAccountSelectorRowDebitPrimaryLabel', {
        displayName: account.displayName || account.name,
        accountNumberLastFour: account.accountNumberLastFour,
      })
    : templateTs1('transferSpeedSelectorRowACHPrimaryLabel');
}

type BankRow = {
  linkedAccounts: LinkedTransferAccount[];
  isOutbound: boolean;
  isDisabled: boolean;
  estimatedDaysMin?: number;
  estimatedDaysMax?: number;
};

export function getACHPaySecondaryLabel(row: BankRow): string | undefined {
  const { linkedAccounts, isOutbound, isDisabled, estimatedDaysMin, estimatedDaysMax } = row;
  const [account, ...others] = linkedAccounts;
  if (isDisabled) return undefined;
  if (others.length > 0) return templateTs1('transferSpeedSelectorRowACHChooseLabel');
  if (!account) {
    return estimatedDaysMin === undefined || estimatedDaysMax === undefined
      ? templateTs1('transferSpeedSelectorRowACHAddLabelWithoutDays')
      : templateTs1('transferSpeedSelectorRowACHAddLabel', { estimatedDaysMin, estimatedDaysMax });
  }
  const isAwaited =
    isLinkedAccountInVerifyStatus(account) || isLinkedAccountInPendingStatus(account);
  const { displayName, availableBalance } = account;
  const name = {
    displayName,
    accountNumberLastFour: isAwaited ? '' : account.accountNumberLastFour,
  };
  if (isOutbound) return templateTs1('transferSpeedSelectorRowACHBankInfoOutboundLabel', name);
  return availableBalance
    ? templateTs1('transferSpeedSelectorRowBankWithBalanceLabel', {
        ...name,
        availableBalance: toCurrencyFormat(availableBalance),
      })
    : templateTs1('transferSpeedSelectorRowACHBankInfoInboundLabel', name);
}

function getDeliveryText(days: BankTransferConstants, balance?: number): string {
  const variables = {
    estimatedDaysMin: days.estimated_days_min,
    estimatedDaysMax: days.estimated_days_max,
  };
  return balance === undefined
    ? templateTs1('transferBankDeliveryTime', variables)
    : templateTs1('transferBankDeliveryTimeWithBalance', {
        ...variables,
        availableBalance: toCurrencyFormat(balance),
      });
}

export function getSpeedSelectorBankTransferSecondaryLabel({
  linkedTransferAccounts,
  bankTransferConstants,
  isRowDisabled = false,
}: {
  linkedTransferAccounts: TransferAccount[];
  bankTransferConstants?: BankTransferConstants;
  isRowDisabled?: boolean;
}): string | undefined {
  if (!bankTransferConstants || isRowDisabled) return undefined;
  return linkedTransferAccounts.length > 1
    ? templateTs1('transferSpeedSelectorRowACHChooseLabel')
    : getDeliveryText(bankTransferConstants, linkedTransferAccounts[0]?.availableBalance);
}

/** How soon money moves from or to the account, and at what price. */
export function getTransferAccountSelectorSecondaryLabel({
  transferType,
  account,
  bankTransferConstants,
  debitOCTFeeValue,
}: {
  transferType?: TransferType;
  account: TransferAccount;
  bankTransferConstants?: BankTransferConstants;
  debitOCTFeeValue?: string;
}): string | undefined {
  if (isDebitCardToPocketTransfer(transferType)) return getCardSpeedText();
  if (isPocketToDebitCardTransfer(transferType)) return getCardSpeedText(debitOCTFeeValue);
  return bankTransferConstants && getDeliveryText(bankTransferConstants, account.availableBalance);
}
