import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardStatementName: 'Credit card statement ${month}',
  creditCardStatementShare: 'Share or save',
  creditCardStatementFailed: 'This statement couldn’t be opened',
  creditCardStatementUnavailableText: 'It isn’t available right now. Try again later.',
  creditCardStatementUnreachableText:
    'We didn’t get an answer. Check your connection and try again.',
  creditCardStatementNotSharedHeader: 'Your statement wasn’t shared',
  creditCardStatementNotSharedText: 'Something went wrong on your device. Try again.',
});
