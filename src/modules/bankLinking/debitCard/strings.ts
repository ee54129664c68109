/*
 * Adds the texts of the debit card flow to the shared table. Modules that show them import this
 * one for its side effect, so the table is filled before templateTs1 looks up a key.
 */
import { addStrings } from '@/core/strings/stringTable';
import '@/components/cardAddress/strings';

// Some keys are never written out where they are used. useLeaveDebitCardFlow joins a reason with
// Header or Subheader, so 'debitCardLate' needs both debitCardLateHeader and
// debitCardLateSubheader here; a new reason needs such a pair too. The error keys in useCardStepUp
// are plain strings, so the compiler won't notice a renamed one. The marks such as ${minimumFee}
// stand in ordinary quotes, so JavaScript leaves them in the text to be filled in later.
addStrings({
  debitCardEntryScreensTitle: 'Add a debit card',
  debitOCTAddDebitCardInfoHeader: 'Move money in moments',
  debitOCTAddDebitCardInfoSubtitle:
    'Add a debit card from another bank. Money you add from it arrives within moments, and money you send to it arrives just as fast, for a fee of ${feePercentageValue}${leastFee}.',
  debitOCTLeastFee: ' (at least ${minimumFee})',
  debitOCTAddDebitCardInfoFallbackSubtitle:
    'Add a debit card from another bank. Money you add from it arrives within moments, and money you send to it arrives just as fast.',
  debitOCTAddDebitCardInfoContinueButton: 'Add a debit card',

  debitCardHeader: 'Your debit card',
  debitCardSubheader: 'Its details go straight to a secure vault.',

  debitCardAddedHeader: 'Debit card added',
  debitCardNotAddedHeader: 'Your card wasn’t added',
  debitCardNotAddedSubheader: 'Its bank turned it down. No money moved. Try another card.',
  debitCardLateHeader: 'Your card needs a little longer',
  debitCardLateSubheader: 'It’ll show up with your linked accounts soon. No money moved.',
  debitCardNotConfirmedHeader: 'Your card isn’t confirmed',
  debitCardNotConfirmedSubheader:
    'You can’t use it without the code. Add the card again to get a new one. No money moved.',

  otpStepUpTitle: 'Confirm your card',
  otpStepUpHeader: 'Enter your code',
  otpStepUpSubheader: 'We texted you six digits to make sure that this card is yours.',
  otpStepUpInputErrorText: 'That’s not the code. Check it and try again.',
  otpStepUpExpiredErrorText: 'That code has expired. Send a new one.',
  moneyMovementStepUpMaxInputAttemptsErrorText:
    'Too many wrong tries. Close this and add the card again.',
  moneyMovementStepUpGenericApiErrorText: 'We couldn’t check your code. Send a new one.',
});
