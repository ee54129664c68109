/*
 * Registers the texts of the statement and tax document pages on import; `${date}` is a
 * placeholder for the lookup to fill.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  banking: 'Checking',
  invest: 'Invest',
  statementsTitle: 'Statements',
  statementsNoStatementAvailableText: 'No statements yet',
  statementsNotifyYouText: 'We’ll let you know when your first one is ready.',
  taxDocumentsTitle: 'Tax documents',
  taxDocumentsNoTaxDocumentsAvailableText: 'No tax documents',
  taxDocumentsTaxDocumentsAvailableByText: 'Available by ${date}',
});
