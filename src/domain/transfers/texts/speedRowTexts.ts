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
import './strings';

const nameOf = ({ displayName, accountNumberLastFour }: TransferAccount) => ({
  displayName,
  accountNumberLastFour,
});

/** What the row for transfers by card is called. */
export function getDebitPrimaryLabel(cards: TransferAccount[]): string {
  const [card, ...others] = cards;
  return card && others.length === 0
    ? templateTs1('transferSpeedSelectorRowDebitPrimaryLabelDisplayNameWithLastFour', nameOf(card))
    : templateTs1('transferSpeedSelectorRowDebitPrimaryLabel');
}

type CardRow = {
  debitCardAccounts: TransferAccount[];
  /** Money goes to the card instead of coming from it. */
  isOCT: boolean;
  isRecurrent: boolean;
  isDisabled: boolean;
};

export function getDebitSecondaryLabel(row: CardRow): string {
  const { debitCardAccounts, isOCT, isRecurrent, isDisabled } = row;
  const [card, ...others] = debitCardAccounts;
  if (isRecurrent) {
    return isOCT
      ? templateTs1('transferSpeedSelectorRowOCTAFTRecurringTransferLabel')
      : templateTs1('transferSpeedSelectorRowOCTAFTRecurringDepositLabel');
  }
  if (isDisabled) return '';
  if (!card) return templateTs1('transferSpeedSelectorRowOCTAFTAddLabel');
  if (others.length > 0) return templateTs1('transferSpeedSelectorRowOCTAFTChooseLabel');
  return isOCT
    ? templateTs1('transferSpeedSelectorRowOCTAFTCardInfoOutboundLabel', nameOf(card))
    : templateTs1('transferSpeedSelectorRowOCTAFTCardInfoInboundLabel', nameOf(card));
}

/** Until the fee of a push is known, only its speed is told. */
const getCardSpeedText = (debitOCTFeeValue?: string): string =>
  debitOCTFeeValue
    ? templateTs1('transferRowOCTSecondaryLabel', { feeValue: debitOCTFeeValue })
    : templateTs1('transferAccountSelectorRowDebitSecondaryLabelInstant');

export function getDebitOctAndAftSecondaryLabel({
  debitCardAccounts,
  isOCT,
  isRecurrent,
  isDisabled,
  debitOCTFeeValue,
}: CardRow & { debitOCTFeeValue?: string }): string {
  if (isRecurrent) {
    return templateTs1('transferSpeedSelectorRowDebitSecondaryLabelRecurringUnavailable');
  }
  if (isDisabled) return '';
  if (debitCardAccounts.length > 1) {
    return templateTs1('transferSpeedSelectorRowDebitSecondaryLabelChooseCard');
  }
  return getCardSpeedText(isOCT ? debitOCTFeeValue : undefined);
}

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
