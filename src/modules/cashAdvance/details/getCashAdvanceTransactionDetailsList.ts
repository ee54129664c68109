/*
 * Builds the label and value rows for the details of a transaction, choosing them and their order
 * by its kind. Each row is made by a helper that returns a list of one item or none, so the lists
 * are flattened at the end and missing values drop out without further checks.
 */
import type { DetailsRowItem } from '@/components/transactions/DetailsRow';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  type CashAdvanceTransaction,
  CashAdvanceTransactionType,
} from '@/domain/cashAdvance/endpoints';
import '@/domain/banking/pockets/strings';
import { toTransactionDetailsDate } from '@/domain/transactions/transactionFormats';
import '../strings';

/** What there is to say of a transaction beyond its name and amount, by its kind. */
export function getCashAdvanceTransactionDetailsList(
  transaction: CashAdvanceTransaction | undefined,
): DetailsRowItem[] {
  if (!transaction) return [];
  const { Withdrawal, Payment, Fee } = CashAdvanceTransactionType;
  const from = transaction.source_account_display_name;
  const to = transaction.destination_account_display_name;
  const type = row(
    'type',
    templateTs1('transactionDetailsTypeHeader'),
    transaction.trn_type_display,
  );
  const posted = row(
    'posted',
    templateTs1('transactionDetailsPostedDateHeader'),
    toTransactionDetailsDate(transaction.date),
  );
  switch (transaction.source_type) {
    // The pocket receives a withdrawal, so its name is the destination; for a repayment it is the
    // source. Only that side is renamed.
    case Withdrawal:
      return [
        row('from', templateTs1('transactionDetailsFromHeader'), from),
        row('to', templateTs1('transactionDetailsToHeader'), nameCheckingAsTheAppDoes(to)),
        type,
        posted,
      ].flat();
    case Payment:
      return [
        row('from', templateTs1('transactionDetailsFromHeader'), nameCheckingAsTheAppDoes(from)),
        row('to', templateTs1('transactionDetailsToHeader'), to),
        type,
        posted,
      ].flat();
    case Fee:
      return posted;
    // A kind that isn't known here gets no rows at all, not even the date.
    default:
      return [];
  }
}

/** A value that is missing makes no row. */
const row = (name: string, label: string, value?: string): DetailsRowItem[] =>
  value
    ? [
        {
          title: label,
          subtitle: value,
          analytics: ['CashAdvanceTransactionDetailsListCell', { label }],
          testID: `cash-advance-details-${name}`,
        },
      ]
    : [];

/**
 * Swaps the pocket's original name for the one the app uses, so Spending becomes Checking. Only
 * the first match is replaced, other names pass unchanged, and an undefined name stays undefined
 * and so makes no row.
 */
const nameCheckingAsTheAppDoes = (accountName: string | undefined) =>
  accountName?.replace(templateTs1('originalCheckingPocketName'), templateTs1('debit'));
