import { addStrings } from '@/core/strings/stringTable';

addStrings({
  mailACheckScreenTitle: 'Mail a check',
  mailACheckAmountLabel: 'Check amount',
  mailACheckFeeHint: 'Mailing fee: ${fee}',
  mailACheckDestinationName: 'Mailed check',
  transferFromText: 'From',
  transferToText: 'To',

  mailACheckNameTitle: 'Who is the check for?',
  mailACheckRecipientName: 'Name of a person or business',
  mailACheckNameSubtext: 'We print it on the check, so enter it the way their bank has it.',
  mailACheckMemoCharacterLimit: 'There’s room for ${maxLength} characters.',

  mailACheckAddressTitle: 'Where should we mail it?',
  mailACheckAddressQuestion: 'Is this the right address?',

  // Review
  mailACheckReviewTitle: 'Does everything look right?',
  mailACheckReviewSubtitle: 'We print your check and mail it. It usually arrives within a week.',
  mailACheckAmountRow: 'Amount',
  mailACheckNameRow: 'Pay to',
  mailACheckAddressRow: 'Mail to',
  mailACheckFromRow: 'From',
  mailACheckFeeRow: 'Fee',
  mailACheckTotalRow: 'Leaves your account now',
  mailACheckFeeText: '${feeAmount}',
  mailACheckTemporarilyWaivedFeeText: 'Free until ${feeWaivedUntilDate}',
  mailACheckCostsFailedTitle: 'We couldn’t load what this costs',
  mailACheckMemo: 'Memo (optional)',
  mailACheckMemoHint: 'Printed on the check, such as an invoice number.',
  mailACheckSendButton: 'Send ${amount} check',

  // After sending
  mailACheckSentHeader: 'Your check is on its way',
  mailACheckSentText: 'Follow it in your activity: ${amount} to ${name}.',
  mailACheckNoFundsText: 'Your account doesn’t hold enough for it. Try a smaller amount.',
  mailACheckInvalidAddressText: 'We can’t mail to this address. Check it and try again.',

  mailACheckExitTitle: 'Leave without sending?',
  mailACheckExitDescription: 'What you’ve entered will be lost. No money has moved.',
  mailACheckExitConfirm: 'Leave',
  mailACheckExitCancel: 'Keep going',

  // Introduction
  mailACheckIntroTitle: 'Send a check without a checkbook',
  mailACheckIntroSubtitle: 'Pay your landlord, your lawn care or anyone else who likes paper.',
  mailACheckIntroStep1: 'Tell us who it’s for and how much',
  mailACheckIntroStep2: 'We print it and mail it for you',
  mailACheckIntroStep3: 'Follow it until it’s cashed',
  mailACheckIntroButton: 'Mail a check',
});
