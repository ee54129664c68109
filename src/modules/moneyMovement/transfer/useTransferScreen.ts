import { useGetConstantsQuery } from '@/core/api/sharedConstants/getConstants';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import {
  useActivityAhead,
  useTransferQueries,
} from '@/domain/transfers/execution/useTransferQueries';
import { explainRefusal } from '@/domain/transfers/texts/resultTexts';
import type { TransferParams } from '../navigation/routes';
import { useDebitOCTFee } from '../sheets/rules/useDebitOCTFee';
import { describeCardFee } from './describeCardFee';
import { subtitleForTransferType } from './subtitleForTransferType';
import { useAnalyticsScreen } from './useAnalyticsScreen';
import { useMakeTransfer } from './useMakeTransfer';
import { useTransferForm } from './useTransferForm';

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
  const fee = useDebitOCTFee(form.amount);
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
    refusal: from && to && form.amount > 0 && !isLoading ? explainRefusal(form.rules) : undefined,
    // Other banks and cards are used under the account's terms.
    needsAgreement: form.transferType !== undefined && form.transferType !== 'pocket-to-pocket',
    callout: hasFee ? [delivery, describeCardFee(form.amount, fee)].join(' ') : delivery,
  };
}
