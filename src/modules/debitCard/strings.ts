import { addStrings } from '@/core/strings/stringTable';

addStrings({
  cardDetailsLoadFailed: 'We couldn’t load your card',
  cardDetailsNoCardTitle: 'No card to use right now',
  cardDetailsNoCardText: 'Your new card comes by mail. Activate it when it’s there.',
  cardDetailsNoCardPhoneText:
    'Your new card comes by mail. Until you have it, add it to ${mobileOS} Pay and pay with that.',
  cardDetailsActivate: 'Activate new card',
  cardDetailsCardlessTitle: 'You have no card right now',
  cardDetailsCardlessText: 'Your money is safe. We’ll help you get a new card.',
  cardDetailsLastFour: 'Debit card ending in ${lastFour}',
  cardDetailsNewLastFour: 'New debit card ending in ${lastFour}',
  cardDetailsSettingsTitle: 'Card settings',
  cardSettingsLoadFailed: 'We couldn’t load your card’s settings',

  temporaryCardNoticeExpired: 'Your temporary card has expired',
  temporaryCardNoticeExpiringSoon: 'Your temporary card expires soon',
  temporaryCardNoticeLink: 'Details',

  cardFreezeLabel: 'Freeze card',
  cardFreezeText: 'Stops purchases and cash withdrawals until you unfreeze it.',
  frozenCardBannerTitle: 'Your card is frozen',
  frozenCardBannerSubtitleAndroid:
    'Purchases are declined, also with Google Pay. Unfreeze your card to use it again.',
  frozenCardBannerSubtitleIOS:
    'Purchases are declined, also with Apple Pay. Unfreeze your card to use it again.',
  frozenCardBannerSubtitleDefault: 'Purchases are declined. Unfreeze your card to use it again.',

  cardChangePinLabel: 'Change PIN',
  cardPocketVirtualCardLabel: '${pocketName} virtual card',
  cardLinkRetailCardLabel: 'Add a card you bought in a store',
  cardReplaceLabel: 'Replace card',
  swithcPaymentsToVantuCash: 'Use this card for your subscriptions',
  virtualCardDeletedToast: 'Your ${pocketName} virtual card is deleted',
});
