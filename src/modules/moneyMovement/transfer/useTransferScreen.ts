import { useGetConstantsQuery } from '@/core/api/sharedConstants/getConstants';
import {
  selectDebitOCTFeePercentageConstant,
  selectDebitOCTMinimumFeeConstant,
} from '@/core/api/sharedConstants/transferConstants';
import { toCurrencyFormat } from '@/core/format/currency/toCurrencyFormat';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsQuery } from '@/modules/banking/endpoints/bankingPocketsApi';
import { getTransferRulesTextError } from '@/modules/banking/texts/resultTexts';
import { getDebitOCTFeeAmount } from '@/modules/banking/transferAccounts/transferTerms';
import { useActivityAhead } from '../execution/useActivityAhead';
import { useTransferQueries } from '../execution/useTransferQueries';
import type { TransferParams } from '../navigation/routes';
import type { TransferRuleResult } from '../rules/runRules';
import { subtitleForTransferType } from './subtitleForTransferType';
import { useAnalyticsScreen } from './useAnalyticsScreen';
import { useMakeTransfer } from './useMakeTransfer';
import { useTransferForm } from './useTransferForm';
import './strings';

/** Everything that the transfer screen shows and does. */
export function useTransferScreen(params: TransferParams) {
  const userId = useAppSelector(selectUserId);
  const { isLoading, isInitialPocketsQueryError } = useTransferQueries({ userId });
  const { data: pockets, refetch } = useGetBankingPocketsQuery({ userId });
  const hasFailed = isInitialPocketsQueryError && pockets === undefined;
  const { data: constants } = useGetConstantsQuery();
  const form = useTransferForm(params);
  const { makeTransfer, isBusy } = useMakeTransfer();
  const { from, to } = form.sides;
  const fee = useCardFee(form.amount);
  useActivityAhead(from?.isPocketAccount ? from : to);

  useAnalyticsScreen({
    predicate: !isLoading && !hasFailed,
    analytics: ['TransferScreenReady', { transferType: params.transferType }],
  });

  const confirm = () => {
    if (!from || !to || !form.rules.allow) return;
    void makeTransfer({
      fromAccount: from,
      toAccount: to,
      amount: form.amount,
      recurringTransfer: form.recurringTransfer,
      idempotencyKey: params.idempotencyKey,
    });
  };

  const delivery = subtitleForTransferType(form.transferType, constants);
  const hasFee = form.transferType === 'pocket-to-debit-card' && fee && form.amount > 0;
  return {
    form,
    isLoading,
    hasFailed,
    retry: refetch,
    confirm,
    canConfirm: !isLoading && !isBusy && form.rules.allow,
    refusal: from && to && form.amount > 0 && !isLoading ? explain(form.rules) : undefined,
    // Other banks and cards are used under the account's terms.
    needsAgreement: form.transferType !== undefined && form.transferType !== 'pocket-to-pocket',
    callout: hasFee ? [delivery, describeFee(form.amount, fee)].join(' ') : delivery,
  };
}

function useCardFee(amount: number): number | undefined {
  const percentage = useAppSelector(selectDebitOCTFeePercentageConstant);
  const minimum = useAppSelector(selectDebitOCTMinimumFeeConstant);
  return getDebitOCTFeeAmount(amount, percentage, minimum);
}

const describeFee = (amount: number, fee: number): string =>
  templateTs1('transferFeeText', {
    fee: toCurrencyFormat(fee),
    total: toCurrencyFormat(amount + fee),
  });

function explain(rules: TransferRuleResult): string | undefined {
  if (rules.allow) return undefined;
  if (!rules.display) return templateTs1('transferNotPossible');
  return getTransferRulesTextError(rules.errorType, rules.reason) ?? rules.reason;
}
