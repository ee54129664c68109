import { addStrings } from '@/core/strings/stringTable';
import '@/core/products/productStrings';

addStrings({
  banking: 'Checking',
  statementsTitle: 'Statements',
  statementsNoStatementAvailableText: 'No statements yet',
  statementsNotifyYouText: 'We’ll let you know when your first one is ready.',
  statementsFailed: 'Your statements couldn’t be loaded',
  statementsOfCheckingFailed: 'We couldn’t load your checking statements',
  taxDocumentsTitle: 'Tax documents',
  taxDocumentsFailed: 'Your tax documents couldn’t be loaded',
  taxDocumentsOfCheckingFailed: 'We couldn’t load your checking tax documents',
  taxDocumentsNoTaxDocumentsAvailableText: 'No tax documents',
  taxDocumentsTaxDocumentsAvailableByText: 'Ready by ${date}',
});
