/*
 * Registers the texts for adding a store-bought card, as an effect of being imported.
 */
import { addStrings } from '@/core/strings/stringTable';

// A failed link shows the 'Taken' subheader only for the error type CARD_ALREADY_LINKED, and
// otherwise asks to check the details.
addStrings({
  linkRetailCardHeader: 'Add the card you bought',
  linkRetailCardSubheader: 'You’ll find the number and the security code on the card itself.',
  linkRetailCardButton: 'Add card',
  linkRetailCardLoading: 'Adding your card',
  linkRetailCardFailedHeader: 'We couldn’t add this card',
  linkRetailCardFailedSubheader:
    'Check the number and the security code, then try again. Your other cards work as before.',
  linkRetailCardTakenSubheader:
    'It’s already part of another account. If that wasn’t you, please contact support.',
  retailCardActivatedToast: 'Your card is ready to use',
});
