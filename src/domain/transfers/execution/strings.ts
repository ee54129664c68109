import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transferRiskErrorHeader: 'We couldn’t make this transfer',
  transferRiskErrorSubHeader:
    'Your money hasn’t moved. To keep your account safe, we stopped this transfer. Try another amount, or contact us.',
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
  transferNotSeenErrorHeader: 'We can’t see your transfer yet',
  transferNotSeenErrorSubHeader:
    'The connection dropped, and it may still come through. Look in your activity in 5 minutes. If it isn’t there, make it again.',
  paymentMadeAfterAllText: 'Your ${amount} to ${payee} at ${time} went through.',
  paymentInDoubtText:
    'Your ${amount} to ${payee} at ${time} doesn’t show yet. Look in your activity first.',
  transferAlreadyMadeErrorHeader: 'Your earlier transfer went through',
  transferAlreadyMadeErrorSubHeader:
    'It was the same as this one, so we didn’t send it again. If you want a second one, confirm once more.',
  transferEarlierTryErrorHeader: 'We already have this payment',
  transferEarlierTryErrorSubHeader:
    'Your earlier try reached us, so we didn’t send it again. Look for it in your activity. If you want a second one, confirm once more.',
  transferUnderWayErrorHeader: 'This transfer is already being made',
  transferUnderWayErrorSubHeader:
    'We didn’t send it a second time. Look for it in your activity in a moment.',
  transferUnknownErrorHeader: 'We can’t tell yet if your money moved',
  transferUnknownErrorSubHeader:
    'The connection dropped. Look for this transfer in your activity before you try again.',
});
