import { useState } from 'react';
import type { SharedConstants } from '@/core/api/sharedConstants/SharedConstants';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import {
  useActivityAhead,
  useTransferQueries,
} from '@/domain/transfers/execution/useTransferQueries';
import { describeCardFee, useDebitOCTFee } from '@/domain/transfers/rules/legRules';
import { explainRefusal } from '@/domain/transfers/texts/resultTexts';
import { createUuid } from '@/platform/createUuid';
import type { TransferParams } from '../routes';
import { useAnalyticsScreen } from '../useAnalyticsScreen';
import { type MakeTransferOptions, useMakeTransfer } from './useMakeTransfer';
import { useTransferForm } from './useTransferForm';
import './strings';

/** Everything that the transfer screen shows and does. */
export function useTransferScreen(params: TransferParams, options?: MakeTransferOptions) {
  const userId = useAppSelector(selectUserId);
  const { isLoading, arePocketsMissing: hasFailed } = useTransferQueries({ userId });
  const { data: constants } = useGetConstantsQuery();
  const form = useTransferForm(params);
  const [screenKey] = useState(() => params.idempotencyKey || createUuid());
  const { makeTransfer, isBusy, stepUp } = useMakeTransfer(options);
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
      idempotencyKey: screenKey,
      check: 'as often as asked',
    });
  };

  const hint = usePaymentInDoubt({ to: 'accounts', isBusy });
  const delivery = subtitleForTransferType(form.transferType, constants);
  const hasFee = form.transferType === 'pocket-to-debit-card' && fee && form.amount > 0;
  return {
    form,
    isLoading,
    hasFailed,
    confirm,
    stepUp,
    isBusy,
    canConfirm: !isLoading && !isBusy && form.rules.allow,
    refusal:
      from && to && form.amount > 0 && !isLoading ? explainRefusal(form.rules, from) : undefined,
    // Other banks and cards are used under the account's terms.
    needsAgreement: form.transferType !== undefined && form.transferType !== 'pocket-to-pocket',
    callout: hint ?? (hasFee ? [delivery, describeCardFee(form.amount, fee)].join(' ') : delivery),
  };
}

type DeliveryDays = NonNullable<SharedConstants['bank_transfers']>;

const toVariables = (days: DeliveryDays) => ({
  estimatedDaysMin: days.estimated_days_min.toFixed(0),
  estimatedDaysMax: days.estimated_days_max.toFixed(0),
});

/** Says when the money will be there. */
export function subtitleForTransferType(
  type: TransferType | undefined,
  constants: SharedConstants | undefined,
): string {
  const { bank_transfers: daysIn, odfi_push_transfers: daysOut } = constants ?? {};
  switch (type) {
    case 'external-to-pocket':
      return daysIn
        ? templateTs1('transferDeliveryExternalToPocketCalloutText', toVariables(daysIn))
        : '';
    case 'pocket-to-external':
      return daysOut
        ? templateTs1('transferDeliveryPocketToExternalCalloutText', toVariables(daysOut))
        : '';
    case 'pocket-to-pocket':
      return templateTs1('transferDeliveryPocketToPocketCalloutText');
    case 'pocket-to-debit-card':
      return templateTs1('transferDeliveryPocketToDebitCalloutText');
    case 'debit-card-to-pocket':
      return templateTs1('transferDeliveryDebitToPocketCalloutText');
    default:
      return '';
  }
}
