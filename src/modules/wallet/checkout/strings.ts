import { addStrings } from '@/core/strings/stringTable';

addStrings({
  walletEcomTitle: 'How do you want to pay?',
  walletEcomText: 'Pick a card, then finish your order at Grovane.',
  walletEcomButton: 'Continue to checkout',
  walletEcomManageTitle: 'Your cards',
  walletEcomManageText: 'The one you pick pays unless you choose another at checkout.',

  walletEcomCards: 'Cards',
  walletEcomCard: 'Card',
  walletEcomCardDigits: 'Ending in ${lastFour}',
  walletEcomAddFirst: 'Add a card',
  walletEcomAddAnother: 'Add another card',

  walletEcomFailedTitle: 'We can’t show your cards',
  walletEcomFailedText: 'You weren’t charged. Please try again in a moment.',
  walletEcomRetry: 'Try again',

  walletEcomRemove: 'Remove card ending in ${lastFour}',
  walletEcomRemoveTitle: 'Remove this card?',
  walletEcomRemoveText: 'You can add it again later. Orders you’ve placed stay as they are.',
  walletEcomRemoveButton: 'Remove',
});
