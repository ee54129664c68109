import { addStrings } from '@/core/strings/stringTable';

addStrings({
  cardSwitcherInterstitialHeader: 'Pay for everything with one card',
  cardSwitcherInterstitialSubHeader:
    'Choose the places you pay again and again, like streaming or your phone plan. They’ll charge your Tamlo card from then on.',
  switchtoVantudebitcard: 'Switch to my Tamlo card',
  creditCardSwitchPaymentsToCardHeader: 'Earn ${cashBack} cash back on your subscriptions',
  creditCardSwitchPaymentsToCardSubHeader:
    'Choose the places you pay again and again. They’ll charge your credit card from then on.',
  creditCardSwitchPaymentsToCardButton: 'Switch to my credit card',
  remindMeLater: 'Remind me later',

  cardSwitcherLoading: 'Connecting',
  knotErrorModalHeader: 'We can’t switch your card right now',
  knotErrorModalSubHeader: 'Try again, or come back later.',
  creditCardKnotErrorModalHeader: 'We can’t switch your card right now',
  creditCardKnotErrorModalSubHeader: 'Try again, or come back later.',
  retry: 'Try again',
});
