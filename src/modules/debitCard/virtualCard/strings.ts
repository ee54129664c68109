/*
 * Adds the texts of the virtual card's screen and its delete dialog to the string table when
 * imported.
 */
import { addStrings } from '@/core/strings/stringTable';

// The text of the toast after a deletion is not here but in the strings of the folder above, which
// useDeleteVirtualCard imports.
addStrings({
  virtualCardLoadFailed: 'We couldn’t load this card',
  virtualCardNoneTitle: 'This card is gone',
  virtualCardNoneText: 'It was deleted, and nobody can pay with it anymore.',
  virtualCardLastFour: 'Virtual card ending in ${lastFour}',
  virtualCardText: 'For paying online, from your ${pocketName} account',
  deleteVirtualCardLabel: 'Delete virtual card',
  deleteVirtualCardModalHeader: 'Delete this virtual card?',
  deleteVirtualCardModalSubheader:
    'Payments and subscriptions that use it will be declined. Your money stays where it is.',
  deleteVirtualCardConfirmButton: 'Delete card',
});
