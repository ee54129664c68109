import { addStrings } from '@/core/strings/stringTable';

addStrings({
  statementsNoStatementAvailableText: 'No statements yet',
  statementsNotifyYouText: 'We’ll let you know when your first one is ready.',
  statementsFailed: 'Your statements couldn’t be loaded',
});
