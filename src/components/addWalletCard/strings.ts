/*
 * Registers, on import, the texts for adding a card. useSubmitCard puts the names of the four
 * error texts together from 'tamloAddCard', then nothing or 'DuplicatedCard', then 'ErrorTitle' or
 * 'ErrorSubtitle'. A search for a full name doesn't find that use, so renaming one here needs a
 * change there.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  walletAddCardTitle: 'Add a card',
  tamloWalletDefaultCardToggleLabel: 'Pay with this card',
  tamloConfirmBillingAddressSubtitle: 'Billing address',
  walletEditBillingAddressTitle: 'Billing address',

  walletAddCardText: 'Your card details go straight to a secure vault.',
  walletCardCvcErrorText: 'Enter the three or four digits of the security code.',
  walletAddCardButton: 'Add card',
  walletAddCardOffline: 'You’re offline. Connect to the internet to add your card.',

  walletAddCardExitTitle: 'Leave without adding your card?',
  walletAddCardExitText: 'You’d have to enter it again.',
  walletAddCardExitButton: 'Leave',
  walletAddCardStayButton: 'Keep going',

  tamloAddCardSuccessTitle: 'Card added',
  tamloAddCardErrorTitle: 'Your card wasn’t added',
  tamloAddCardErrorSubtitle: 'Check its details and try again, or add another card.',
  tamloAddCardDuplicatedCardErrorTitle: 'You already have this card',
  tamloAddCardDuplicatedCardErrorSubtitle: 'It’s in your wallet, ready to pay.',
});
