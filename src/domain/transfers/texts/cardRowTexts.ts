import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '../accounts/TransferAccount';
import './accountStrings';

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
export const getCardSpeedText = (debitOCTFeeValue?: string): string =>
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
