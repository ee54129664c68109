import { addStrings } from '@/core/strings/stringTable';

addStrings({
  // What customers call it
  transferName: 'transfer',
  paymentName: 'payment',
  checkName: 'check',
  advanceName: 'advance',
  orderName: 'order',
  // Where it shows
  activityPlace: 'your activity',
  plansPlace: 'your recurring transfers',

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
  transferOfflineErrorSubHeader: 'You’re offline, so nothing was sent. Connect and try again.',
  transferNotSeenErrorHeader: 'We can’t see your ${name} yet',
  transferNotSeenErrorSubHeader:
    'The connection dropped, and it may still come through. Look in ${place} in 5 minutes. If it isn’t there, ask for it again.',
  transferAlreadyMadeErrorHeader: 'Your earlier ${name} went through',
  transferAlreadyMadeErrorSubHeader:
    'It was the same as this one, so we didn’t send it again. If you want a second one, confirm once more.',
  transferEarlierTryErrorHeader: 'We already have this ${name}',
  transferEarlierTryErrorSubHeader:
    'Your earlier try reached us, so we didn’t send it again. Look for it in ${place}. If it was canceled or you want a second one, confirm once more.',
  transferUnderWayErrorHeader: 'This ${name} is already being made',
  transferUnderWayErrorSubHeader:
    'We didn’t send it a second time. Look for it in ${place} in a moment.',
  transferUnknownErrorHeader: 'We can’t tell yet if your money moved',
  transferUnknownErrorSubHeader:
    'The connection dropped. Look for this ${name} in ${place} before you try again.',

  paymentMadeAfterAllText: 'Your ${amount} to ${payee} at ${time} went through.',
  paymentNeverMadeText:
    'Your ${amount} to ${payee} at ${time} wasn’t sent. Your money hasn’t moved.',
  paymentInDoubtText:
    'Your ${amount} to ${payee} at ${time} may have been sent. Look in ${place} first.',
});
