/*
 * Turns a ledger entry into the rows of its details list, in a fixed order: from, to, type,
 * transaction date, posted date. Each value becomes a row or an empty list, and flattening removes
 * the empty ones.
 */
import { type DetailsRowItem, rowOf } from '@/components/transactions/DetailsRow';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PointsLedgerEntry } from '@/domain/points/endpoints';
import {
  toTransactionDetailsDate,
  toTransactionDetailsDateNoTime,
} from '@/domain/transactions/transactionFormats';
import '@/domain/transactions/strings';
import '../strings';

/** A row for each value that the entry has. The card's issuer knows the day of an entry, and no time. */
export function getPointsLedgerDetailItems(entry: PointsLedgerEntry): DetailsRowItem[] {
  const { client_display: shown, entry_type } = entry;
  const { event_date, posted_date } = shown;
  const isFromIssuer = shown.subchannel === 'OSTRANE';
  // Picks the formatter for the posted date only. The transaction date needs no such choice,
  // because entries of this subchannel don't show it.
  const toPosted = isFromIssuer ? toTransactionDetailsDateNoTime : toTransactionDetailsDate;
  // A redemption has no type row even if it has a description. Both dates are checked before they
  // are formatted, so no formatter gets a missing one.
  return [
    rowOf('from', templateTs1('transactionDetailsFromHeader'), shown.origin_account),
    rowOf('to', templateTs1('transactionDetailsToHeader'), shown.destination_account),
    entry_type === 'REDEEM'
      ? []
      : rowOf('type', templateTs1('transactionDetailsTransactionTypeHeader'), shown.description),
    event_date && !isFromIssuer
      ? rowOf(
          'transaction-date',
          templateTs1('transactionDetailsTransactionDateHeader'),
          toTransactionDetailsDate(event_date),
        )
      : [],
    posted_date
      ? rowOf(
          'posted-date',
          templateTs1('transactionDetailsPostedDateHeader'),
          toPosted(posted_date),
        )
      : [],
  ].flat();
}
