import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanOnboardingCardNumber: 'Card number',
  posLoanOnboardingCardCVC: 'Security code (CVC)',

  pinPageUnavailableTitle: 'We can’t open the PIN page',
  pinPageUnavailableText:
    'Your PIN hasn’t changed. If your card is frozen, unfreeze it first, then try again.',
  pinPageRetry: 'Try again',

  myCardShowCardNumberTitle: 'Show card number',
  myCardShowCardPanCopied: 'Card number copied',
  myCardShowCardPageTitle: 'Your card’s number',
});
