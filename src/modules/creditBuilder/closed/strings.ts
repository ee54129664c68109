import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditBuilderAutoCancelledHeader: 'We closed your credit builder',
  creditBuilderAutoCancelledUnpaidBalanceFullDescription:
    'The payment due${dueDate} wasn’t made in time. What you saved is yours, and we’ll send it to you.',
  creditBuilderManualCancelledHeader: 'Your credit builder is closed',
  creditBuilderManualCancelledDescription:
    'You can open a new one in any month with ${amount} or more in direct deposits.',
  creditBuilderManualCancelledShortDescription: 'You can open a new one whenever you like.',
  creditBuilderBankruptcyDeceasedCancelledHeader: 'This credit builder is closed',
  creditBuilderBankruptcyDeceasedDescription:
    'There’s nothing you need to do. If you have questions, please get in touch with us.',

  creditBuilderErrorTitle: 'That didn’t work',
  creditBuilderErrorMessage: 'It’s not you. Please try again in a moment.',
});
