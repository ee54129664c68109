/*
 * Adds the texts for the PIN page and for showing a card's number to the shared string table. It
 * exports nothing: importing it for its effect is what registers them.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanOnboardingCardNumber: 'Card number',
  posLoanOnboardingCardCVC: 'Security code (CVC)',

  pinPageTitle: 'Your card’s PIN',
  pinPageUnavailableTitle: 'We can’t open the PIN page',
  pinPageUnavailableText: 'Your PIN hasn’t changed.',
  pinPageRetry: 'Try again',
  pinPageFrozenTitle: 'Your card is frozen',
  pinPageFrozenText: 'Unfreeze your card first. Then you can change its PIN.',

  myCardShowCardNumberTitle: 'Show card number',
  myCardShowCardPanCopied: 'Card number copied',
  myCardShowCardPageTitle: 'Your card’s number',
});
