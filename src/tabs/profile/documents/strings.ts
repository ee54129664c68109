import { addStrings } from '@/core/strings/stringTable';
import '@/components/statements/strings';
import '@/core/products/productStrings';

addStrings({
  banking: 'Checking',
  statementsTitle: 'Statements',
  statementsOfCheckingFailed: 'We couldn’t load your checking statements',
  taxDocumentsTitle: 'Tax documents',
  taxDocumentsFailed: 'Your tax documents couldn’t be loaded',
  taxDocumentsOfCheckingFailed: 'We couldn’t load your checking tax documents',
  taxDocumentsNoTaxDocumentsAvailableText: 'No tax documents',
  taxDocumentsTaxDocumentsAvailableByText: 'Ready by ${date}',
});
