/*
 * Registers the list's texts when imported, which is why the components import it for its effect
 * alone. The placeholders stand in ordinary quotes, so they stay as text until templateTs1 fills
 * them by name.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  allTransactionsHeader: 'All transactions',
  transactionsAggregateHeaderTitle: 'Money in and out',
  transactionsAggregateResultsMetadata: '${transactionCount} ${result}, ${startDate} – ${endDate}',
  transactionsAggregateResultsMetadataForSpecificDate:
    '${transactionCount} ${result} on ${startDate}',
  transactionAggregateResult: 'transaction',
  transactionAggregateResults: 'transactions',
});
