import { addStrings } from '@/core/strings/stringTable';

addStrings({
  replaceCardHeader: 'What happened to your card?',
  replaceCardDamagedLabel: 'It’s damaged',
  replaceCardDamagedText: 'Your card works until the new one arrives.',
  replaceCardMissingLabel: 'It never arrived',
  replaceCardMissingText: 'We close it and send another.',
  replaceCardStolenLabel: 'It’s lost or stolen',
  replaceCardStolenText: 'We close it right away and send a new one.',

  replaceDamagedCardHeader: 'Replace a damaged card',
  replaceMissingCardHeader: 'Replace a card that never arrived',
  replaceStolenCardHeader: 'Replace a lost or stolen card',
  replaceCardAddressHeader: 'We’ll send your new card to',
  replaceCardAddressQuestion: 'Not the right address?',
  replaceCardAddressLink: 'Change it first',
  replaceCardButton: 'Order new card',
  replaceCardOrderedToast: 'Your new card is ordered',

  replaceDamagedCardConfirmHeader: 'Order a new card?',
  replaceDamagedCardConfirmText: 'Your new card gets a new number.',
  replaceMissingCardConfirmHeader: 'Close this card and order a new one?',
  replaceMissingCardConfirmText: 'If the old card still arrives, it won’t work.',
  replaceStolenCardConfirmHeader: 'Close this card and order a new one?',
  replaceStolenCardConfirmText: 'A closed card can’t be opened again, even if you find it.',

  replaceDamagedCardSubheaderThingsToKeepInMind: 'Good to know',
  replaceDamagedCardSubheaderBulletOne: 'Your new card arrives by mail in 7 to 10 business days.',
  replaceDamagedCardSubheaderBulletTwo:
    'Keep using your current card until you activate the new one.',
  replaceDamagedCardSubheaderBulletThreeAndroid:
    'Google Pay keeps working. Add your new card there once it’s active.',
  replaceDamagedCardSubheaderBulletThreeIos:
    'Apple Pay keeps working. Add your new card there once it’s active.',
  replaceDamagedCardSubheaderBulletThreeDefault:
    'If your card is in a phone’s wallet, add the new one there once it’s active.',
  replaceDamagedCardSubheaderBulletFour:
    'Your new card has a new number. Update it where you pay for subscriptions.',

  replaceMissingCardSubheaderWhatHappensNext: 'What happens next',
  replaceMissingCardSubheaderBulletOne: 'We close the missing card, so nobody else can use it.',
  replaceMissingCardSubheaderBulletTwo: 'Your new card arrives by mail in 7 to 10 business days.',
  replaceMissingCardSubheaderBulletThreeAndroid:
    'Once your new card is active, you can add it to Google Pay.',
  replaceMissingCardSubheaderBulletThreeIos:
    'Once your new card is active, you can add it to Apple Pay.',
  replaceMissingCardSubheaderBulletThreeDefault:
    'Once your new card is active, you can add it to your phone’s wallet.',
  replaceMissingCardSubheaderBulletFour: 'Your money is safe, and transfers keep working.',

  replaceStolenCardSubheaderWhatHappensNext: 'What happens next',
  replaceStolenCardSubheaderBulletOne: 'We close your card right away, so nobody can pay with it.',
  replaceStolenCardSubheaderBulletTwo: 'Your new card arrives by mail in 7 to 10 business days.',
  replaceStolenCardSubheaderBulletThree: 'Your money is safe, and transfers keep working.',
  replaceStolenCardSubheaderBulletFourAndroid:
    'Your old card stops working in Google Pay. Add the new one once it’s active.',
  replaceStolenCardSubheaderBulletFourIos:
    'Your old card stops working in Apple Pay. Add the new one once it’s active.',
  replaceStolenCardSubheaderBulletFourDefault:
    'Your old card stops working in phones’ wallets too. Add the new one once it’s active.',
  replaceStolenCardSubheaderBulletFive:
    'Look through your latest activity, and tell us if you see a payment that isn’t yours.',

  cardOnItsWayTitle: 'Your new card is on its way',
  cardOnItsWayText:
    'It arrives by mail, usually 7 to 10 business days after you ordered it. Activate it in the app when it’s there.',
});
