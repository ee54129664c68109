/*
 * Registers the texts of the card settings as a side effect of being imported.
 */
import { addStrings } from '@/core/strings/stringTable';

// The placeholder in the title with lastFour is plain text in single quotes; in backticks
// JavaScript would try to fill it in while the module loads.
addStrings({
  addAnotherCardBeforeChangingDefaultAlert:
    'This is your only card to pay with. Add another one first.',
  walletCreditCardSettingsManageCardLabel: 'Manage card',
  tamloAssociateDiscountCardLabel: 'Associate discount card',

  walletRemoveCardLabel: 'Remove card',
  walletRemoveCardTitle: 'Remove this card?',
  walletRemoveCardEndingInTitle: 'Remove the card ending in ${lastFour}?',
  walletRemoveCardText: 'You can’t pay with it from Tamlo anymore. The card itself keeps working.',
  walletRemoveCardButton: 'Remove',
  walletCardRemoved: 'Card removed',

  walletBillingAddressUpdated: 'Billing address updated',
});
