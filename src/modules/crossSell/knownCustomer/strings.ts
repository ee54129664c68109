import { addStrings } from '@/core/strings/stringTable';

addStrings({
  crossSellMailingAddressTitle: 'Where should we send your card?',
  crossSellMailingAddressSubtitle:
    'We have everything else we need. Your account opens as soon as the bank approves it.',
  crossSellMailingAddressButton: 'Agree and open account',
  crossSellReadTermsAgain: 'Load the bank’s terms again',

  tamloVantuCashApplicationStepUpSpeedbumpTitle: 'We need a little more from you',
  tamloVantuCashApplicationStepUpSpeedbumpSubtitle:
    'Your application is in. Before it’s decided, the bank wants to know more.',
  tamloVantuCashApplicationStepUpSpeedbumpSubtitle2:
    'Finish your purchase first. Then open the Tamlo app, which takes you through the rest.',
});
