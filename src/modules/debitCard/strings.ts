/*
 * Adds the texts of the debit card screens to the shared string table, as a side effect of being
 * imported. Modules that look up these keys import this one for that effect alone, so the table is
 * filled before their components render. Removing such an import can leave a key without its text.
 */
import { addStrings } from '@/core/strings/stringTable';

// The ${…} parts stand in plain quotes, so JavaScript leaves them as they are and templateTs1 gets
// the values by name: pocketName “Checking” makes “Checking virtual card”. A placeholder renamed
// here must be renamed where the values are passed. Keys must match their callers letter for
// letter, swithcPaymentsToVantuCash included. virtualCardDeletedToast is looked up through the
// constant VIRTUAL_CARD_DELETED_TOAST, which also names the entry in the toast queue, so key and
// constant change together.
addStrings({
  cardDetailsLoadFailed: 'We couldn’t load your card',
  cardDetailsNewCanAddTitle: 'Pay before your card is here',
  cardDetailsNewCanAddText:
    'It comes by mail. Add it to ${mobileOS} Pay and pay with your phone, or online with its number.',
  cardDetailsNewInWalletTitle: 'Your card is in ${mobileOS} Pay',
  cardDetailsNewInWalletText: 'Pay with your phone until it comes by mail. Then activate it here.',
  cardDetailsNewOnlineTitle: 'Pay online before your card is here',
  cardDetailsNewOnlineText: 'Use its number until it comes by mail. Then activate it here.',
  cardDetailsNewArrivedTitle: 'Do you have your new card?',
  cardDetailsNewArrivedText: 'Activate it and choose its PIN, and you can pay with it everywhere.',
  cardDetailsActivate: 'Activate new card',
  cardDetailsCardlessTitle: 'You don’t have a card right now',
  cardDetailsCardlessText:
    'If you’ve just ordered one, it shows here in a moment. Otherwise we’ll help you get a new card.',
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
    'Purchases are declined, including with Google Pay. Unfreeze your card to use it again.',
  frozenCardBannerSubtitleIOS:
    'Purchases are declined, including with Apple Pay. Unfreeze your card to use it again.',
  frozenCardBannerSubtitleDefault: 'Purchases are declined. Unfreeze your card to use it again.',

  cardChangePinLabel: 'Change PIN',
  cardPocketVirtualCardLabel: '${pocketName} virtual card',
  cardLinkRetailCardLabel: 'Add a card you bought in a store',
  cardReplaceLabel: 'Replace card',
  swithcPaymentsToVantuCash: 'Use this card for your subscriptions',
  virtualCardDeletedToast: 'Your ${pocketName} virtual card was deleted',
});
