/*
 * Adds the texts of the replacement flow to the shared string table as a side effect of being
 * imported; nothing is exported. Code that looks up one of these keys has to import it first, as
 * the reason page, the address section and the reason texts do. The groups run in the order of the
 * flow: choosing a reason, reading what happens next, confirming, and the outcome.
 */
import { addStrings } from '@/core/strings/stringTable';

// The `${phoneNumber}` placeholders stand in ordinary quotes on purpose of the lookup: templateTs1
// receives the value under that same name from MailingAddress. In backticks, JavaScript would look
// for a variable called phoneNumber while the module loads and throw. The creditCardReplaceBullet
// keys also serve as test ids in getReasonBullets, so renaming one changes those too.
addStrings({
  creditCardReplacePhysicalCardTitle: 'What happened to your card?',
  creditCardReplacePhysicalCardSubtitle: 'We’ll send you a new one.',
  creditCardReplacePhysicalCardDamaged: 'It’s damaged',
  creditCardReplacePhysicalCardLost: 'I lost it',
  creditCardReplacePhysicalCardStolen: 'It was stolen',

  creditCardReplaceDamagedTitle: 'Replace a damaged card',
  creditCardReplaceLostTitle: 'Report a lost card',
  creditCardReplaceStolenTitle: 'Report a stolen card',
  replaceMissingCardSubheader: 'Check where your new card goes and what happens next.',
  creditCardReplaceCardAddressDisclaimer: 'Not the right address? Call us first: ${phoneNumber}',
  creditCardReplaceNoAddress: 'We don’t know your mailing address. Call us first: ${phoneNumber}',
  creditCardReplaceAddressLoadFailed: 'We couldn’t load your mailing address',

  creditCardReplaceCardDetailsListTitle: 'What happens next',
  creditCardReplaceBulletClosed: 'We close your card right away, so nobody can pay with it.',
  creditCardReplaceBulletDamagedClosed:
    'Your damaged card stops working when you order the new one.',
  creditCardReplaceBulletArrival: 'Your new card arrives by mail in 7 to 10 business days.',
  creditCardReplaceBulletVirtual: 'Until then, you can shop online with your virtual card.',
  creditCardReplaceBulletAccount: 'Your balance, autopay, and rewards stay as they are.',
  creditCardReplaceBulletActivity:
    'Look through your latest activity, and call us if you see a purchase that isn’t yours.',

  creditCardReplaceDamagedConfirmHeader: 'Order a new card?',
  creditCardReplaceDamagedConfirmText: 'Your damaged card stops working.',
  creditCardReplaceLostConfirmHeader: 'Report your card as lost?',
  creditCardReplaceStolenConfirmHeader: 'Report your card as stolen?',
  creditCardReplaceClosedConfirmText:
    'We close it and send a new one. It can’t be opened again, even if you find it.',
  creditCardReplaceCardConfirmationPrimaryButton: 'Order new card',
  creditCardReplaceCardConfirmationSuccessHeaderCashRewards:
    'Your new Cash Rewards card is on its way',
  creditCardReplaceCardConfirmationSuccessHeaderGrovaneSpend:
    'Your new Grovane Spend card is on its way',

  creditCardReplaceFailedTitle: 'Your new card wasn’t ordered',
  creditCardReplaceFailedText:
    'Your old card is still open. Try again. If it’s missing, freeze it first.',
});
