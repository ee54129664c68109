import { addStrings } from '@/core/strings/stringTable';

addStrings({
  // What customers call it
  transferName: 'transfer',
  paymentName: 'payment',
  checkName: 'check',
  advanceName: 'advance',
  orderName: 'order',
  saleName: 'sale',
  // Where it shows
  activityPlace: 'your activity',
  plansPlace: 'your recurring transfers',
  ordersPlace: 'your orders',

  paymentSendingText: 'Sending your ${name}',
  paymentCheckingText: 'Checking on your ${name}',

  transferRiskErrorHeader: 'We couldn’t make this ${name}',
  transferRiskErrorSubHeader:
    'Your money hasn’t moved. To keep your account safe, we stopped this ${name}. Try another amount, or contact us.',
  debitOCTTransferTimeoutErrorHeader: 'That took too long',
  debitOCTTransferTimeoutErrorSubHeader:
    'No money left your account. Please try again in a moment.',
  debitAFTTransferInsufficientFundErrorHeader: 'Your card doesn’t hold that much',
  debitAFTTransferInsufficientFundErrorSubHeader:
    'It wasn’t charged. Try a smaller amount or another card.',
  debitAFTTransferErrorHeader: 'Your card was declined',
  debitAFTTransferErrorSubHeader:
    'It wasn’t charged. Ask the bank that issued it, or try another card.',

  transferNotMadeErrorHeader: 'Your money hasn’t moved',
  transferNotMadeErrorSubHeader: 'Something went wrong. Please try again in a moment.',
  transferNoFundsText: 'The account that pays doesn’t hold that much now. Try a smaller amount.',
  transferLimitText: 'That’s more than you can move right now. Try a smaller amount.',
  transferOwedChangedText:
    'What you owe has changed in the meantime. Check what’s left, then choose again.',
  paymentUncountedText:
    'You paid ${amount} at ${time}, and what you owe may not count it yet. If you want to pay more, confirm again.',
  transferOfferGoneText:
    'The lender has renewed what you can pay in the meantime. Check the amount, then try again.',
  transferOwedNoAnswerText:
    'We couldn’t check what you still owe, so nothing was sent. Check your connection, then try again.',
  transferOwedFailedText:
    'Something went wrong on our side when we checked what you still owe, so nothing was sent. Please try again in a moment.',
  transferAccountGoneText:
    'One of the accounts was closed or removed in the meantime. Check your accounts, then choose again.',
  transferOfflineErrorSubHeader: 'You’re offline, so nothing was sent. Connect and try again.',
  transferNotSeenErrorHeader: 'We can’t see your ${name} yet',
  transferNotSeenErrorSubHeader:
    'We got no clear answer, and it may still come through. Look in ${place} in 5 minutes. If it isn’t there, ask for it again.',
  transferWaitsErrorHeader: 'This ${name} wasn’t sent',
  transferWaitsErrorSubHeader: 'If it isn’t there, try this one again at ${time}.',
  transferAlreadyMadeErrorHeader: 'Your earlier ${name} went through',
  transferAlreadyMadeErrorSubHeader:
    'We held this one back. If you want it too, confirm once more.',
  transferEarlierTryErrorHeader: 'We already have this ${name}',
  transferEarlierTryErrorSubHeader:
    'Your earlier ${payment} reached us, so we held this one back. Look for it in ${place}. If it was canceled or you want this one too, confirm once more.',
  transferUnderWayErrorHeader: 'This ${name} is already being made',
  transferUnderWayErrorSubHeader:
    'We didn’t send it a second time. Look for it in ${place} in a moment.',
  transferUnknownErrorHeader: 'We can’t tell yet if your money moved',
  transferUnknownErrorSubHeader:
    'We got no clear answer. Look for this ${name} in ${place} before you try again.',

  // An order that was taken, and then called off
  canceledOrderHeader: 'Your order was canceled',
  canceledOrderText:
    'It didn’t go through, so nothing was traded and your money hasn’t moved. You can try again.',
  rejectedOrderHeader: 'Your order was rejected',
  rejectedOrderText:
    'The exchange didn’t take it, so nothing was traded and your money hasn’t moved. You can try again.',
  cardPaidOrderText:
    'Nothing was bought. The ${amount} from your card is in your checking account. You can try again with it, or keep it there.',

  // What became of a payment in doubt
  sentPaymentText: '${amount} to ${payee}',
  purchasePaymentText: 'purchase of ${payee} for ${amount}',
  salePaymentText: 'sale of ${payee} for ${amount}',
  paymentMadeAfterAllText: 'Your ${payment} at ${time} went through.',
  paymentSentAfterAllText: 'Your ${payment} at ${time} was sent.',
  paymentWaitingText: 'Your ${payment} at ${time} is on its way.',
  paymentCanceledText: 'Your ${payment} at ${time} was canceled.',
  paymentRejectedText: 'Your ${payment} at ${time} was rejected.',
  paymentNeverMadeText: 'Your ${payment} at ${time} wasn’t sent. Your money hasn’t moved.',
  paymentInDoubtText: 'Your ${payment} at ${time} may have gone through. Look in ${place} first.',
  // After a first buy
  coinRepeatsText: 'Check your recurring buys: this one may not be set up.',
  shareRepeatsText: 'Check your recurring investments: this one may not be set up.',
});
