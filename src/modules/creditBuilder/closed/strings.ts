import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditBuilderAutoCancelledHeader: 'We closed your credit builder',
  creditBuilderAutoCancelledUnpaidBalanceFullDescription:
    'The payment due${dueDate} wasn’t made in time.',
  creditBuilderManualCancelledHeader: 'Your credit builder is closed',
  creditBuilderManualCancelledDescription:
    'You can open a new one in any month when you get ${amount} in direct deposits or hold ${balance}.',
  creditBuilderManualCancelledShortDescription: 'You can open a new one whenever you like.',
  creditBuilderBankruptcyDeceasedCancelledHeader: 'This credit builder is closed',
  creditBuilderBankruptcyDeceasedDescription:
    'There’s nothing you need to do. If you have questions, please get in touch with us.',

  creditBuilderSavingsOnTheirWay: 'Your ${amount} is on its way to ${to}.',
  creditBuilderSavingsFailed:
    'We couldn’t send your ${amount}. Choose another account, and we’ll try again.',
  creditBuilderSavingsSent: 'We sent your ${amount} to ${to} on ${date}.',
  creditBuilderSavingsSentSome: 'We sent your savings to ${to}.',
  creditBuilderSavingsYou: 'you',

  creditBuilderErrorTitle: 'That didn’t work',
  creditBuilderErrorMessage: 'Something went wrong on our side. Please try again in a moment.',
});
