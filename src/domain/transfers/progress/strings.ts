import { addStrings } from '@/core/strings/stringTable';

addStrings({
  // A card's bank has something to ask
  cardCheckLookingTitle: 'Checking your payment',
  cardCheckLookingSubtitle: 'This takes a few seconds. Please don’t send it again.',
  cardCheckNotMadeHeader: 'Your payment wasn’t confirmed',
  cardCheckNotMadeSubHeader: 'Your card wasn’t charged, and no money was added. You can try again.',
  cardCheckNotSeenHeader: 'Your payment isn’t there yet',
  cardCheckNotSeenSubHeader:
    'If you confirmed it, it can take a few minutes. If you didn’t, add it again to go back to your card’s bank. Your card won’t be charged twice.',
  cardCheckArrivingHeader: 'Your payment is on its way',
  cardCheckArrivingSubHeader:
    'You confirmed it, but it doesn’t show in your account yet. Look at your activity before you add it again.',

  // The card has paid for an order that wasn't placed
  orderCardPaidHeader: 'Your card has paid, but nothing was bought yet',
  orderCardPaidText:
    'The ${amount} from your card is in your checking account. Confirm again to buy with it, or keep it there.',
  orderInDoubtCardPaidText:
    'If nothing was bought, the ${amount} from your card is in your checking account.',

  // The card allows a part only
  partialDebitAuthModalTitle: 'Your card allows a smaller amount',
  partialDebitAuthModalBody:
    'Your card’s bank lets us take ${amount}. Nothing has been charged yet.',
  partialDebitAuthTransferButton: 'Add ${amount}',
  partialDebitAuthCustomAmountButton: 'Enter another amount',

  // A push waits for a code
  cardPushStepUpTitle: 'Confirm it’s you',
  cardPushStepUpHeader: 'Enter the code we texted you',
  cardPushStepUpSubtitle:
    'To send ${amount} to your card ending in ${lastFour}, we need to know it’s you.',
  cardPushStepUpResendText: 'No code?',
  cardPushStepUpResendLink: 'Send a new one',
  cardPushStepUpCancelButton: 'Cancel this transfer',
  cardPushStepUpCheckingText: 'We got no clear answer. We’re checking your transfer.',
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
    'Nothing is sent without your code. What we set aside for it will be available again in a few minutes.',
});
