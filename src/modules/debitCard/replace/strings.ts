/*
 * Registers the texts for replacing a card. Nothing is exported: the call runs once, when the
 * module is first imported, so a module that looks up these keys imports './strings' for that
 * effect alone. The screens then get a text by its key through templateTs1, with values for its
 * placeholders where it has some. Keys are plain strings shared with those callers, so a renamed
 * key has to change on both sides.
 */
import { addStrings } from '@/core/strings/stringTable';

// The placeholders stand in ordinary quotes on purpose: '${lastFour}' must reach the table as
// written, to be filled at lookup, while backticks would make JavaScript evaluate it here, where
// no lastFour exists. Keys ending in Android, Ios or Default are put together at run time by
// pointsLists, so a search for the full key finds no use of it. Such a text needs all three
// endings, or its bullet is empty on the phones left out. It must also have no entry under the
// plain key: a text for 'replaceStolenCardSubheaderBulletFour' would be found first and hide its
// three variants.
addStrings({
  replaceCardHeader: 'What happened to your card?',
  replaceCardCard: 'Card ending in ${lastFour}',
  replaceCardNewCard: 'New card ending in ${lastFour}',
  replaceCardDamagedLabel: 'It’s damaged',
  replaceCardDamagedText: 'Your card works until you activate the new one.',
  replaceCardNewCardDamagedText: 'We’ll send you another one.',
  replaceCardMissingLabel: 'It never arrived',
  replaceCardMissingText: 'We’ll close it and send another.',
  replaceCardStolenLabel: 'It’s lost or stolen',
  replaceCardStolenText: 'We’ll close it right away and send a new one.',

  replaceDamagedCardHeader: 'Replace a damaged card',
  replaceMissingCardHeader: 'Replace a card that never arrived',
  replaceStolenCardHeader: 'Replace a lost or stolen card',
  replaceCardAddressHeader: 'We’ll send your new card to',
  replaceCardAddressQuestion: 'Not the right address?',
  replaceCardAddressLink: 'Change it first',
  replaceCardButton: 'Order new card',
  replaceCardOrderedToast: 'Your new card is ordered',

  replaceDamagedCardConfirmHeader: 'Replace the card ending in ${lastFour}?',
  replaceDamagedCardConfirmText: 'Your new card gets a new number.',
  replaceCardCloseConfirmHeader: 'Close the card ending in ${lastFour} and order a new one?',
  replaceMissingCardConfirmText: 'If the old card still arrives, it won’t work.',
  replaceStolenCardConfirmText: 'A closed card can’t be opened again, even if you find it.',

  replaceDamagedCardSubheaderThingsToKeepInMind: 'Good to know',
  replaceDamagedCardSubheaderBulletOne: 'Your new card arrives by mail in 7 to 10 business days.',
  replaceDamagedCardSubheaderBulletTwo:
    'Until you activate the new one, you can keep using a card that still works.',
  replaceDamagedCardSubheaderBulletThreeAndroid:
    'Google Pay keeps working. You can add your new card there before it arrives.',
  replaceDamagedCardSubheaderBulletThreeIos:
    'Apple Pay keeps working. You can add your new card there before it arrives.',
  replaceDamagedCardSubheaderBulletThreeDefault:
    'If your card is in a phone’s wallet, add the new one there too.',
  replaceDamagedCardSubheaderBulletFour:
    'Your new card has a new number. Update it where you pay for subscriptions.',

  replaceMissingCardSubheaderWhatHappensNext: 'What happens next',
  replaceMissingCardSubheaderBulletOne: 'We close the missing card, so nobody else can use it.',
  replaceMissingCardSubheaderBulletTwo: 'Your new card arrives by mail in 7 to 10 business days.',
  replaceMissingCardSubheaderBulletThreeAndroid:
    'You can add your new card to Google Pay before it arrives.',
  replaceMissingCardSubheaderBulletThreeIos:
    'You can add your new card to Apple Pay before it arrives.',
  replaceMissingCardSubheaderBulletThreeDefault:
    'You can add your new card to your phone’s wallet, too.',
  replaceMissingCardSubheaderBulletFour: 'Your money is safe, and transfers keep working.',

  replaceStolenCardSubheaderWhatHappensNext: 'What happens next',
  replaceStolenCardSubheaderBulletOne: 'We close your card right away, so nobody can pay with it.',
  replaceStolenCardSubheaderBulletTwo: 'Your new card arrives by mail in 7 to 10 business days.',
  replaceStolenCardSubheaderBulletThree: 'Your money is safe, and transfers keep working.',
  replaceStolenCardSubheaderBulletFourAndroid:
    'Your old card stops working in Google Pay. You can add the new one before it arrives.',
  replaceStolenCardSubheaderBulletFourIos:
    'Your old card stops working in Apple Pay. You can add the new one before it arrives.',
  replaceStolenCardSubheaderBulletFourDefault:
    'Your old card stops working in phones’ wallets too. Add the new one there.',
  replaceStolenCardSubheaderBulletFive:
    'Look through your latest activity, and tell us if you see a payment that isn’t yours.',

  cardOnItsWayTitle: 'Your new card is on its way',
  cardOnItsWayReport: 'Report a lost or stolen card',
});
