import { addStrings } from '@/core/strings/stringTable';

addStrings({
  checkout3dsTitle: 'Confirm your payment',
  cardCheckLookingTitle: 'Checking your payment',
  cardCheckLookingSubtitle: 'This takes a few seconds. Please don’t send it again.',
  cardCheckNotMadeHeader: 'Your payment wasn’t confirmed',
  cardCheckNotMadeSubHeader: 'Your card wasn’t charged, and no money was added. You can try again.',
  cardCheckArrivingHeader: 'Your payment is on its way',
  cardCheckArrivingSubHeader:
    'You confirmed it, but it doesn’t show in your account yet. Look at your activity before you add it again.',

  linkedAccountVerificationInfoTitle: 'Your bank account',
  linkedAccountVerificationInfoHeader: 'This account isn’t confirmed yet',
  linkedAccountVerificationInfoSubheader:
    'We make sure that the account is yours, as a rule with two small deposits. That takes up to three business days.',
  linkedAccountVerificationInfoContinue: 'Confirm the deposits',
  linkedAccountVerificationInfoDone: 'OK',

  addMoneyInterstitialHeader: 'Add money your way',
  addMoneyInterstitialSubheader: 'From a debit card within minutes, or from your bank for free.',
  addMoneyInterstitialStep1: 'Tap “Add money” on the home screen',
  addMoneyInterstitialStep2: 'Enter how much you want to add',
  addMoneyInterstitialStep3: 'Choose a debit card or a bank account',
  addMoneyInterstitialStep4: 'Confirm, and you’re done',
});
