import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanOnboardingCardNumber: 'Card number',
  posLoanOnboardingCardCVC: 'Security code (CVC)',

  myCardShowCardNumberTitle: 'Show card number',
  myCardShowCardPanCopied: 'Card number copied',
  myCardShowCardPageTitle: 'Your card’s number',
});
