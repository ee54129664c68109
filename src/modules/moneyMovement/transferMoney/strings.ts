import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transferExternalTitle: 'External',
  transferMoneyInternalAmountLabel: 'Amount to move between your accounts',
  transferMoneyExternalAmountLabel: 'Amount to move to another bank',
  transferMoneyInternalUnavailableText: 'You can’t move money between your accounts right now.',
  transferMoneyExternalUnavailableText: 'You can’t move money to a bank or card right now.',
  transferMoneyStaysInsideText: 'This account can’t send money out. Choose another one.',

  cardPushStepUpTitle: 'Confirm it’s you',
  cardPushStepUpHeader: 'Enter the code we texted you',
  cardPushStepUpSubtitle:
    'To send ${amount} to your card ending in ${lastFour}, we need to know it’s you.',
  cardPushStepUpResendText: 'No code?',
  cardPushStepUpResendLink: 'Send a new one',
  cardPushStepUpCancelButton: 'Cancel this transfer',
  cardPushStepUpCheckingText: 'The connection dropped. We’re checking your transfer.',
  cardPushStepUpWrongCodeText: 'That code isn’t right. Check the text and try again.',
  cardPushStepUpExpiredCodeText: 'That code has expired. Ask for a new one.',
  cardPushStepUpNotCheckedText: 'We couldn’t check your code. Nothing was sent. Enter it again.',
  cardPushStepUpUnknownText:
    'We can’t tell yet if your money was sent. Enter the code again: it won’t be sent twice.',
  cardPushStepUpNotResentText: 'We couldn’t send a new code. Please try again.',
  cardPushCanceledHeader: 'Transfer canceled',
  cardPushCanceledSubHeader: 'Your money hasn’t moved.',
  cardPushStoppedSubHeader:
    'We stopped this transfer because it wasn’t confirmed with the right code in time. You can start it again.',
  cardPushHeldSubHeader:
    'Nothing is sent without your code. What we set aside for it is free again in a few minutes.',
});
